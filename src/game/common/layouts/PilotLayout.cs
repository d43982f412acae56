/*
 * Adds the places found only on the pilot's body to the shared ones. The same index can mean
 * something else on a Korvan, where child 4 is the dash trail and not the hard skin's origin, so a
 * path from here must not be used on the other body.
 */
namespace Korvan.Game;

/// <summary>The children of the pilot's body, beside those of <see cref="BodyLayout"/>.</summary>
public static class PilotLayout
{
    /// <summary>Switched by the tutorial's gauge lock.</summary>
    public static readonly ChildPath GaugeLockCircle = new(0, 1);
    public static readonly ChildPath ContactCircle = new(0, 2);
    /// <summary>
    /// Parent of the eight effects below, children 0 to 7; inserting one in the middle shifts those
    /// after it.
    /// </summary>
    public static readonly ChildPath PassiveEffects = new(0, 3);
    public static readonly ChildPath A011Trail = new(0, 3, 0);
    public static readonly ChildPath A013Effect = new(0, 3, 1);
    public static readonly ChildPath SpeedAura = new(0, 3, 2);
    public static readonly ChildPath E001Effect = new(0, 3, 3);
    public static readonly ChildPath LastHeartAura = new(0, 3, 4);
    public static readonly ChildPath E028Aura = new(0, 3, 5);
    public static readonly ChildPath Scythe = new(0, 3, 6);

    /// <summary>Has three particle children.</summary>
    public static readonly ChildPath A031Charge = new(0, 3, 7);

    /// <summary>Has eight children.</summary>
    public static readonly ChildPath A031Points = new(0, 4);
    /// <summary>
    /// This and the next two hang from the gun, so they move with the aim.
    /// </summary>
    public static readonly ChildPath AllyShooter1 = new(2, 7);
    public static readonly ChildPath AllyShooter2 = new(2, 8);
    public static readonly ChildPath A041Gun = new(2, 18);
    public static readonly ChildPath HardSkinOrigin = new(4);
    public static readonly ChildPath DashStartSmoke = new(5, 0);
    public static readonly ChildPath DashEndDust = new(5, 1);
    public static readonly ChildPath SpeedLines = new(7, 0);
    public static readonly ChildPath DialogueCanvas = new(10);
}
