namespace Korvan.Game;

/// <summary>Takes a shot's speed along a curve. The last speed stays.</summary>
public sealed class _Sc_AccelerationProjectile : Component
{
    public Curve accelCurve = null!;
    public float maxTime = 1;

    /// <summary>Curve time for each second.</summary>
    public float speed = 1;

    private float currentTime;

    private _Sc_pistolBullet _pistolBullet = null!;
    private float originalSpeed;

    /// <summary>Being idle costs a shot nothing, for the component then has no frame hook.</summary>
    public bool canRun
    {
        get => Enabled;
        set => Enabled = value;
    }

    public void Actiavtion(bool activate, float speedSent) =>
        (originalSpeed, canRun, currentTime) = (speedSent, activate, 0);

    public void stopCurve() => (canRun, currentTime) = (false, 0);

    protected override void OnCreated()
    {
        _pistolBullet = Require<_Sc_pistolBullet>();
        canRun = false;
    }

    protected override void OnFrame()
    {
        if (currentTime >= maxTime)
        {
            stopCurve();
            return;
        }
        currentTime += speed * Time.Delta;
        _pistolBullet.bulletSpeed = originalSpeed * accelCurve.Evaluate(currentTime);
    }
}
