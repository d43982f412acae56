namespace Korvan.Game;

/// <summary>Bumps a label's font size along a curve, after a short delay.</summary>
public sealed class _Sc_TmpFontSizeCurve : Component
{
    public CurvePlayback myCurve = null!;
    public float delayTime = 0.2f;

    private Label myText = null!;
    private float originalSize;
    private bool canRun;

    public void launcAnimation() => RunAfter(delayTime, () => canRun = true);

    protected override void OnStart()
    {
        myText = Require<Label>();
        originalSize = myText.FontSize;
    }

    protected override void OnFrame()
    {
        canRun = canRun && myCurve.Advance();
        if (canRun)
            myText.FontSize = originalSize * myCurve.Value;
    }
}
