namespace Korvan.Game;

/// <summary>The children of props: those that break at a touch, and those that have health.</summary>
public static class PropLayout
{
    // Breakable
    public static readonly ChildPath Skeleton = new(0);
    public static readonly ChildPath IdleEffect = new(1);
    public static readonly ChildPath Trigger = new(2);
    public static readonly ChildPath Solid = new(3);

    // With health
    public static readonly ChildPath HealthBar = new(5);
    public static readonly ChildPath DamageNumbers = new(6);
}
