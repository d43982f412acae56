namespace Korvan.Game;

/// <summary>The great sword that Vored whirls around himself.</summary>
public sealed class _Sc_VoredEspadon : VoredWeapon
{
    private const int Appearing = 0,
        Spinning = 1,
        Recovering = 2;
    private const float VanishLead = 0.3f;

    /// <summary>Degrees a second, against the time in <see cref="timeInMovement"/>.</summary>
    public Curve speedCurve = Curve.Constant(0);
    public float speedOnCurve = 2;
    public float startUpRotation = 0.25f;

    /// <summary>How long the blade hurts, and the curve time at which it stops turning.</summary>
    public float rotationTime;
    public float recoverTime = 0.25f;
    public float roundShakeStrenght;
    public float roundShakeDuration;
    public int roundShakeVibrato;
    public float roundShakeRandom;
    public float stopShakeStrenght;
    public float stopShakeDuration;
    public int stopShakeVibrato;
    public float stopShakeRandom;

    /// <summary>Its gun stays silent.</summary>
    public bool isInactive = true;
    public _Sc_audioEvent? spawnSound;

    public bool canRun;

    private float timeInMovement;

    protected override Entity Edge => Entity[VoredLayout.Espadon.Edge];
    private Entity Pivot => Entity[VoredLayout.Espadon.Pivot];

    public void ManualStart(_Sc_CharaHealthOpti enemy)
    {
        Pivot.LocalAngle = timeInMovement = 0;
        Arm(enemy);
        Run(AttackStartUp());
    }

    public override void cancelWeapon()
    {
        SetSpinning(false);
        Silence();
        disappear();
    }

    public void disappear()
    {
        Entity.SetParent(null);
        Effects.Play(EffectTags.WeaponVanish, Entity[VoredLayout.Espadon.VanishPoint].Position);
        Pivot.Angle = 0;
        Entity.Active = false;
    }

    protected override void OnFrame()
    {
        if (!canRun || timeInMovement >= rotationTime)
            return;
        timeInMovement += speedOnCurve * Time.Delta;
        Pivot.LocalAngle += speedCurve.Evaluate(timeInMovement) * Time.Delta;
    }

    private void SetSpinning(bool spinning) => (canRun, Edge.Active, timeInMovement) = (spinning, spinning, 0);

    private IEnumerator<Wait> AttackStartUp()
    {
        var driver = Require<_Sc_dharuMainRotation>();
        driver.setState(Appearing);
        spawnSound.PlayAt(Position);
        yield return Wait.Seconds(startUpRotation);

        _Sc_screenShakeTween.instance.Shake(
            roundShakeDuration,
            roundShakeStrenght,
            roundShakeVibrato,
            roundShakeRandom
        );
        driver.setState(Spinning);
        attkSound.PlayAt(Position);
        SetSpinning(true);
        if (!isInactive)
            Fire();
        yield return Wait.Seconds(rotationTime);

        _Sc_screenShakeTween.instance.Shake(stopShakeDuration, stopShakeStrenght, stopShakeVibrato, stopShakeRandom);
        SetSpinning(false);
        driver.setState(Recovering);
        yield return Wait.Seconds(recoverTime - VanishLead);
        disappear();
    }
}
