/*
 * Holds the settings shared by grenade throwers and copies them onto a grenade in one call. Load
 * only writes fields, so the subclass still has to start the grenade afterwards. The three
 * interval fields are not copied, since it is for the subclass to apply them.
 */
namespace Korvan.Game;

/// <summary>The player's or an enemy's thrower of grenades, with what it loads each one with.</summary>
public abstract class GrenadeThrower : Component
{
    public float grenadeDamage = 1;
    public bool grenadeDot;
    public int grenadeBounceNumber;

    // Each is a spread to either side.
    public float speedInterval;
    public float lifeTimeInterval;
    public float spreadInterval;

    public float grenadeDotDamage;
    public float grenadeDotTime;
    public bool grenadeStun;
    public float grenadeStunTime;
    public bool grenadeCanPushback;
    public float grenadePushbackForce;
    public bool grenadeIsStickyWall;
    public bool grenadeIsStickyEnm;
    public bool grenadeisMolotov;

    /// <summary>
    /// Speed and lifetime are arguments so that each grenade of a throw can have its own. Flags are
    /// written even when false, which clears what a pooled grenade kept from its last throw.
    /// </summary>
    protected void Load(_Sc_grenade grenade, float speed, float lifetime)
    {
        (grenade.speed, grenade.lifetime, grenade.damage) = (speed, lifetime, grenadeDamage);
        (grenade.canDot, grenade.dotDamage, grenade.dotTime) = (grenadeDot, grenadeDotDamage, grenadeDotTime);
        (grenade.canStun, grenade.stunTime) = (grenadeStun, grenadeStunTime);
        (grenade.canPushback, grenade.pushbackForce) = (grenadeCanPushback, grenadePushbackForce);
        (grenade.isStickyWall, grenade.isStickyEnm) = (grenadeIsStickyWall, grenadeIsStickyEnm);
        (grenade.bounceNumber, grenade.isMolotov) = (grenadeBounceNumber, grenadeisMolotov);
    }
}
