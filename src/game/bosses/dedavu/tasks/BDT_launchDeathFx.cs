namespace Korvan.Game;

/// <summary>Starts Dedavu's death effects.</summary>
public sealed class BDT_launchDeathFx : AiAction
{
    public bool isDedavu;

    protected override void Act()
    {
        if (isDedavu)
            Owner.Require<_Sc_DedavuDeathEffect>().ManualStart();
    }
}
