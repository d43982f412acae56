namespace Korvan.Game;

/// <summary>Vored's death: a long tremor under a string of blasts, and one last jolt.</summary>
public sealed class _Sc_DharuDeathEffects : DeathBursts
{
    /// <summary>When the last jolt comes: just after the tremor, which shuts out other shakes.</summary>
    public const float JoltSeconds = 5.75f;
    private const float TremorSeconds = 5.74f;

    public float hitFxIntervalMin = 0.2f;
    public float hitFxIntervalMax = 0.5f;

    public float delayHitFx = 1;

    /// <summary>Set it to try the sequence out.</summary>
    public bool canRun;

    public void ManualStart()
    {
        Effects.Play(EffectTags.DharuDeathOverAllFx, spawnPoint.Position);
        _Sc_screenShakeTween.instance.Shake(TremorSeconds, 0.75f, unstopableSent: true);
        currentHitFx = hitFxNumber;
        Run(Blasts());
        RunAfter(JoltSeconds, static () => _Sc_screenShakeTween.instance.Shake(0.15f, 10));
    }

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        canRun = false;
        ManualStart();
    }

    private IEnumerator<Wait> Blasts()
    {
        yield return Wait.Seconds(delayHitFx);
        for (; currentHitFx > 0; currentHitFx--)
        {
            yield return Wait.Seconds(Rng.Visual.Range(hitFxIntervalMin, hitFxIntervalMax));
            Burst(EffectTags.DharuDeathHitFx, hitFxIntervalMin);
        }
    }
}
