namespace Korvan.Game;

/// <summary>The part of Dedavu's orb that bursts into fragments.</summary>
public sealed class _Sc_DedavuProjectileFrag : Component
{
    public bool isFragPhase2;

    [Unbuilt]
    public void ManualStart() { }
}
