/*
 * Maps the parts of a projectile to child indexes, some of which serve different kinds of shot in
 * different ways. The caller must know the kind of shot first, as a path alone does not tell which
 * part it will find.
 */
namespace Korvan.Game;

/// <summary>The children of a projectile.</summary>
public static class ShotLayout
{
    /// <summary>Carries the hit circles and holds the visuals.</summary>
    public static readonly ChildPath Trigger = new(0);
    public static readonly ChildPath Visual = new(0, 0);
    public static readonly ChildPath BossHelper = new(0, 4);
    public static readonly ChildPath SecondBossHelper = new(0, 5);

    /// <summary>Of a spinning shot.</summary>
    public static readonly ChildPath SecondaryVisual = new(0, 5);
    /// <summary>
    /// Shares place (0, 5) with SecondBossHelper and SecondaryVisual.
    /// </summary>
    public static readonly ChildPath HunterMarker = new(0, 5);
    public static readonly ChildPath FragmentPoints = new(1);
    public static readonly ChildPath SecondFragmentPoints = new(2);
    public static readonly ChildPath Armour = new(3);
    public static readonly ChildPath RailOrigin = new(6);
    /// <summary>
    /// The same child as RailOrigin, so moving one moves the other.
    /// </summary>
    public static readonly ChildPath ShurikenVisual = new(6);
    public static readonly ChildPath ShurikenLaser = new(7);
    public static readonly ChildPath SnakeGun = new(8);
}
