namespace Korvan.Game;

/// <summary>Throws the enemy's fan of disks.</summary>
public sealed class BDT_LaunchObject : AiAction
{
    protected override void Act() => Owner.Get<_Sc_EnmObjectLaunch>()?.launchObject();
}
