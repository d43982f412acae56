namespace Korvan.Game;

/// <summary>The effects of Vored's death.</summary>
public sealed class _Sc_DharuDeathEffects : Component
{
    [Unbuilt]
    public void ManualStart() { }
}
