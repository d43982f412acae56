namespace Korvan.Game;

/// <summary>Fades its first child to black and back around a respawn.</summary>
public sealed class _Sc_RespawnBlackScreen : Singleton<_Sc_RespawnBlackScreen>
{
    public float delayBetweenFades = 0.25f;

    /// <summary>The curve time at which the screen is black.</summary>
    public float maxTime = 1;

    /// <summary>Curve time for each second.</summary>
    public float fadeSpeed = 1;
    public Curve fadeCurve = Curve.Linear((0, 0), (1, 1));

    private bool canRun;
    private bool canRunBack;
    private float currentTime;

    public void ManualStart() => (canRun, canRunBack) = (true, false);

    protected override void OnFrame()
    {
        if (canRun && !FadeTowards(maxTime))
        {
            canRun = false;
            RunAfter(delayBetweenFades, () => canRunBack = true);
        }
        else if (canRunBack && !FadeTowards(0))
        {
            canRunBack = false;
            Pause.instance.disableRespawnComponent();
        }
    }

    /// <summary>Takes one step, unless the fade is there already.</summary>
    private bool FadeTowards(float end)
    {
        if (currentTime == end)
            return false;
        currentTime = Maths.MoveTowards(currentTime, end, fadeSpeed * Time.Delta);
        Entity[0].Require<UiGroup>().Alpha = fadeCurve.Evaluate(currentTime);
        return true;
    }
}
