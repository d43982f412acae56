namespace Korvan.Game;

/// <summary>Bumps a widget's scale along a curve.</summary>
public sealed class _Sc_ScaleUiObjectAnimation : Component
{
    public Curve _animCurve = null!;
    public float totalAnimTime = 1;
    public float animSpeed = 1;

    private Vector2 originalScale;
    private bool canRun;

    private CurvePlayback Bump => field ??= new(_animCurve, totalAnimTime, animSpeed);

    public void LaunchAnim()
    {
        Bump.Rewind();
        canRun = true;
    }

    protected override void OnCreated() => originalScale = Entity.LocalScale;

    protected override void OnFrame()
    {
        canRun = canRun && Bump.Advance();
        if (canRun)
            Entity.LocalScale = originalScale * Bump.Value;
    }
}
