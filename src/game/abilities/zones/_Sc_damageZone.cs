namespace Korvan.Game;

/// <summary>A pool of oil that spreads, catches fire, burns the enemies in it and shrinks away. It is child 0 of its object.</summary>
public sealed class _Sc_damageZone : BurningGround
{
    public bool canDamageEnemies = true;
    public Entity oilObj = null!;
    public float totalGrowingTime = 1;
    public float growingSpeed = 1;
    public Vector2 originalSize;
    public Curve growingCoeff = Curve.Linear((0, 0), (1, 1));
    public float totalGrowingTime2 = 1;
    public float growingSpeed2 = 1;
    public Vector2 originalSize2;
    public Curve growingCoeff2 = Curve.Linear((0, 0), (1, 1));
    public float delayBeforeFire = 0.5f;
    public bool hasLifeTime = true;

    public bool canDamage = true;

    private bool canGrow;
    private bool canGrow2;
    private bool canShrink;

    // Only those that this zone set burning may be told that they have left it.
    private readonly List<Collider> burning = [];
    private float currentGrowingTime;
    private float currentGrowingTime2;
    private float baseDamage;
    private bool wasStarted;

    public void manualStart(float newDamage)
    {
        wasStarted = true;
        damageValue = newDamage;
        oilObj.LocalScale = Entity.LocalScale = Vector2.Zero;
        currentGrowingTime = currentGrowingTime2 = 0;
        canShrink = canGrow2 = false;
        canGrow = canDamage = true;
        StopAll();
        if (hasLifeTime)
            Run(Live());
        RunAfter(delayBeforeFire, () => canGrow2 = true);
    }

    protected override void OnCreated() => baseDamage = damageValue;

    protected override void OnStart()
    {
        if (!wasStarted)
            manualStart(damageValue);
    }

    protected override void OnFrame()
    {
        canGrow &= currentGrowingTime < totalGrowingTime;
        canGrow2 &= currentGrowingTime2 < totalGrowingTime2;
        canShrink &= currentGrowingTime > 0;
        if (canGrow)
            SpreadOil(Time.Delta);
        if (canGrow2)
            SpreadFire(Time.Delta);
        if (!canShrink)
            return;
        SpreadOil(-Time.Delta);
        SpreadFire(-Time.Delta);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!AbilityHits.IsHurtBox(other) || !canDamage || !canDamageEnemies)
            return;
        burning.Add(other);
        Ignite(other);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (burning.Remove(other))
            AbilityHits.LeaveArea(other);
        AbilityHits.ReleasePlayer(other);
    }

    private void SpreadOil(float seconds)
    {
        currentGrowingTime += growingSpeed * seconds;
        oilObj.LocalScale = growingCoeff.Evaluate(currentGrowingTime) * originalSize;
    }

    private void SpreadFire(float seconds)
    {
        currentGrowingTime2 += growingSpeed2 * seconds;
        Entity.LocalScale = growingCoeff2.Evaluate(currentGrowingTime2) * originalSize2;
    }

    private IEnumerator<Wait> Live()
    {
        yield return Wait.Seconds(lifetime);
        (canDamage, canShrink) = (false, true);
        yield return Wait.Seconds(0.5f);
        Entity.Parent!.Active = false;
        damageValue = baseDamage;
    }
}
