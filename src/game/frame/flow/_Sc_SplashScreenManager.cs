/*
 * One sequence fades each logo in, holds it, fades it out, then fades the whole group and sets
 * doneSplashing. The fades share currentTime as their position on the curve, moving it up or down
 * by the sign of the rate.
 */
namespace Korvan.Game;

/// <summary>Shows the logo screens one after the other, over a title that already takes input.</summary>
public sealed class _Sc_SplashScreenManager : Singleton<_Sc_SplashScreenManager>
{
    private const float StartDelay = 0.3f;

    public List<scrrens> screenList = [];
    public float maxTime = 1;
    public float speed;
    public Curve transparenceCurve = null!;
    public float delayClean = 0.75f;

    private float currentTime;

    public bool doneSplashing { get; private set; }

    public void manualStart() => Run(Splash());

    protected override void OnStart() => CallLater(StartDelay, manualStart);

    private IEnumerator<Wait> Splash()
    {
        foreach (var screen in screenList)
        {
            while (currentTime < maxTime)
                yield return Fade(screen.screenCanvas, speed);
            yield return Wait.Seconds(screen.lifeTime);
            while (currentTime > 0)
                yield return Fade(screen.screenCanvas, -speed);
        }
        yield return Wait.Seconds(delayClean);
        var mainCanvasGroup = Require<UiGroup>();
        // The last logo leaves the clock at or below zero; without this the final loop would be
        // skipped and the group would stay opaque.
        currentTime = maxTime;
        while (currentTime > 0)
            yield return Fade(mainCanvasGroup, -speed);
        doneSplashing = true;
    }

    private Wait Fade(UiGroup group, float rate)
    {
        // With maxTime 1 and speed 2, a full fade takes about half a second.
        currentTime += rate * Time.Delta;
        group.Alpha = transparenceCurve.Evaluate(currentTime);
        return Wait.Frame;
    }

    /// <summary>One logo, and the seconds for which it stays fully shown.</summary>
    public sealed record scrrens(string nameScreen, UiGroup screenCanvas, float lifeTime = 1);
}
