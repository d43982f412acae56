namespace Korvan.Game;

/// <summary>Dedavu's explosion.</summary>
public sealed class _Sc_DedavuExplo : Component
{
    [Unbuilt]
    public void ManualStart() { }
}
