/*
 * Turns one launch into grenades taken from the effect pools, either along the fan or scattered
 * around the middle point. Both ways end in Throw, which places a grenade and has setGrenadeStats
 * load and start it. SetOriginalSpeed must be called after the speed and lifetime are set, since
 * Scatter works from what it stored.
 */
namespace Korvan.Game;

/// <summary>Throws a fan of grenades, or a spread of small ones with speeds, fuses and angles of their own.</summary>
public sealed class _Sc_grenadeLaunch : GrenadeThrower
{
    public Fan fan = null!;

    public Template? grenadePrefab;
    public float grenadeSpeed = 1;
    public int grenadeNumber = 1;
    public float grenadeLifetime = 5;
    public bool isMiniGrenade;
    public bool infiniteUses;

    /// <summary>
    /// Scatter overwrites grenadeSpeed and grenadeLifetime for each grenade. Offsetting these
    /// stored values instead keeps the random changes from adding up.
    /// </summary>
    private float originalSpeed;
    private float originalLifeTime;

    // Chosen once: a flask equipped later comes from the same pool, and behaves as one through its flag.
    private string poolFx = EffectTags.GrenadeObj;

    public void SetOriginalSpeed() => (originalSpeed, originalLifeTime) = (grenadeSpeed, grenadeLifetime);

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        if (isMiniGrenade && grenadeNumber > 1)
            Scatter();
        else
            foreach (var point in fan.Volley(grenadeNumber))
                Throw(poolFx, point.Position, point.Angle);
        abilityLauncher.reduceNumberOfUse(infiniteUses);
    }

    public void setGrenadeStats(_Sc_grenade grenade)
    {
        Load(grenade, grenadeSpeed, grenadeLifetime);
        grenade.isMiniGrenade = isMiniGrenade;
        // Has to come last, because it takes the loaded speed as the base, starts the fuse from
        // the loaded lifetime and picks the look from the flags.
        grenade.ManualStart();
    }

    protected override void OnCreated() => poolFx = grenadeisMolotov ? EffectTags.MolotovObj : EffectTags.GrenadeObj;

    private void Scatter()
    {
        for (int i = 0; i < grenadeNumber; i++)
        {
            grenadeSpeed = originalSpeed + Rng.Rules.Range(-speedInterval, speedInterval);
            grenadeLifetime = originalLifeTime + Rng.Rules.Range(-lifeTimeInterval, lifeTimeInterval);
            Throw(
                EffectTags.MiniGrenadeObj,
                fan.Middle.Position,
                Entity.Angle + Rng.Rules.Range(-spreadInterval, spreadInterval)
            );
        }
    }

    private void Throw(string pool, Vector2 position, float angle)
    {
        // A pool that yields no grenade just leaves a gap in the volley, and launch still spends
        // the use.
        if (Effects.Place<_Sc_grenade>(pool, position, angle) is { } grenade)
            setGrenadeStats(grenade);
    }
}
