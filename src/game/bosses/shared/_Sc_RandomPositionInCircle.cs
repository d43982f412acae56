namespace Korvan.Game;

/// <summary>Picks a boss's next spot in its arena.</summary>
public sealed class _Sc_RandomPositionInCircle : Component
{
    public Entity? currentObject;

    [Unbuilt]
    public void Instantiation(bool getCenter) { }

    [Unbuilt]
    public void ResetObjectPosition() { }
}
