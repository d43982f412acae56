namespace Korvan.Game;

/// <summary>Turns its object once, at a speed that follows a curve.</summary>
public sealed class _Sc_RotateOverTime : Component
{
    /// <summary>Degrees a second, by time.</summary>
    public Curve _speedCurve = Curve.Constant(0);
    public float maxTime = 1;

    /// <summary>How fast the curve is played.</summary>
    public float speed;

    private bool canRun;
    private float currentTime;
    private bool goReverse;

    public void manualStart(bool clockWise) => (goReverse, canRun) = (clockWise, true);

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        if (currentTime >= maxTime)
        {
            Rewind();
            return;
        }
        currentTime += speed * Time.Delta;
        Entity.LocalAngle += _speedCurve.Evaluate(currentTime) * (goReverse ? -1 : 1) * Time.Delta;
    }

    protected override void OnDeactivated() => Rewind();

    private void Rewind() => (canRun, currentTime) = (false, 0);
}
