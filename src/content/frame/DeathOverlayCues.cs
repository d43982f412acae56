namespace Korvan.Content;

/// <summary>Frames the pilot's death with the overlay's bars and words, and sets a backdrop behind a run's results.</summary>
public sealed class DeathOverlayCues : Component
{
    public required _Sc_LensDistortionCurve Lens { get; init; }
    public required Entity DefeatBackdrop { get; init; }

    private static bool PilotIsDead => Sc_Cerveau.Exists && Sc_Cerveau.instance._sc_piloteHealth.isDead;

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

            while (ResultsAreShown)
                yield return Wait.Frame;
            overlay.disableFondNoirVictory();
            DefeatBackdrop.Active = false;
        }
    }

    private IEnumerator<Wait> DeathCues(_Sc_deathCanvasManager overlay)
    {
        while (true)
        {
            while (!PilotIsDead)
                yield return Wait.Frame;
            overlay.enableBarres();
            overlay.enableText();
            Lens.CallDistortion();

            while (PilotIsDead && !Pause.instance.inGameOver)
                yield return Wait.Frame;
            overlay.disableText();
            overlay.closeBarres();

            while (PilotIsDead)
                yield return Wait.Frame;
            overlay.disableBarres();
        }
    }
}
