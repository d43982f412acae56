namespace Korvan.Game;

/// <summary>Freezes or slows the game for a moment of real time. It leaves the time scale alone during a pause.</summary>
public sealed class _Sc_hitStop : Singleton<_Sc_hitStop>
{
    private const float FrozenScale = 0.005f;

    /// <summary>Passes as soon as time runs again, since next to none does in a stop.</summary>
    public static readonly Wait UntilOver = Wait.Seconds(0.01f);

    public bool hitStopOn = true;
    public float globalWaitTime;

    public bool waiting;

    private bool globalWait;

    /// <summary>Only a hit on the player stops time, and one asked for while another runs is dropped.</summary>
    public void hitStop(float duration, string source, bool fromHitPlayer)
    {
        if (fromHitPlayer && hitStopOn && !waiting && !globalWait)
            Run(Freeze(duration));
    }

    public void slowMotion(float duration, float intensity, float delay) => Run(Slow(duration, intensity, delay));

    /// <summary>Blocks hit stops for a while.</summary>
    public void waitGlobal()
    {
        globalWait = hitStopOn;
        RunAfter(Wait.Real(globalWaitTime), () => globalWait = false);
    }

    // The time scale outlives the scene, and must not stay where a sequence that was cut short has left it.
    protected override void OnInstanceDestroyed()
    {
        if (Time.Scale > 0)
            Time.Scale = 1;
    }

    private static void SetScale(float scale)
    {
        if (!Pause.Exists || !Pause.instance.gameIsPaused)
            Time.Scale = scale;
    }

    private IEnumerator<Wait> Freeze(float duration)
    {
        waiting = true;
        SetScale(FrozenScale);
        yield return Wait.Real(duration);
        SetScale(1);
        waiting = false;
    }

    private static IEnumerator<Wait> Slow(float duration, float intensity, float delay)
    {
        yield return Wait.Real(delay);
        SetScale(intensity);
        yield return Wait.Real(duration);
        SetScale(1);
    }
}
