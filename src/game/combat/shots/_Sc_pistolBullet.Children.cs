namespace Korvan.Game;

// The shots that a shot fires: fragments at its end, and the field and side shots of its flight.
public sealed partial class _Sc_pistolBullet
{
    private const int AgainstSomething = 1;
    private const int WithoutFragments = 2;
    private const float SpentScale = 0.4f;
    private const int Fragments = 4;

    public Entity? spawnPointUp;
    public Entity? spawnPointDown;
    public Entity? spawnPointRight;
    public Entity? spawnPointLeft;

    // The second set serves a shot that ends against something.
    public Entity? spawnPointUp2;
    public Entity? spawnPointDown2;
    public Entity? spawnPointRight2;
    public Entity? spawnPointLeft2;

    /// <summary>Splits into four fragments, and ends unless it is to explode or <paramref name="isImmortal"/>.</summary>
    public void SpreadOnDestroy(int type, bool isImmortal)
    {
        if (!WillReturn && !WillSpin)
            Entity.LocalScale = new(SpentScale);
        if (!spreaded && !isNaturalSpred)
        {
            spreaded = true;
            RunAfter(RearmTime, DelayReadySpread);
            if (type != WithoutFragments)
                Spread(backward: type == AgainstSomething);
        }
        if (!bulletExplode && !isImmortal)
            launchDestroyBullet();
    }

    /// <summary>Takes a fragment or side shot of this shot's kind from its pool.</summary>
    public Entity? checkBulletType() => Pools.Take(enemyProj ? PoolTags.EnmBasicBulletsPooler : FragmentPool());

    /// <summary>Starts a child shot at a point, with its share of this shot's stats.</summary>
    public void ActivateBullet(Entity? _bulletToActicate, Entity _desiredSpawnPoint, bool isField, bool isSide)
    {
        if (_bulletToActicate?.Require<_Sc_pistolBullet>() is not { } child)
            return;
        child.Entity.PlaceAt(_desiredSpawnPoint);
        child.Entity.Active = true;
        child.GetStats(
            isField ? FieldStats()
            : isSide ? SideStats()
            : FragmentStats()
        );
        child.isTrailBullet = isField;
        if (!isField && !isSide && child.bulletGhostChance <= 0)
            child.destroyOnWall = true;
        child.Activation(enemySourceNew: enemySource);
        if (isField && !enemyProj && _Sc_TrailProjectileList.Exists)
            _Sc_TrailProjectileList.instance.checkList(child.Entity);
        if (isField && canChain)
            Run(delayChainBullet(child, lastFieldBullet));
    }

    private void Spread(bool backward)
    {
        ReadOnlySpan<Entity?> points = backward
            ? [spawnPointUp2, spawnPointDown2, spawnPointRight2, spawnPointLeft2]
            : [spawnPointUp, spawnPointDown, spawnPointRight, spawnPointLeft];
        var shotBullets = canChain ? new Entity?[Fragments] : null;
        for (int i = 0; i < Fragments; i++)
        {
            if (points[i] is not { } point)
                continue;
            var fragment = checkBulletType();
            ActivateBullet(fragment, point, isField: false, isSide: false);
            shotBullets?[i] = fragment;
        }
        if (shotBullets is not null)
            _Sc_FragmentaionChain.instance.callFragChain(shotBullets);
        if (canLaser)
            FireLasers(Fragments, backward);
    }

    private string FragmentPool()
    {
        if (originalHoming)
            return Variant(
                PoolTags.SpreadBulletsHomingPooler,
                PoolTags.SpreadBulletsHomingDotPooler,
                PoolTags.SpinningHomingBullets,
                PoolTags.SpinningHomingBulletsPoison
            );
        if (originalBounceNumber >= 1)
            return Variant(
                PoolTags.SpreadBulletsBouncePooler,
                PoolTags.SpreadBulletsBounceDotPooler,
                PoolTags.SpinningBouncingBullets,
                PoolTags.SpinningBouncingBulletsPoison
            );
        return Variant(
            PoolTags.SpreadBulletsPooler,
            PoolTags.SpreadBulletsDotPooler,
            PoolTags.SpinningBullets,
            PoolTags.SpinningBulletsPoison
        );
    }

    private string FieldPool()
    {
        if (enemyProj)
            return bulletCanDot ? PoolTags.EnmFieldBulletsDotPooler : PoolTags.EnmFieldBulletsPooler;
        return Variant(
            PoolTags.FieldBulletsPooler,
            PoolTags.FieldBulletsDotPooler,
            PoolTags.SpinningBulletsField,
            PoolTags.SpinningBulletsFieldPoison
        );
    }

    private string Variant(string plain, string poison, string spinningPlain, string spinningPoison) =>
        (spinning, bulletCanDot) switch
        {
            (false, false) => plain,
            (false, true) => poison,
            (true, false) => spinningPlain,
            (true, true) => spinningPoison,
        };

    /// <summary>This shot's stats without the chips that would make a child breed in turn.</summary>
    private ShotStats ChildStats() =>
        stats with
        {
            damage = bulletDamage * 0.5f,
            bounceNumber = originalBounceNumber,
            sizeMultiplier = bulletSizeMultiplierSpread,
            spinReceived = spinning,
            bulletOnDestruction = false,
            doubleBulletOndestruction = false,
            bulletsOnDestroyChance = 0,
            doubleBulletsOnDestroyChance = 0,
            fieldSent = false,
            fieldDamageSent = 0,
            fieldTimeSent = 0,
            fieldSizeSent = 0,
            gravitatingReceived = false,
            sideBulletsReceived = false,
            cageBonus = false,
            komboSliceBonus = false,
        };

    private ShotStats FragmentStats() =>
        ChildStats() with
        {
            lifeTime = bulletLifeTime * 1.333f,
            speed = originalSpeed * 0.666f,
        };

    private ShotStats SideStats() =>
        ChildStats() with
        {
            lifeTime = bulletLifeTime * 0.5f,
            speed = origiginalBulletSpeed * 0.5f,
            bounceNumber = isAzimechOrb ? 0 : originalBounceNumber,
            spikeBonus = false,
        };

    private ShotStats FieldStats() =>
        ChildStats() with
        {
            damage = bulletDamage / 3,
            lifeTime = fieldTime,
            bounceNumber = 0,
            sizeMultiplier = fieldSize * bulletSizeMultiplier,
            lastEffortSent = false,
            lastEffortRatioSent = 0,
            proximityReportReceived = false,
        };

    private IEnumerator<Wait> delayChainBullet(_Sc_pistolBullet target, Entity? previousTaregt)
    {
        yield return Wait.Frame;
        if (previousTaregt != null)
            target.ChainBullet(manualChain: true, previousTaregt);
        lastFieldBullet = target.Entity;
    }

    private void LeaveTrailList()
    {
        if (isTrailBullet && _Sc_TrailProjectileList.Exists)
            _Sc_TrailProjectileList.instance.removeBullet(Entity);
    }
}
