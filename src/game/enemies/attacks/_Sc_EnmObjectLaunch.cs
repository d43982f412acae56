namespace Korvan.Game;

/// <summary>Throws a fan of exploding disks.</summary>
public sealed class _Sc_EnmObjectLaunch : Component
{
    private const int Visual = 4;

    public Entity spawnPoint = null!;
    public int objectNumber;
    public float objectOriginalSpeed;
    public float objectOriginalLifetime;

    // Each is a spread to either side.
    public float speedInterval;
    public float lifeTimeInterval;
    public float spreadInterval;
    public bool hasVisual = true;

    public float grenadeDamage = 1;
    public bool grenadeDot;
    public float grenadeDotDamage;
    public float grenadeDotTime;
    public bool grenadeStun;
    public float grenadeStunTime;
    public bool grenadeCanPushback;
    public float grenadePushbackForce;
    public bool grenadeIsStickyWall;
    public bool grenadeIsStickyEnm;
    public int grenadeBounceNumber;
    public bool grenadeisMolotov;

    private float objectSpeed;
    private float objectLifetime;

    public void launchObject()
    {
        for (int i = 0; i < objectNumber; i++)
        {
            objectSpeed = Around(objectOriginalSpeed, speedInterval);
            objectLifetime = Around(objectOriginalLifetime, lifeTimeInterval);
            if (
                Effects.Place(EffectTags.EliteDisk, spawnPoint.Position, Around(spawnPoint.Angle, spreadInterval))
                is not { } disk
            )
                continue;
            disk[Visual].Active = hasVisual;
            disk[Visual].Angle = 0;
            setGrenadeStats(disk);
        }
    }

    public void setGrenadeStats(Entity thrown)
    {
        var grenade = thrown.Require<_Sc_grenade>();
        (grenade.speed, grenade.lifetime, grenade.damage) = (objectSpeed, objectLifetime, grenadeDamage);
        (grenade.canDot, grenade.dotDamage, grenade.dotTime) = (grenadeDot, grenadeDotDamage, grenadeDotTime);
        (grenade.canStun, grenade.stunTime) = (grenadeStun, grenadeStunTime);
        (grenade.canPushback, grenade.pushbackForce) = (grenadeCanPushback, grenadePushbackForce);
        (grenade.isStickyWall, grenade.isStickyEnm) = (grenadeIsStickyWall, grenadeIsStickyEnm);
        (grenade.bounceNumber, grenade.isMolotov) = (grenadeBounceNumber, grenadeisMolotov);
        (grenade.canDamagePlayerSource, grenade.canDamageEnmSource) = (true, false);
        thrown.Active = true;
        grenade.ManualStart();
    }

    private static float Around(float middle, float spread) => Rng.Rules.Range(middle - spread, middle + spread);
}
