namespace Korvan.Game;

/// <summary>Lays a trail of objects behind its owner.</summary>
public sealed class _Sc_InstantaiteTrail : Component
{
    [Unbuilt]
    public void manualStop(bool active) { }

    [Unbuilt]
    public void instantiateObject() { }
}
