namespace Korvan.Content;

/// <summary>Frames the pilot's death with the overlay's bars and words, and sets a backdrop behind a run's results.</summary>
public sealed class DeathOverlayCues : Component
{
    /// <summary>The backdrop outlasts the second that passes between the end screen and the rewards.</summary>
    private const float BetweenScreens = 1.15f;

    /// <summary>More than it takes to lay out a run that is played again, which happens in sight.</summary>
    private const float LongestWait = 5;
    private const float ClearingSeconds = 0.4f;
    private const float FadeSeconds = 0.2f;

    /// <summary>Short, since the results come up in the same place.</summary>
    private const float LeavingSeconds = 0.06f;

    public required _Sc_LensDistortionCurve Lens { get; init; }
    public required Graphic Words { get; init; }
    public required Entity DefeatBackdrop { get; init; }

    private static bool PilotIsDead => Sc_Cerveau.Exists && Sc_Cerveau.instance._sc_piloteHealth.isDead;

    private static bool NextRunIsBeingLaidOut => _Sc_roundManager.instance is { spawning: false };

    private static bool ResultsAreShown => Pause.instance is { inGameOver: true } or { inReward: true };

    protected override void OnStart()
    {
        var overlay = Require<_Sc_deathCanvasManager>();
        Run(DeathCues(overlay));
        Run(BackdropCues(overlay));
    }

    private IEnumerator<Wait> BackdropCues(_Sc_deathCanvasManager overlay)
    {
        while (true)
        {
            while (!ResultsAreShown)
                yield return Wait.Frame;
            if (PilotIsDead)
                DefeatBackdrop.Active = true;
            else
                overlay.enableFondNoirVictory();

            for (float gone = 0; gone < BetweenScreens; gone = ResultsAreShown ? 0 : gone + Time.RealDelta)
                yield return Wait.Frame;

            // After a victory the night has yet to fall.
            DefeatBackdrop.Active = true;
            for (float waited = 0; NextRunIsBeingLaidOut && waited < LongestWait; waited += Time.RealDelta)
                yield return Wait.Frame;
            overlay.disableFondNoirVictory();

            var shown = DefeatBackdrop.Require<UiGroup>();
            for (; shown.Alpha > 0; shown.Alpha -= Time.RealDelta / ClearingSeconds)
                yield return Wait.Frame;
            DefeatBackdrop.Active = false;
            shown.Alpha = 1;
        }
    }

    private IEnumerator<Wait> DeathCues(_Sc_deathCanvasManager overlay)
    {
        while (true)
        {
            while (!PilotIsDead)
                yield return Wait.Frame;
            // The deadly blow is held for a moment, in which nothing may cover it.
            yield return _Sc_hitStop.UntilOver;
            overlay.enableBarres();
            overlay.enableText();
            Words.CrossFadeAlpha(0, seconds: 0, realTime: true);
            Words.CrossFadeAlpha(1, FadeSeconds, realTime: true);
            Lens.CallDistortion();

            while (PilotIsDead && !Pause.instance.inGameOver)
                yield return Wait.Frame;
            overlay.closeBarres();
            Words.CrossFadeAlpha(0, LeavingSeconds, realTime: true);
            yield return Wait.Real(LeavingSeconds);
            overlay.disableText();

            while (PilotIsDead)
                yield return Wait.Frame;
            overlay.disableBarres();
        }
    }
}
