namespace Korvan.Game;

/// <summary>Lets a loot goblin escape with its loot.</summary>
public sealed class BDT_Flee : AiAction
{
    protected override void Act()
    {
        Owner.Require<_Sc_LutinTimer>().ResetTimer();
        Health.KillChara(isFromSelfDestroy: true);
    }
}
