/*
 * Works out what a shot does to an enemy, and what the enemy then does to the shot. colidedWithEnm
 * filters the contact through MayHit, lets Strike deal the hit, then credits the player's side and
 * lets MeetFate bounce, end or keep the shot. Contacts with a boss's hand take their own path,
 * which damages hand and boss separately and finishes in EndOnHand. Both paths build their Hit
 * with HitOf and read their numbers from the shared Shot. The order inside Strike matters, because
 * some steps feed the damage and others must see the target before or after it is dealt.
 */
namespace Korvan.Game;

public sealed partial class _Sc_bulletTrigger
{
    /// <summary>
    /// Added per point of bossSlayer, as a share of the damage so far: with 2 points, 100 becomes
    /// 200.
    /// </summary>
    private const float BossSlayerBonus = 0.5f;
    private const float ProximityLimit = 1.7f;
    /// <summary>
    /// Caps the whole knife hit and not just its bonus, so a knife that arrives with 150 also deals
    /// 100.
    /// </summary>
    private const float KnifeDamageCap = 100;
    /// <summary>
    /// Applied to the shot's plain bulletDamage, without the bonuses that Strike adds: a shot of 40
    /// sets a trap of 20.
    /// </summary>
    private const float TrapDamageShare = 0.5f;

    private static readonly ChildPath TrapParent = new(0);

    /// <summary>How far from the enemy's body a trap may sit.</summary>
    public float TrapXOffset = 1;
    public float TrapYOffset = 3;

    /// <summary>The distance from which the proximity bonus falls, and what it loses with each unit.</summary>
    public float proximityCap = 1;
    /// <summary>
    /// With the defaults, the bonus stays at its limit up to a distance of 4 and is gone from 11
    /// on.
    /// </summary>
    public float proximityMeterReduction = 0.1f;

    /// <summary>
    /// A contact whose parents carry no health, or that MayHit refuses, leaves both sides untouched
    /// and the shot flies on.
    /// </summary>
    public void colidedWithEnm(Collider collision, bool fromShuriken)
    {
        if (collision.OnParent<_Sc_CharaHealthOpti>() is not { } target || !MayHit(target, fromShuriken))
            return;
        // The later pellets of a killing volley are spent on the corpse, but leave nothing on it.
        if (!target.IsKilled)
            Strike(target, collision, fromShuriken);
        // Outside the check above, so a pellet that meets a corpse still sends energy and still
        // meets its fate.
        Credit(target);
        if (!fromShuriken)
            MeetFate(collision);
    }

    private void Strike(_Sc_CharaHealthOpti target, Collider collision, bool fromShuriken)
    {
        // Non-null only when this hit is to leave an orbiting shot, which a blade does not do. It
        // serves as the flag for createCage further down.
        var taregtGravProj = Shot.cage && !fromShuriken ? target.Get<_Sc_GravitatingBullets>() : null;
        if (taregtGravProj != null)
            Shot.canShuriken = false;
        if (Shot.komboSlice && !Shot.fromKomboSlice)
        {
            Shot.updateKomboSlicetarget(target);
            Shot.originBasicAttk?.UpdateKomboSlice(target);
        }
        // The limit is checked here, since SetTrap itself adds to the count without looking.
        if (Shot.trapped && target.trapsNumber < target.maxTrapNumber)
            SetTrap(target);

        // Asked once and kept, so that the damage multiplier and the isChir flag of the hit agree.
        bool dealsChirDamage = target.TakesSurgicalHit(Shot.chirurgical);
        float damage = OpeningDamage(target, dealsChirDamage);
        // Must come before DealDamage: createCage refuses a target without health, so a killing
        // hit could otherwise leave no orbiting shot.
        if (taregtGravProj != null)
            createCage(target, fromShuriken);
        if (Shot.electrochoc)
            target.Electrochoc();
        if (Shot.canPinata && Roll.From0To99.AtMost(Shot.pinataChances))
            target.SetAsPinata(Shot.pinataTime, active: true);
        // Tried before Afflict and DealDamage, because a charm that takes hold cancels the stun of
        // the same hit.
        bool charmed = TryCharm(target);
        // Worked out before Afflict runs, so the curse or slow that this hit adds is not yet on
        // the target.
        damage = target.WithAfflictionBonus(damage, Shot.afflictionMasterBonus, Shot.Stats.Brought);
        if (fromShuriken)
            damage /= Shot.shurikenRatio;
        Afflict(target, collision);
        if (Shot.isKnife)
        {
            // Grows with the knives already counted on the target; FollowUp calls SetKnife only
            // after the damage. With 20 damage, an increase of 0.5 and 3 knives the hit is 50;
            // with 10 knives it would be 120 and is cut to 100.
            damage = MathF.Min(damage * (1 + Shot.damageIncrease * target.knifeNumber), KnifeDamageCap);
            Effects.PlayAt(EffectTags.KnifeHitFx, Entity);
        }

        target.DealDamage(
            HitOf(damage) with
            {
                isStun = Shot.bulletCanStun && !charmed,
                isChir = dealsChirDamage,
                impiousDamages = Shot.impiousDamage,
            }
        );
        // Runs even if the hit has just killed the target, so a killing shot can still send runes
        // or a hunter.
        FollowUp(target);
    }

