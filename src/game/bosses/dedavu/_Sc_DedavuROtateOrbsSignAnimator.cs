namespace Korvan.Game;

/// <summary>The signs that announce Dedavu's rotating orbs.</summary>
public sealed class _Sc_DedavuROtateOrbsSignAnimator : Component
{
    [Unbuilt]
    public void manualStart() { }
}
