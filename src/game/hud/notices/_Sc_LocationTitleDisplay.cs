namespace Korvan.Game;

/// <summary>The banner with the name of a biome. It fades by itself and then switches off.</summary>
public sealed class _Sc_LocationTitleDisplay : Singleton<_Sc_LocationTitleDisplay>
{
    public const int Close = 0;
    public const int Open = 1;
    public const int Idle = 2;
    private const float FastSeconds = 1.5f;
    private const float OpenSeconds = 1.15f;

    private static readonly string[] Flags = ["close", "open", "idle"];

    public UiGroup banner = null!;
    public Animator myAnimator = null!;
    public _Sc_LoadTextlanguage titleText = null!;
    public _Sc_LoadTextlanguage subTitleText = null!;
    public Curve fadeCurve = null!;
    public float fadeSpeed = 1;
    public float activeTime = 3;
    public float totalTime = 1;

    /// <summary>Set for a banner that fades in by itself, until the curve's time is <see cref="totalTime"/>.</summary>
    public bool canFadeIn;

    private bool canFadeOut;
    private float currentTime;

    public void settext(string newTitle, string newSubTitle, bool hasSubTitle)
    {
        titleText.setText(newTitle);
        if (hasSubTitle)
            subTitleText.setText(newSubTitle);
    }

    public void display(bool fastVersion)
    {
        banner.Alpha = currentTime = 1;
        StayFor(fastVersion ? FastSeconds : activeTime);
        setState(Open);
    }

    public void setState(int state)
    {
        if (state is < Close or > Idle)
            return;
        myAnimator.SetOnly(Flags[state], Flags);
        if (state == Open)
            RunAfter(OpenSeconds, () => setState(Idle));
        else if (state == Close)
            Pause.instance.disableLocationComponents();
    }

    protected override void OnFrame()
    {
        if (canFadeIn)
            FadeIn();
        if (canFadeOut)
            FadeOut();
    }

    private void StayFor(float seconds) => RunAfter(seconds, () => canFadeOut = true);

    private void FadeIn()
    {
        canFadeIn = currentTime < totalTime;
        if (canFadeIn)
            FollowCurve(fadeSpeed);
        else
            StayFor(activeTime);
    }

    private void FadeOut()
    {
        canFadeOut = currentTime > 0;
        if (canFadeOut)
            FollowCurve(-fadeSpeed);
        else
            setState(Close);
    }

    private void FollowCurve(float speed)
    {
        currentTime += speed * Time.Delta;
        banner.Alpha = fadeCurve.Evaluate(currentTime);
    }
}
