namespace Korvan.Game;

/// <summary>Spins its object, at a set or a random speed that a curve may wear down.</summary>
public sealed class _Sc_rotateinOneDirection : Component
{
    /// <summary>In degrees a second.</summary>
    public float rotationSpeed;
    public bool isRandom;
    public float min;
    public float max;
    public bool randomDir = true;

    /// <summary>Multiply the speed at each frame by <see cref="speedCurve"/>.</summary>
    public bool speedWithVelocity;
    public Curve speedCurve = Curve.Constant(1);
    public float speedOnCurve = 2;

    public bool canRun = true;

    private float timeInMovement;

    public void ManualStart()
    {
        DrawSpeed();
        (timeInMovement, canRun) = (0, true);
    }

    protected override void OnCreated() => DrawSpeed();

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        if (speedWithVelocity)
        {
            timeInMovement += speedOnCurve * Time.Delta;
            rotationSpeed *= speedCurve.Evaluate(timeInMovement);
        }
        Entity.LocalAngle += rotationSpeed * Time.Delta;
    }

    private void DrawSpeed()
    {
        if (isRandom)
            rotationSpeed = Rng.Rules.Range(min, max);
        if (randomDir && Rng.Rules.Range(0, 2) == 1)
            rotationSpeed = -rotationSpeed;
    }
}
