namespace Korvan.Game;

/// <summary>The children that the pilot and a Korvan have alike, from the body.</summary>
public static class BodyLayout
{
    /// <summary>The body's first circle collider, depth first.</summary>
    public static readonly ChildPath HitCollider = new(0);

    /// <summary>On only for the active body.</summary>
    public static readonly ChildPath SecondCircle = new(0, 0);
    public static readonly ChildPath Skeleton = new(1);

    /// <summary>Carries the aim and both attacks.</summary>
    public static readonly ChildPath Gun = new(2);

    /// <summary>Its line renderers are the muzzles: centre, lower, upper, second lower, second upper.</summary>
    public static readonly ChildPath GunSkeleton = new(2, 0);
    public static readonly ChildPath CenterMuzzle = new(2, 0, 0);
    public static readonly ChildPath GunAnchorDownLeft = new(2, 1);
    public static readonly ChildPath GunAnchorDownRight = new(2, 2);
    public static readonly ChildPath GunAnchorUpLeft = new(2, 3);
    public static readonly ChildPath GunAnchorUpRight = new(2, 4);
}
