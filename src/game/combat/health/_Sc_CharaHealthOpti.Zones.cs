namespace Korvan.Game;

// What flames, arcs, heal zones and the regeneration room do to whoever stands in them.
public partial class _Sc_CharaHealthOpti
{
    private const float RegenerationAmount = 3;
    private const float RegenerationInterval = 0.025f;
    private const float RegenerationPause = 1.5f;

    public bool isInAoeDmg;
    public int flameAoeInContact;
    public bool isAlreadyInArc;
    public int arcTeslaIncontact;

    /// <summary>Set and cleared by the heal zones.</summary>
    public bool isInAoeHeal;

    // A loop that is still waiting when its last source leaves and the next arrives must not go on beside the new one.
    private Sequence burning;
    private Sequence arcing;
    private float lastHitTime = float.NegativeInfinity;

    /// <summary>Hit too recently to regenerate.</summary>
    public bool inDamageS306 => Time.Now - lastHitTime < RegenerationPause;

    /// <summary>A flame begins to touch. However many do, one loop ticks, with the first one's values.</summary>
    public void launchAoeDamageLoop(
        float damageValue,
        float damageInterval,
        float _critChance,
        float _critBoost,
        bool fromSatelite
    )
    {
        flameAoeInContact++;
        if (isInAoeDmg)
            return;
        isInAoeDmg = true;
        var burn = new Hit
        {
            damageToDeal = damageValue,
            critChance = _critChance,
            critBonus = _critBoost,
        };
        burning.Stop();
        burning = Run(aoeDamageLoop(burn, damageInterval, fromSatelite));
    }

    public void removeFlamme()
    {
        flameAoeInContact = Math.Max(flameAoeInContact - 1, 0);
        isInAoeDmg &= flameAoeInContact > 0;
    }

    /// <summary>An arc begins to touch. Unlike a flame, it reaches the airborne too.</summary>
    public void launchArcDamageLoop(
        float damageValue,
        float damageInterval,
        float _critChance,
        float _critBoost,
        bool fromSatelite
    )
    {
        arcTeslaIncontact++;
        if (isAlreadyInArc)
            return;
        isAlreadyInArc = true;
        var jolt = Hit.Plain(damageValue) with { critChance = _critChance, critBonus = _critBoost };
        arcing.Stop();
        arcing = Run(arcDamageLoop(jolt, damageInterval));
    }

    public void removeArc()
    {
        arcTeslaIncontact = Math.Max(arcTeslaIncontact - 1, 0);
        isAlreadyInArc &= arcTeslaIncontact > 0;
    }

    public Sequence launchAoeHealLoop(float healValue, float healInterval) =>
        launchAoeHealLoop(healValue, healInterval, () => true);

    /// <summary>Heals for as long as one zone among several holds this body.</summary>
    internal Sequence launchAoeHealLoop(float healValue, float healInterval, Func<bool> isInZone) =>
        Run(aoeHealLoop(healValue, healInterval, isInZone));

    /// <summary>From now on the enemy heals quickly whenever it is left alone.</summary>
    public void startS306Courou()
    {
        Run(healOnTimeS306());
        Room?.launchS306EclairSound();
    }

    /// <summary>Puts the regeneration off, from now.</summary>
    private void stopDamageS306() => lastHitTime = Time.Now;

    private IEnumerator<Wait> aoeDamageLoop(Hit burn, float interval, bool reachesAirborne)
    {
        while (isInAoeDmg)
        {
            if (!isAirborne || reachesAirborne)
                DealDamage(burn);
            yield return Wait.Seconds(interval);
        }
    }

    private IEnumerator<Wait> arcDamageLoop(Hit jolt, float interval)
    {
        while (isAlreadyInArc)
        {
            DealDamage(jolt);
            yield return Wait.Seconds(interval);
        }
    }

    private IEnumerator<Wait> aoeHealLoop(float amount, float interval, Func<bool> isInZone)
    {
        while (isInAoeHeal && isInZone())
        {
            InstantHealCharacter(amount, hasCursor: true);
            yield return Wait.Seconds(interval);
        }
    }

    private IEnumerator<Wait> healOnTimeS306()
    {
        while (true)
        {
            if (currentHealth < MaxHealth && !inDamageS306)
                InstantHealCharacter(RegenerationAmount, hasCursor: false);
            yield return Wait.Seconds(RegenerationInterval);
        }
    }
}
