namespace Korvan.Game;

/// <summary>The lava orbs in play.</summary>
public sealed class _Sc_DedavuLavaOrbManager : Component
{
    [Unbuilt]
    public void clearList() { }
}
