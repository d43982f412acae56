namespace Korvan.Game;

/// <summary>The children of a speedrun gate.</summary>
public static class GateLayout
{
    public static readonly ChildPath Trigger = new(0);
    public static readonly ChildPath ClosedCollider = new(1);
    public static readonly ChildPath Leaves = new(2);
    public static readonly ChildPath OpenCollider = new(3);
    public static readonly ChildPath PopUp = new(4);
}
