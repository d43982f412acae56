namespace Korvan.Game;

/// <summary>Bumps a widget's scale along a curve.</summary>
public sealed class _Sc_ScaleUiObjectAnimation : Component
{
    public CurvePlayback _animCurve = null!;

    private Vector2 originalScale;
    private bool canRun;

    public void LaunchAnim()
    {
        _animCurve.Rewind();
        canRun = true;
    }

    protected override void OnCreated() => originalScale = Entity.LocalScale;

    protected override void OnFrame()
    {
        canRun = canRun && _animCurve.Advance();
        if (canRun)
            Entity.LocalScale = originalScale * _animCurve.Value;
    }
}
