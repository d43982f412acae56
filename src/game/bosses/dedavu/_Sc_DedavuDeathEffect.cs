namespace Korvan.Game;

/// <summary>The effects of Dedavu's death.</summary>
public sealed class _Sc_DedavuDeathEffect : Component
{
    [Unbuilt]
    public void ManualStart() { }
}
