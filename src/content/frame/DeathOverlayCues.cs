namespace Korvan.Content;

/// <summary>Frames the pilot's death with the overlay's bars and words, and shuts the bars behind the end screen.</summary>
public sealed class DeathOverlayCues : Component
{
    private static bool PilotIsDead => Sc_Cerveau.Exists && Sc_Cerveau.instance._sc_piloteHealth.isDead;

    protected override void OnStart() => Run(Cues(Require<_Sc_deathCanvasManager>()));

    private static IEnumerator<Wait> Cues(_Sc_deathCanvasManager overlay)
    {
        while (true)
        {
            while (!PilotIsDead)
                yield return Wait.Frame;
            overlay.enableBarres();
            overlay.enableText();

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
