namespace Korvan.Game;

/// <summary>Bulges the picture once along a curve, which may slow down part of the way.</summary>
public sealed class _Sc_LensDistortionCurve : Component
{
    public Curve distortionCurve = null!;
    public float totalTime = 1;
    public float speed = 1;

    /// <summary>The curve slows from its length divided by this.</summary>
    public float accelerationCap = 1;
    public float accelerationReduction = 1;

    private PostEffect _lensDistortion = null!;

    private bool canGrow = true;

    private CurvePlayback Bulge => field ??= new(distortionCurve, totalTime);

    public void CallDistortion()
    {
        Bulge.Rewind();
        _lensDistortion.Value = 0;
        canGrow = true;
    }

    protected override void OnCreated() => _lensDistortion = Require<PostEffects>().LensDistortion;

    protected override void OnFrame()
    {
        if (!canGrow)
            return;
        var isInReducedSpeed = Bulge.Elapsed >= totalTime / accelerationCap;
        Bulge.Speed = isInReducedSpeed ? speed / accelerationReduction : speed;
        canGrow = Bulge.Advance();
        _lensDistortion.Value = canGrow ? Bulge.Value : 0;
    }
}
