namespace Korvan.Game;

/// <summary>A star of beams that sweeps around Vored, lingers and goes back to its pool.</summary>
public sealed class _Sc_VoredLasers : Component
{
    private const float BurnLag = 5;

    public List<VoredBeam> laserTable = [];
    public LayerMask laserLayerMask;

    /// <summary>Degrees a second, against the time in <see cref="timeInMovement"/>.</summary>
    public Curve speedCurve = Curve.Constant(0);
    public float speedOnCurve = 2;

    /// <summary>The curve time from which the speed stays as it is.</summary>
    public float rotationTime;
    public float startUpTime = 1;
    public float lifeTime = 1;

    /// <summary>Seconds for which the beams stay, still and live, after the sweep.</summary>
    public float recovery = 1;

    public bool canRotate;
    public float timeInMovement;
    public float rotationSpeed;

    private bool canRun;
    private float originalRotation;

    public void manualStart(_Sc_CharaHealthOpti enemyHealth)
    {
        enemyHealth.Require<_Sc_ResetSatelites>().setObject(newLaser: this);
        timeInMovement = 0;
        foreach (var laser in laserTable)
            laser.Warn(enemyHealth, laserLayerMask);
        Run(laserLifeCorou());
    }

    public void resetRot() => Entity.Angle = originalRotation;

    public void stopLasers()
    {
        canRun = false;
        SetTurning(false);
        laserTable.ForEach(static laser => laser.Hide());
        Entity.SetParent(null);
        Entity.Active = false;
    }

    protected override void OnCreated() => originalRotation = Entity.Angle;

    protected override void OnFrame()
    {
        if (canRotate)
            Turn();
        if (!canRun)
            return;
        foreach (var laser in laserTable)
            laser.Track(laserLayerMask);
    }

    // The burn on the wall trails behind a beam that sweeps.
    private void SetTurning(bool turning)
    {
        canRotate = turning;
        foreach (var laser in laserTable)
            laser.Trail(turning ? BurnLag : 0);
    }

    private void Turn()
    {
        if (timeInMovement < rotationTime)
        {
            timeInMovement += speedOnCurve * Time.Delta;
            rotationSpeed = speedCurve.Evaluate(timeInMovement);
        }
        Entity.Angle += rotationSpeed * Time.Delta;
    }

    private IEnumerator<Wait> laserLifeCorou()
    {
        yield return Wait.Seconds(startUpTime);
        canRun = true;
        SetTurning(true);
        yield return Wait.Seconds(lifeTime);
        SetTurning(false);
        yield return Wait.Seconds(recovery);
        stopLasers();
    }
}
