/*
 * Adds the places found only on a Korvan's body to the shared ones, so both sets of indexes must
 * hold for the same hierarchy.
 */
namespace Korvan.Game;

/// <summary>The children of a Korvan's body, beside those of <see cref="BodyLayout"/>.</summary>
public static class KorvanLayout
{
    public static readonly ChildPath CrebukBurn1 = new(0, 1, 0);
    public static readonly ChildPath CrebukBurn2 = new(0, 1, 1);
    /// <summary>
    /// Follows the four gun anchors, which take children 1 to 4 of the gun.
    /// </summary>
    public static readonly ChildPath SideGun1 = new(2, 5);
    public static readonly ChildPath SideGun2 = new(2, 6);
    /// <summary>
    /// From here on the side guns hang from child 3 of the body, not from the gun.
    /// </summary>
    public static readonly ChildPath SideGun3 = new(3, 0);
    public static readonly ChildPath SideGun4 = new(3, 1);
    public static readonly ChildPath SideGun5 = new(3, 2);
    public static readonly ChildPath SideGun6 = new(3, 3);
    public static readonly ChildPath DashTrail = new(4);
    public static readonly ChildPath BurstOrigin = new(5);
}
