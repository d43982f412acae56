namespace Korvan.Game;

/// <summary>One of Dedavu's lava orbs.</summary>
public sealed class _Sc_dedavuLavaOrb : Component
{
    [Unbuilt]
    public void ManualStart() { }
}
