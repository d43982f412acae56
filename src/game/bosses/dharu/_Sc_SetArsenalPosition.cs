namespace Korvan.Game;

/// <summary>Moves a boss's weapons to the side that it faces.</summary>
public sealed class _Sc_SetArsenalPosition : Component
{
    [Unbuilt]
    public void SetCanonsPosition(bool right) { }
}
