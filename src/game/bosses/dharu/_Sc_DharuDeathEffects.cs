namespace Korvan.Game;

/// <summary>Vored's death: a long tremor under a string of blasts, and one last jolt.</summary>
public sealed class _Sc_DharuDeathEffects : Component
{
    /// <summary>When the last jolt comes: just after the tremor, which shuts out other shakes.</summary>
    public const float JoltSeconds = 5.75f;
    private const float TremorSeconds = 5.74f;
    private const float Punch = 0.35f;

    public int hitFxNumber = 10;
    public float hitFxIntervalMin = 0.2f;
    public float hitFxIntervalMax = 0.5f;

    /// <summary>How far to either side of <see cref="spawnPoint"/> a blast may be.</summary>
    public float hitXPostion = 3;
    public float hitYPostion = 3;
    public float delayHitFx = 1;
    public int currentHitFx;

    /// <summary>Set it to try the sequence out.</summary>
    public bool canRun;
    public Entity spawnPoint = null!;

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
            var offset = new Vector2(
                Rng.Visual.Range(-hitXPostion, hitXPostion),
                Rng.Visual.Range(-hitYPostion, hitYPostion)
            );
            Effects.Play(EffectTags.DharuDeathHitFx, spawnPoint.Position + offset);
            Entity.PunchScale(new(Punch), hitFxIntervalMin, vibrato: 15, elasticity: 0);
        }
    }
}