    /// <summary>A hit on a boss's hand, which always reaches the boss as a critical hit.</summary>
    public void colidedWithZavuvizHand(Collider collision, bool fromShuriken)
    {
        var hand = collision.Require<_Sc_VeruvuHandHealthData>();
        // Only the hand's own loss is scaled: 40 damage with a multiplier of 1.5 and a blade ratio
        // of 2 costs it 30.
        float handDamage = Shot.bulletDamage * hand.damageMultiplicator / (fromShuriken ? Shot.shurikenRatio : 1);
        hand.damageHand(handDamage, Shot.bulletCanDot, Shot.bulletCanStun, crit: true);
        float multiplicateurrPoison = Shot.bulletDotDamage * (hand.affectDots ? hand.damageMultiplicator : 1);
        var boss = hand._bossHealth;
        // The boss takes the plain bulletDamage, without the hand's multiplier or the blade's
        // ratio. Only the poison may carry the multiplier, when affectDots is set.
        boss?.DealDamage(
            HitOf(Shot.bulletDamage) with
            {
                dotDamages = multiplicateurrPoison,
                critChance = BossHands.CritChance,
                critBonus = BossHands.CritBonus,
            }
        );
        CountThrownHit();
        // A hand without a boss still sends energy; Credit skips just the part that needs a
        // target.
        Credit(boss);
        if (fromShuriken)
            return;
        // The boss's death is read after the damage, so a shot that kills it here already counts
        // it as dead.
        if (Shot.bulletDestroyOnEnemy)
            EndOnHand(collision.Entity, bossIsDead: boss is { isDead: true });
        else if (Shot.isImmortal)
            DeathEffectExteriorCall();
    }

    /// <summary>
    /// The part common to enemy and boss hits. Callers override fields with their own "with", as
    /// the hand does for the critical values.
    /// </summary>
    private Hit HitOf(float damage) =>
        Shot.Stats.BasicHit(damage) with
        {
            critChance = Shot.bulletCritChance,
            critBonus = Shot.bulletCritBonus,
            harvestChances = Shot.harvestChances,
            sharpDamages = Shot.sharpDamages,
            hitStopReducer = 0,
            pistolBulletReceived = Shot,
        };

    /// <summary>
    /// Not a pure test: it also hides a hunter's marker once the designated prey is reached.
    /// </summary>
    private bool MayHit(_Sc_CharaHealthOpti target, bool fromShuriken)
    {
        if (target == Shot.enemySource)
            return false;
        if (Shot.Get<_Sc_VoraceEnemyList>() is { } hunt)
        {
            // A hunter passes through everyone but its prey.
            if (target != hunt.getDesignatedTaregt())
                return false;
            Shot.Entity.Find(ShotLayout.HunterMarker).SetActive(false);
        }
        // An orbiting shot would keep touching the enemy it circles, so it spares that one; its
        // blade does not.
        return !Shot.isGravitatng || fromShuriken || target != Shot.cagedEnemy;
    }

    /// <summary>
    /// The bonuses multiply one another. A shot of 10 with a surgical bonus of 0.5 gives 15, and
    /// one point of bossSlayer makes that 22.5 before proximity.
    /// </summary>
    private float OpeningDamage(_Sc_CharaHealthOpti target, bool dealsChirDamage)
    {
        float damage = Shot.bulletDamage * (dealsChirDamage ? 1 + Shot.chirurgicalDamage : 1);
        if (target.isBoss && Shot.bossSlayer >= 1)
            damage += Shot.bossSlayer * BossSlayerBonus * damage;
        return Shot.proximityReport ? WithProximityBonus(damage) : damage;
    }

    private float WithProximityBonus(float baseProxDamage)
    {
        // With the defaults, a distance of 6 gives 1 - 0.1 * 5 = 0.5, so the damage is multiplied
        // by 1.5. Closer than 4 the limit of 1.7 holds, and far shots never drop below 1.
        float bonus = 1 - proximityMeterReduction * (Vector2.Distance(Shot.lastPosition, Position) - proximityCap);
        return baseProxDamage * Math.Clamp(1 + bonus, 1, ProximityLimit);
    }

    private bool TryCharm(_Sc_CharaHealthOpti target)
    {
        // A target without a state, or one already charmed, cannot be charmed. Resistance divides
        // the chance: 60 against a resistance of 3 leaves 20.
        if (
            target.State is not { isCharmed: false } state
            || Shot.charmChance <= 0
            || !Roll.From0To99.AtMost(Shot.charmChance / state.charmResistance)
        )
            return false;
        state.setAsCharmed(noTimer: false);
        return true;
    }

