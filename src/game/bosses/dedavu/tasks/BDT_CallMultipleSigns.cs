namespace Korvan.Game;

/// <summary>Shows the signs of Dedavu's rotating orbs.</summary>
public sealed class BDT_CallMultipleSigns : AiAction
{
    public _Sc_DedavuROtateOrbsSignAnimator? _signs;

    protected override void Act() => _signs?.manualStart();
}
