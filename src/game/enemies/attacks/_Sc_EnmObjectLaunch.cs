namespace Korvan.Game;

/// <summary>Throws a fan of exploding disks.</summary>
public sealed class _Sc_EnmObjectLaunch : GrenadeThrower
{
    private const int Visual = 4;

    public Entity spawnPoint = null!;
    public int objectNumber;
    public float objectOriginalSpeed;
    public float objectOriginalLifetime;

    public bool hasVisual = true;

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
        Load(grenade, objectSpeed, objectLifetime);
        grenade.enmSource = Get<_Sc_CharaHealthOpti>();
        grenade.canDamageEnmSource = grenade.enmSource is { IsCharmed: true };
        grenade.canDamagePlayerSource = !grenade.canDamageEnmSource;
        thrown.Active = true;
        grenade.ManualStart();
    }

    private static float Around(float middle, float spread) => Rng.Rules.Range(middle - spread, middle + spread);
}
