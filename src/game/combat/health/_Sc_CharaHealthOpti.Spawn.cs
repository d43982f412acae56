namespace Korvan.Game;

// A new life, and the passives that strike an enemy as it appears.
public partial class _Sc_CharaHealthOpti
{
    private const float VoodooChance = 50;
    private const float NailsTime = 0.822f;
    private const float VoodooDelay = 0.9f;
    private const float BossEntranceTime = 3.25f;
    private const float SpawnPoisonDelay = 0.7f;
    private const float SpawnShockDelay = 0.1f;

    private static readonly Hit SpawnPoison = Hit.Plain(0) with
    {
        isDot = true,
        dotDamages = 5,
        dotDuration = 10,
        fromArmorSpike = true,
    };

    /// <summary>The percentage of its health that the voodoo takes.</summary>
    public float damageHealthSpawn = 33;

    private Entity? stockedSpawnFx;

    /// <summary>Readies a reused enemy for its next life.</summary>
    public void resoreHealth()
    {
        knifeNumber = currentDotStack = flameAoeInContact = arcTeslaIncontact = 0;
        sharped = isImpious = isInAoeDmg = isAlreadyInArc = invincibleFormMassGrave = false;
        // A life that a new run cut short had no death to clear these.
        isCursed = isbeingSliced = false;
        stopPoison();
        ReleaseTraps();
        maxDotStack = baseMaxDotStack;
        currentImpious = 0;
        canLaunchHit = true;
        SetShocked(false);
        SetRadioactive(false);
        currentHealth = MaxHealth;
        if (isBoss || _sc_enemyHealthBar is not { } bar)
            return;
        bar.setStarthealth(MaxHealth);
        refillHealth();
        bar.updatePoisonStack(0, clear: true);
        bar.setStunStatus(false);
        ShowImpious();
    }

    public void refillHealth()
    {
        currentHealth = MaxHealth;
        _sc_enemyHealthBar?.updateHealthDisplay(MaxHealth, MaxHealth, hasRemnance: false, hasCursor: true);
    }

    public void reduceHealthSpawn()
    {
        if (Passive.Has(Passive.S005) && Roll.From0To100.AtMost(VoodooChance) && !isBoss)
            Run(delayVoddo());
    }

    public void poisonSpawn(bool boss)
    {
        if (Passive.Has(Passive.S021))
            Run(delayPoisonSpawn(boss));
    }

    /// <summary>Strikes only while the pilot lives on shields alone.</summary>
    public void ShockSpawn(bool boss)
    {
        if (
            Passive.Has(Passive.E030)
            && Sc_Cerveau.instance._sc_piloteHealth is { CurrentHealth: <= 0, currentShield: > 0 }
        )
            Run(delayShockSpawn(boss));
    }

    public void desactivateFxs()
    {
        // The effect may have ended long ago and be serving another enemy by now.
        if (stockedSpawnFx != null && stockedSpawnFx.Parent == Entity)
        {
            stockedSpawnFx.SetParent(null);
            stockedSpawnFx.Active = false;
        }
        stockedSpawnFx = null;
    }

    private static IEnumerator<Wait> removeNails(Entity nails)
    {
        yield return Wait.Seconds(NailsTime);
        nails.Active = false;
    }

    private Entity? PlaySpawnEffect(string tag)
    {
        var effect = Effects.PlayOn(tag, Entity);
        effect?[0].Active = true;
        return effect;
    }

    private IEnumerator<Wait> delayVoddo()
    {
        stockedSpawnFx = PlaySpawnEffect(EffectTags.VoodoMasterFx);
        if (stockedSpawnFx?[0] is { } nails)
        {
            nails.Get<Animator>()?.Play("animation");
            Run(removeNails(nails));
        }
        yield return Wait.Seconds(VoodooDelay);
        _Sc_screenShakeTween.instance.Shake(0.2f, 2, vibrato: 10, randomness: 1);
        DealDamage(Hit.Plain(baseMaxHealth * damageHealthSpawn / 100) with { fromArmorSpike = true });
    }

    private IEnumerator<Wait> delayPoisonSpawn(bool boss)
    {
        if (boss)
            yield return Wait.Seconds(BossEntranceTime);
        PlaySpawnEffect(EffectTags.CursePassiveFx);
        yield return Wait.Seconds(SpawnPoisonDelay);
        DealDamage(SpawnPoison);
    }

    private IEnumerator<Wait> delayShockSpawn(bool boss)
    {
        if (boss)
            yield return Wait.Seconds(BossEntranceTime);
        yield return Wait.Seconds(SpawnShockDelay);
        PlaySpawnEffect(EffectTags.LightningSpawnFx);
        DealDamage(Hit.Plain(0));
        _Sc_screenShakeTween.instance.Shake(0.2f, 1.5f, vibrato: 10, randomness: 1);
        Electrochoc();
    }
}
