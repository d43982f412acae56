namespace Korvan.Game;

/// <summary>Brings down every turret that stands.</summary>
public sealed class BDT_destroyTourelles : AiAction
{
    protected override void Act()
    {
        foreach (var anchor in TurretAnchors.Taken())
            anchor[0].Require<_Sc_LdoEnmAttkLoop>().launchDeath();
    }
}
