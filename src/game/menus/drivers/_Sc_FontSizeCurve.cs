namespace Korvan.Game;

/// <summary>Bumps a label's font size along a curve, after a short delay.</summary>
public sealed class _Sc_FontSizeCurve : Component
{
    public Curve myCurve = null!;
    public float animationTime = 1;
    public float animationSpeed = 1;
    public float delayTime = 0.2f;

    private Label myText = null!;
    private float originalSize;
    private bool canRun;

    private CurvePlayback Bump => field ??= new(myCurve, animationTime, animationSpeed);

    public void launcAnimation() => RunAfter(delayTime, () => canRun = true);

    protected override void OnStart()
    {
        myText = Require<Label>();
        originalSize = myText.FontSize;
    }

    protected override void OnFrame()
    {
        canRun = canRun && Bump.Advance();
        if (canRun)
            myText.FontSize = originalSize * Bump.Value;
    }
}
