namespace Korvan.Game;

/// <summary>The curtain that covers the ride to the reward room.</summary>
public sealed class _Sc_FadeInUp : Singleton<_Sc_FadeInUp>
{
    private const int OpenUp = 4;
    private const float SwitchOffDelay = 2;

    private static readonly string[] Looks = ["inactive", "closeDown", "closeUp", "openDown", "openUp"];

    public UiGroup curtain = null!;
    public UiRect fadeScreen = null!;
    public Curve fadeScreenCurve = null!;
    public float totalTimeFadeSCreen = 1;

    private Vector2 originPosition;
    private bool canFadeScreen;
    private bool goUp = true;

    private CurvePlayback Slide => field ??= new(fadeScreenCurve, totalTimeFadeSCreen);

    /// <summary>0 inactive, 1 close down, 2 close up, 3 open down, 4 open up.</summary>
    public void setState(int state)
    {
        if (state is < 0 or > OpenUp)
            return;
        curtain.Alpha = 1;
        Require<Animator>().SetOnly(Looks[state], Looks);
        if (state == OpenUp)
            delayDesactivate();
    }

    public void ResetUI()
    {
        curtain.Alpha = 0;
        fadeScreen.Offset = originPosition;
    }

    /// <summary>Slides the panel along its curve, the other way each time.</summary>
    public void ActivateFadeScreen(float speed)
    {
        curtain.Alpha = 1;
        Slide.Speed = speed;
        canFadeScreen = true;
    }

    protected override void OnInstanceCreated() => originPosition = fadeScreen.Offset;

    protected override void OnFrame()
    {
        if (!canFadeScreen)
            return;
        canFadeScreen = Slide.Advance();
        if (canFadeScreen)
            fadeScreen.Offset = originPosition with { Y = originPosition.Y * (1 + (goUp ? -1 : 1) * Slide.Value) };
        else
            goUp = !goUp;
    }

    private void delayDesactivate() => RunAfter(SwitchOffDelay, Pause.instance.disableFadeUpComponent);
}