    private void Afflict(_Sc_CharaHealthOpti target, Collider hurtBox)
    {
        if (Shot.bulletCanStun)
            target.StunUnlessCharmed(Shot.bulletStunTime);
        if (Shot.bulletCanCurse)
            target.ApplyCurse(Shot.bulletCurseTime, Shot.bulletCurseRatio, Shot.bulletCurseCanAfflict);
        // The force is only recorded there. The push itself uses the hurt box's own pushIntensity,
        // along the shot's Right.
        if (Shot.bulletCanPushback)
            hurtBox.Get<_Sc_Pushback>()?.Pushback(Shot.Entity, Shot.bulletPushbackForce);
        if (Shot.bulletcanFreeze)
            target.Slow(Shot.bulletFreezeForce, Shot.bulletFreezeTime);
        if (Roll.From0To99.AtMostIfAny(Shot.radioactiveChance))
            target.applyRadioActive();
    }

    private void SetTrap(_Sc_CharaHealthOpti target)
    {
        target.trapsNumber++;
        // With the defaults, x falls between -1 and 2 and y between 0 and 4, measured from the
        // skeleton.
        var offset = new Vector2(Rng.Rules.Range(-TrapXOffset, TrapXOffset + 1), Rng.Rules.Range(0, TrapYOffset + 1));
        var enemy = target.Entity;
        var place = enemy[EnemyLayout.Skeleton].Position + offset;
        if (
            Effects.Place<_Sc_EnnemyTraped>(EffectTags.TrapExplosion, place, Entity.Angle, enemy[TrapParent])
            is not { } trap
        )
            return;
        // The trap gets the values and not the shot, which may be gone or in use again when the
        // delay ends.
        trap.manualStart(
            Shot.trapDelay,
            new()
            {
                Damage = Shot.bulletDamage * TrapDamageShare,
                CanPush = Shot.bulletExplodeCanPushBack,
                PushForce = Shot.bulletExplodePushbackForce,
                canHitPlayer = Shot.canHitPlayer,
                canHitEnm = Shot.canHitEnm,
                canStun = Shot.bulletCanStun,
                stunTime = Shot.bulletStunTime,
                canDot = Shot.bulletCanDot,
                dotDamage = Shot.bulletDotDamage,
                dotDuration = Shot.bulletDotDuration,
                critChance = Shot.bulletCritChance,
                critBonus = Shot.bulletCritBonus,
                canFreeze = Shot.bulletcanFreeze,
                freezeDuration = Shot.bulletFreezeTime,
                freezeForce = Shot.bulletFreezeForce,
            }
        );
        target._trapBullets.SetListed(trap, true);
    }

    private void FollowUp(_Sc_CharaHealthOpti target)
    {
        CountThrownHit();
        target.SetKnife(isReset: false);
        Shot.LeaveFlameAt(target);
        if (Roll.From0To99.AtMostIfAny(Shot.runeChances))
            _Sc_RunesManager.instance.createList(target, Shot.bulletDamage, Shot._sc_piloteHealth, Shot.bulletHoming);
        if (Roll.From0To99.AtMostIfAny(Shot.vorace))
            createVorace(target.HomingPoint, target);
        if (Shot.bulletCanBrand)
            target.brandEnemy(active: true);
    }

    /// <summary>
    /// Called after the damage is dealt, so what boomerangObjectDamageUp changes does not touch the
    /// hit that earned it.
    /// </summary>
    private void CountThrownHit()
    {
        if (!Shot.isBoomerangObject)
            return;
        Shot.hitNumber++;
        Shot.boomerangObjectDamageUp();
    }

    private void Credit(_Sc_CharaHealthOpti? target)
    {
        target?.getPlayerCerveau(Shot._playerCerveau);
        sendEnergy();
    }

    private void MeetFate(Collider hurtBox)
    {
        bool canBounce = Shot.enemyBounce && Shot.bulletBounceNumber > 0;
        // These effects belong to the end of a shot, so a mortal shot that has one gives up its
        // bounces and is destroyed at the first enemy. An immortal shot bounces regardless.
        bool hasEndEffect =
            Shot.bulletBulletOnDestruction || Shot.bulletExplode || Shot.delayedLightning || Shot.sparking;
        // A shot that is neither immortal nor destroyed on enemies matches no branch and pierces.
        if (canBounce && (Shot.isImmortal || (Shot.bulletDestroyOnEnemy && !hasEndEffect)))
            Shot.BounceOffEnemy(hurtBox);
        else if (Shot.bulletDestroyOnEnemy)
            Shot.DestroyProjectile(1, fromEnm: true);
        else if (Shot.isImmortal)
            DeathEffectExteriorCall();
    }

    /// <summary>
    /// Only the first matching effect runs, in this order. With the boss dead, the explosion and
    /// the plain destruction are skipped.
    /// </summary>
    private void EndOnHand(Entity hand, bool bossIsDead)
    {
        if (Shot.bulletBulletOnDestruction)
        {
            Shot.SpreadOnDestroy(1, isImmortal: false);
            if (!bossIsDead)
                DestroyBullet(hand);
        }
        else if (Shot.sparking)
            Shot.laserFromDeath(immortal: false, halfCircle: true);
        else if (Shot.delayedLightning)
            Shot.delayedLightingSpawn(immortal: false);
        else if (bossIsDead)
            return;
        else if (Shot.bulletExplode)
            Shot.ExplosionOnDestroy(immortal: false);
        else
            DestroyBullet(hand);
    }
}
