/*
 * Both methods take a pooled shot, place it, fill its stats and call Activation last. The orbiting
 * shot copies the hitter's stats and switches some off, while the hunter starts from blank stats
 * and copies a chosen list. A chain of hunters is held together by two things passed from shot to
 * shot: the list of enemies already visited and the falling voraceCount. A new stat therefore
 * reaches orbiting shots by itself, but hunters only if HunterStats names it.
 */
namespace Korvan.Game;

// The shots that a hit can spawn: one that orbits the enemy, and one that hunts the next.
public sealed partial class _Sc_bulletTrigger
{
    /// <summary>
    /// An ordinary shot gives its hunter 4, and each hunter gives the next one less. The chain thus
    /// runs 4, 3, 2, 1, 0, five hunters at most, as the one with 0 sends none.
    /// </summary>
    private const int HunterBudget = 4;
    private const float HunterSpeed = 300;

    /// <summary>How far a hunter that pierces or misses its prey flies on. No wall stops it.</summary>
    private const float HunterOvershoot = 15;

    /// <summary>This is the trigger of a hunter.</summary>
    public bool isAVorace;

    /// <summary>The hunters that may still follow this one.</summary>
    private int voraceCount = HunterBudget;

    public void createCage(_Sc_CharaHealthOpti newEnm, bool fromShuriken)
    {
        // Leaves quietly if the enemy is dead or has nothing for a shot to orbit on.
        if (newEnm.currentHealth <= 0 || newEnm.isDead || newEnm.Get<_Sc_GravitatingBullets>() is not { } orbit)
            return;
        string pool = (Shot.spin, Shot.bulletCanDot) switch
        {
            (true, true) => PoolTags.SpinningBulletsPoison,
            (true, false) => PoolTags.SpinningBullets,
            (false, true) => PoolTags.BasicBulletsPoolerPoison,
            (false, false) => PoolTags.BasicBulletsPooler,
        };
        if (Pools.Take(pool)?.Require<_Sc_pistolBullet>() is not { } caged || orbit.getSpawnPoint() is not { } anchor)
            return;
        // Counted only once both a shot and a free anchor are in hand, so a failed attempt takes
        // no slot.
        orbit.currentSlots++;
        // The position comes from the anchor but the angle from its parent, so an anchor must have
        // one.
        caged.Entity.Place(anchor.Position, anchor.Parent!.Angle);
        caged.Entity.SetParent(anchor);
        caged.Entity.Active = true;
        // A copy, so the hitter keeps its own stats. Clearing cageBonus keeps an orbiting shot
        // from caging others in turn.
        caged.GetStats(
            Shot.Stats with
            {
                // Spent on the first neighbour: one that pierced would hit them all again at every turn.
                destroyOnEnemy = true,
                lastEffortSent = false,
                lastEffortRatioSent = 0,
                fieldSent = false,
                fieldDamageSent = 0,
                fieldTimeSent = 0,
                fieldSizeSent = 0,
                gravitatingReceived = true,
                proximityReportReceived = false,
                sideBulletsReceived = false,
                cageBonus = false,
                komboSliceBonus = false,
            }
        );
        (caged.cagedEnemy, caged.cagedOnEnemy, caged.destroyOnWall) = (newEnm, true, false);
        // Comes after cagedEnemy is set, because MayHit needs it to spare the enemy being circled.
        caged.Activation();
    }

    /// <summary>Sends a hunter from the enemy just hit to the nearest that its chain has not visited.</summary>
    public void createVorace(Entity spawnPoisition, _Sc_CharaHealthOpti newEnm)
    {
        if (Pools.Take(PoolTags.VoraceBulletPooler)?.Require<_Sc_pistolBullet>() is not { } hunter)
            return;
        var hunt = hunter.Require<_Sc_VoraceEnemyList>();
        // The hunter comes from a pool and may still hold the list of its last flight, so this
        // must precede the additions.
        hunt.resetAll();
        // A hunter passes on all its chain has visited; an ordinary shot starts a fresh list.
        if (isAVorace)
            hunt.enemies.AddRange(Shot.Require<_Sc_VoraceEnemyList>().enemies);
        hunt.setUnsensitivity(newEnm);
        hunt.addTarget(newEnm, add: true);
        // The chain ends here when its budget is spent or no unvisited enemy is found.
        if (
            voraceCount <= 0
            || _Sc_voraceTargets.instance.getVoraceTarget(spawnPoisition, hunt.enemies) is not { } prey
        )
            return;
        hunt.setDesignatedTarget(prey);
        // The prey is listed before it is hit, so the next hunter will not choose it again.
        hunt.addTarget(prey, add: true);
        Shot.canVorace = false;

        var root = hunter.Entity;
        root.Find(ShotLayout.HunterMarker).SetActive(true);
        // Written to the new hunter's own trigger at every launch, which also overwrites what an
        // earlier flight left there.
        root[ShotLayout.Trigger].Require<_Sc_bulletTrigger>().voraceCount = isAVorace ? voraceCount - 1 : HunterBudget;
        root.Position = spawnPoisition.Position;
        // Needs the position set just above, as the direction is taken from there.
        root.Face(prey.HomingPoint.Position);
        root.Active = true;
        hunter.destroyOnWall = false;
        // The distance is measured after the hunter is placed, because its lifetime depends on it.
        hunter.GetStats(HunterStats(Shot.Stats, root.DistanceTo(prey.HomingPoint)));
        hunter.Activation();
    }

    /// <summary>
    /// Damage is halved once, by the ordinary shot: 40 gives a first hunter of 20, and later ones
    /// keep 20. Lifetime follows from the distance: a gap of 45 gives (45 + 15) / 300 = 0.2. Stats
    /// not named here keep the defaults of ShotStats.
    /// </summary>
    private ShotStats HunterStats(in ShotStats hitter, float gap) =>
        new()
        {
            damage = isAVorace ? hitter.damage : hitter.damage / 2,
            lifeTime = (gap + HunterOvershoot) / HunterSpeed,
            speed = HunterSpeed,
            voraceChancesReceived = 100,
            fieldSizeSent = 1,
            canStun = hitter.canStun,
            stunTime = hitter.stunTime,
            stunChance = hitter.stunChance,
            canDot = hitter.canDot,
            dotDamage = hitter.dotDamage,
            dotChance = hitter.dotChance,
            dotDuration = hitter.dotDuration,
            explodeDamage = hitter.explodeDamage,
            destroyOnEnemy = hitter.destroyOnEnemy,
            canHitPlayerSource = hitter.canHitPlayerSource,
            canHitEnmSource = hitter.canHitEnmSource,
            critChance = hitter.critChance,
            critBonus = hitter.critBonus,
            freeze = hitter.freeze,
            freezeForce = hitter.freezeForce,
            freezeTime = hitter.freezeTime,
            brand = hitter.brand,
            chirurgicalSent = hitter.chirurgicalSent,
            chirurgicalDamageSent = hitter.chirurgicalDamageSent,
            pinataSent = hitter.pinataSent,
            pinataTimeSent = hitter.pinataTimeSent,
            pinataChanceSent = hitter.pinataChanceSent,
            trapReceived = hitter.trapReceived,
            trapDamageReceived = hitter.trapDamageReceived,
            sharpDamagesReceived = hitter.sharpDamagesReceived,
            afflictionMasterRatioReceived = hitter.afflictionMasterRatioReceived,
            radioChanceReceived = hitter.radioChanceReceived,
            bossSlayerReceived = hitter.bossSlayerReceived,
            electrochocReceived = hitter.electrochocReceived,
            impiousDamageBonus = hitter.impiousDamageBonus,
        };
}
