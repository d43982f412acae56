namespace Korvan.Game;

/// <summary>Bulges the picture once along a curve, which may slow down part of the way.</summary>
public sealed class _Sc_LensDistortionCurve : Component
{
    public CurvePlayback distortionCurve = null!;

    /// <summary>The curve slows from its length divided by this.</summary>
    public float accelerationCap = 1;
    public float accelerationReduction = 1;

    private PostEffect _lensDistortion = null!;
    private float originalSpeed;
    private bool canGrow = true;

    public void CallDistortion()
    {
        distortionCurve.Rewind();
        _lensDistortion.Value = 0;
        canGrow = true;
    }

    protected override void OnCreated()
    {
        _lensDistortion = Require<PostEffects>().LensDistortion;
        originalSpeed = distortionCurve.Speed;
    }

    protected override void OnFrame()
    {
        if (!canGrow)
            return;
        var isInReducedSpeed = distortionCurve.Elapsed >= distortionCurve.Length / accelerationCap;
        distortionCurve.Speed = isInReducedSpeed ? originalSpeed / accelerationReduction : originalSpeed;
        canGrow = distortionCurve.Advance();
        _lensDistortion.Value = canGrow ? distortionCurve.Value : 0;
    }
}
