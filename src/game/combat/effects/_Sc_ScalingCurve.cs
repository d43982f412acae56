namespace Korvan.Game;

/// <summary>Scales some objects along a curve, and spins its own meanwhile.</summary>
public sealed class _Sc_ScalingCurve : Component
{
    public const int BothAxes = 0;
    public const int WidthOnly = 1;
    public const int HeightOnly = 2;

    public List<target> targetTable = [];
    public Curve scaleCurve = null!;
    public float totalTime = 1;
    public float speed = 1;
    public int scalingType;
    public bool goBacktoZero = true;

    public void launchIntensityAnimation()
    {
        StopAll();
        Apply(Vector2.Zero);
        Run(Animate());
    }

    public void setscaleZero()
    {
        if (goBacktoZero)
            Apply(Vector2.Zero);
    }

    private void Apply(Vector2 factor)
    {
        foreach (var entry in targetTable)
            entry.targetTransform.LocalScale = entry.originalScale * factor;
    }

    private IEnumerator<Wait> Animate()
    {
        var spinner = Get<_Sc_rotateinOneDirection>();
        spinner?.canRun = true;
        var curve = new CurvePlayback(scaleCurve, totalTime, speed);
        while (curve.Advance())
        {
            Apply(new(scalingType == HeightOnly ? 1 : curve.Value, scalingType == WidthOnly ? 1 : curve.Value));
            yield return Wait.Frame;
        }
        spinner?.canRun = false;
    }

    /// <summary>An object and its full size.</summary>
    public sealed record @target(Entity targetTransform, Vector2 originalScale);
}
