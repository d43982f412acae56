namespace Korvan.Game;

/// <summary>Scales some objects along a curve, and spins its own meanwhile. Animation events start and end it.</summary>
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

    private bool activateScale;
    private CurvePlayback playback = null!;

    public void launchIntensityAnimation()
    {
        Apply(Vector2.Zero);
        (playback, activateScale) = (new(scaleCurve, totalTime, speed), true);
        Get<_Sc_rotateinOneDirection>()?.ManualStart();
    }

    public void setscaleZero()
    {
        if (goBacktoZero)
            Apply(Vector2.Zero);
    }

    protected override void OnFrame()
    {
        if (!activateScale)
            return;
        activateScale = playback.Advance();
        if (!activateScale)
            Get<_Sc_rotateinOneDirection>()?.canRun = false;
        else if (scalingType is BothAxes or WidthOnly or HeightOnly)
            Apply(new(scalingType == HeightOnly ? 1 : playback.Value, scalingType == WidthOnly ? 1 : playback.Value));
    }

    private void Apply(Vector2 factor)
    {
        foreach (var entry in targetTable)
            entry.targetTransform.LocalScale = entry.originalScale * factor;
    }

    /// <summary>An object and its full size.</summary>
    public sealed record @target(Entity targetTransform, Vector2 originalScale);
}
