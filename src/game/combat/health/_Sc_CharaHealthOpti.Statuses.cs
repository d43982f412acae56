namespace Korvan.Game;

// Curse, pinata, brand, radioactivity, shock and the impious charge.
public partial class _Sc_CharaHealthOpti
{
    private const float SharedStatusTime = 5;
    private const float MassGraveGuardTime = 0.1f;
    private const float SliceTime = 3;

    public bool canBePinata = true;

    /// <summary>The loot goblin, which always does.</summary>
    public bool isNaturalPinata;
    public Entity? pinataEffect;
    public float maxImpious = 10;
    public int maxTrapNumber = 5;

    /// <summary>Passes <see cref="curseRatio"/> of every hit on to the rest of its wave.</summary>
    public bool isCursed;

    /// <summary>Passes its afflictions on to its wave when it dies.</summary>
    public bool isRadioactive;

    /// <summary>Leaves a shock area when it dies.</summary>
    public bool isShocked;
    public float currentImpious;

    public int knifeNumber;
    public int trapsNumber;
    public readonly List<_Sc_EnnemyTraped> _trapBullets = [];
    public bool isbeingSliced;

    private float curseRatio;
    private bool canShareAfflict;

    /// <summary>Drops money when hit.</summary>
    private bool isPinata;
    private bool isBranded;
    private Entity? brandedSign;
    private bool isImpious;
    private bool invincibleFormMassGrave;
    private Sequence curseTimer;

    public Afflictions CurrentAfflictions =>
        Afflictions.Pinata.If(isPinata)
        | Afflictions.Poisoned.If(isPoisoned)
        | Afflictions.Bleeding.If(sharped)
        | Afflictions.Branded.If(isBranded)
        | Afflictions.Cursed.If(isCursed)
        | Afflictions.InArc.If(isAlreadyInArc)
        | Afflictions.Burning.If(isInAoeDmg)
        | Afflictions.Slowed.If(State is { isSlowed: true })
        | Afflictions.Stunned.If(State is { isStun: true })
        | Afflictions.Charmed.If(State is { isCharmed: true })
        | Afflictions.Shocked.If(isShocked)
        | Afflictions.Impious.If(isImpious);

    /// <summary>Raises damage by the ratio for each affliction that this target has or that the hit brings.</summary>
    public float WithAfflictionBonus(float damage, float ratio, Afflictions brought)
    {
        if (ratio <= 0)
            return damage;
        int afflictionCounter = int.PopCount((int)(CurrentAfflictions | brought));
        return damage + damage * ratio * afflictionCounter;
    }

    /// <summary>Whether a surgical source finds this target unhurt; if so its effect is shown.</summary>
    public bool TakesSurgicalHit(bool isSurgical)
    {
        if (!isSurgical || currentHealth < MaxHealth)
            return false;
        _hitEnnemyFeedBack?.callChirurgicalHit();
        return true;
    }

    public void Stun(float seconds) => StunState?.StunFunction(seconds, permaStun: false, useFx: true);

    /// <summary>Stuns, unless the enemy is just changing sides.</summary>
    public void StunUnlessCharmed(float seconds)
    {
        if (State is not { gotCharmed: true })
            Stun(seconds);
    }

    /// <summary>Bosses are immune, but not to a zone.</summary>
    public void Slow(float force, float seconds)
    {
        if (!isBoss)
            State?.setIsSlowed(force, seconds, fromZone: false);
    }

    /// <summary>A second curse only shows the effect again.</summary>
    public void ApplyCurse(float curseTime, float curseRatioSent, bool shareAfflictSent)
    {
        if (!isCursed)
        {
            (isCursed, curseRatio, canShareAfflict) = (true, curseRatioSent, shareAfflictSent);
            curseTimer.Stop();
            curseTimer = RunAfter(curseTime, () => isCursed = false);
        }
        Effects.PlayOn(EffectTags.CursedFx, Entity);
    }

