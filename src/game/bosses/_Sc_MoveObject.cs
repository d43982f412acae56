namespace Korvan.Game;

/// <summary>Moves its object towards a point, again and again.</summary>
public sealed partial class _Sc_MoveObject : Component
{
    [Unbuilt]
    public void manualStart() { }
}
