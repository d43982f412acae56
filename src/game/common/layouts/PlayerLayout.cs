namespace Korvan.Game;

/// <summary>The children of the player's root. The template has four; spawning appends the two bodies.</summary>
public static class PlayerLayout
{
    /// <summary>Holds what both bodies share; bosses aim at it.</summary>
    public static readonly ChildPath Center = new(3);

    /// <summary>The point that enemies chase.</summary>
    public static readonly ChildPath ChasePoint = new(3, 3);
    public static readonly ChildPath BurstEffect = new(3, 5);
    public static readonly ChildPath OrbitHolder = new(3, 7);
    public static readonly ChildPath GravityShurikenHolder = new(3, 8);
    public static readonly ChildPath Pilot = new(4);
    public static readonly ChildPath Korvan = new(5);
}