    /// <summary>A running pinata is not extended.</summary>
    public void SetAsPinata(float time, bool active)
    {
        if (!canBePinata || isPinata == active)
            return;
        isPinata = active;
        pinataEffect.SetActive(active);
        if (active)
            RunAfter(time, () => SetAsPinata(0, active: false));
    }

    public void brandEnemy(bool active)
    {
        if (isBranded == active || (active && (currentHealth <= 0 || isDead)))
            return;
        isBranded = active;
        brandedSign.SetActive(active);
        if (_Sc_BrandedEnemiesLits.Exists)
            _Sc_BrandedEnemiesLits.instance.setBrandedList(Entity, active);
    }

    public void applyRadioActive()
    {
        Log.Info("Radioactive_Sent");
        SetRadioactive(true);
    }

    public void Electrochoc() => SetShocked(true);

    /// <summary>Adds to the impious charge, which bursts when it is full.</summary>
    public void DealImpiousDamage(float damages)
    {
        isImpious = true;
        currentImpious += damages;
        Effects.Play(EffectTags.ImpiousHitFx, HitPoint, Entity.Angle);
        if (currentImpious >= maxImpious)
        {
            (currentImpious, isImpious) = (0, false);
            Effects.Place<_Sc_ImpiousCollider>(EffectTags.ImpiousArea, HitPoint, Entity.Angle)?.ManualStart(this);
        }
        ShowImpious();
    }

    public void SetKnife(bool isReset) => knifeNumber = isReset ? 0 : knifeNumber + 1;

    public void launchInvincibleMassGrave() => Run(invincibleFormMassGraveCorou());

    /// <summary>Starts the timer that ends <see cref="isbeingSliced"/>.</summary>
    public void beingSlicedCorou() => RunAfter(SliceTime, () => isbeingSliced = false);

    private IEnumerator<Wait> invincibleFormMassGraveCorou()
    {
        invincibleFormMassGrave = true;
        yield return Wait.Seconds(MassGraveGuardTime);
        invincibleFormMassGrave = false;
    }

    private void SetRadioactive(bool radioactive)
    {
        isRadioactive = radioactive;
        Entity.Find(EnemyLayout.RadioactiveEffect).SetActive(radioactive);
    }

    private void SetShocked(bool shocked)
    {
        isShocked = shocked;
        Entity.Find(EnemyLayout.ShockEffect).SetActive(shocked);
    }

    private void ShowImpious()
    {
        BossDisplay?.updateImpious(currentImpious, maxImpious);
        _sc_enemyHealthBar?.updateImpious(currentImpious, maxImpious);
    }

    private void DropPinataMoney(bool drops, bool asPinataLoot)
    {
        if (drops)
            _hitEnnemyFeedBack?.instantiateCash(1, asPinataLoot);
        if (isNaturalPinata)
            _hitEnnemyFeedBack?.instantiateCashLutin();
    }

    private void ShareCurse(in Hit hit, float damage)
    {
        var shared = canShareAfflict
            ? hit with
            {
                damageToDeal = damage * curseRatio,
                dotDamages = hit.dotDamages * curseRatio,
                isChir = false,
                fromArmorSpike = false,
                hitStopReducer = 1,
                pistolBulletReceived = null,
            }
            : Hit.Plain(damage * curseRatio);
        foreach (var mate in LivingWaveMates())
        {
            if (mate.isCursed)
                continue;
            mate.DealDamage(shared);
            if (canShareAfflict)
                PassStatusesTo(mate, shared);
        }
    }

    private void PassStatusesTo(_Sc_CharaHealthOpti mate, in Hit shared)
    {
        if (shared.isStun)
            mate.Stun(shared.stunTime);
        if (IsCharmed)
            mate.State?.setAsCharmed(noTimer: false);
        if (State is { isSlowed: true })
            mate.Slow(State.slowValue, SharedStatusTime);
        if (isPinata)
            mate.SetAsPinata(SharedStatusTime, active: true);
        if (isBranded)
            mate.brandEnemy(active: true);
    }
}
