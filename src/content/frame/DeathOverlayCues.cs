namespace Korvan.Content;

/// <summary>Frames the pilot's death with the overlay's bars and words.</summary>
public sealed class DeathOverlayCues : Component
{
    private const float FadeSeconds = 0.2f;

    /// <summary>Short, since the results come up in the same place.</summary>
    private const float LeavingSeconds = 0.06f;

    public required _Sc_LensDistortionCurve Lens { get; init; }
    public required Graphic Words { get; init; }

    protected override void OnStart() => Run(Cues(Require<_Sc_deathCanvasManager>()));

    private IEnumerator<Wait> Cues(_Sc_deathCanvasManager overlay)
    {
        while (true)
        {
            while (!Sc_Cerveau.PilotIsDead)
                yield return Wait.Frame;
            // The deadly blow is held for a moment, in which nothing may cover it.
            yield return _Sc_hitStop.UntilOver;
            overlay.enableBarres();
            overlay.enableText();
            Words.CrossFadeAlpha(0, seconds: 0, realTime: true);
            Words.CrossFadeAlpha(1, FadeSeconds, realTime: true);
            Lens.CallDistortion();

            while (Sc_Cerveau.PilotIsDead && !Pause.instance.inGameOver)
                yield return Wait.Frame;
            overlay.closeBarres();
            Words.CrossFadeAlpha(0, LeavingSeconds, realTime: true);
            yield return Wait.Real(LeavingSeconds);
            overlay.disableText();

            while (Sc_Cerveau.PilotIsDead)
                yield return Wait.Frame;
            overlay.disableBarres();
        }
    }
}
