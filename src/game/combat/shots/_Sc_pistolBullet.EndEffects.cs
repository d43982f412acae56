namespace Korvan.Game;

// What chips leave where a shot ends. An immortal shot leaves the same at each contact, so each guard re-arms itself.
public sealed partial class _Sc_pistolBullet
{
    private const float RearmTime = 0.05f;
    private const float RailRearmTime = 0.03f;

    /// <summary>Rolls the reverse chip's chance, and leaves its area on success.</summary>
    public void RollReverse()
    {
        if (Roll.From1To99.AtMost(reverseChances))
            createReverse();
    }

    public void createReverse()
    {
        if (reversed)
            return;
        reversed = true;
        callDelayReverse();
        Aftermath.ReverseArea(Position, reverseSize, bulletDamage);
    }

    /// <summary>Leaves the molotov chip's fire zone, if the shot has that chip and has not just left one.</summary>
    public bool LeaveFire()
    {
        if (!canMolotov || molotovSpawned || isGravitatng)
            return false;
        molotovSpawned = true;
        Aftermath.FireZone(Position, moltovDamage * bulletDamage);
        return true;
    }

    /// <summary>Lays the rail chip's mark, if the shot has that chip and has not just laid one.</summary>
    public void LeaveRailMark()
    {
        if (railBullet && canRail && !isRailing)
            createRail();
    }

    public void createRail()
    {
        canRail = false;
        RunAfter(RailRearmTime, railCorou);
        _Sc_RailTargetManager.instance.createNewRailMark(Position, originBasicAttk);
    }

    public void delayedLightingSpawn(bool immortal) => Aftermath.ShockArea(Position, spared: null, delayed: true);

    public void callDelayReverse() => RunAfter(RearmTime, DelayReadyReverse);

    public void callDelayMolotov() => RunAfter(RearmTime, DelayReadyMolotov);

    /// <summary>Explodes once, and ends unless <paramref name="immortal"/>.</summary>
    public void ExplosionOnDestroy(bool immortal)
    {
        if (alreadyExploded)
            return;
        alreadyExploded = true;
        ActivateExplosion(getExplosionObj(), Entity, immortal);
    }

    public Entity? getExplosionObj() =>
        Pools.Take(enemyProj ? PoolTags.EnemyExplosionPooler : PoolTags.FriendlyExplosionPooler);

    public void ActivateExplosion(Entity? _exploToActicate, Entity _desiredSpawnPoint, bool immortal)
    {
        if (_exploToActicate?.Require<_Sc_explosion>() is { } explosion)
        {
            explosion.Entity.PlaceAt(_desiredSpawnPoint);
            explosion.Detonate(stats.Blast, stats.BlastAfflictions, missileBarrage: isFromMissileBarrage);
            explosion.getEnemyHealthRef(_sc_enemyHealth);
        }
        if (immortal)
            RunAfter(RearmTime, DelayReadyExplo);
        else
            launchDestroyBullet();
    }

    private void railCorou() => canRail = true;

    private void DelayReadyReverse() => reversed = false;

    private void DelayReadyMolotov() => molotovSpawned = false;

    private void DelayReadyExplo() => alreadyExploded = false;

    private void DelayReadySpread() => spreaded = false;

    private void ReleaseChipEffects(int type, bool fromEnm)
    {
        LeaveFire();
        if (!fromEnm)
            RollReverse();
        if (bulletBulletOnDestruction)
            SpreadOnDestroy(type, isImmortal: false);
        LeaveRailMark();
        if (bulletExplode)
            ExplosionOnDestroy(immortal: false);
        if (delayedLightning)
            delayedLightingSpawn(immortal: false);
        if (sparking)
            laserFromDeath(immortal: false, type != 0);
    }
}
