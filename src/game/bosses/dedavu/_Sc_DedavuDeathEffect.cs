namespace Korvan.Game;

/// <summary>Dedavu's death: he shakes and bursts here and there, within one large effect.</summary>
public sealed class _Sc_DedavuDeathEffect : Component
{
    private const float RumbleSeconds = 3.8f;
    private const int Idle = 0;
    private const int Stopping = 1;

    public int hitFxNumber = 10;
    public float hitFxInterval = 0.5f;

    /// <summary>How far to either side of <see cref="spawnPoint"/> the bursts scatter.</summary>
    public float hitXPostion = 3;

    public float hitYPostion = 3;
    public Entity spawnPoint = null!;

    public void ManualStart()
    {
        var overall = Effects
            .Play(EffectTags.DedavuDeathOverAllFx, spawnPoint.Position)
            ?.Get<_Sc_DedavuDeathAnimState>();
        overall?.setState(Stopping);
        _Sc_screenShakeTween.instance.Shake(RumbleSeconds, 1);
        RunAfter(RumbleSeconds, static () => _Sc_screenShakeTween.instance.Shake(0.15f, 3.5f));
        Entity.ShakePosition(hitFxInterval * hitFxNumber, 0.5f);
        Run(Burst(overall));
    }

    private IEnumerator<Wait> Burst(_Sc_DedavuDeathAnimState? overall)
    {
        for (int currentHitFx = hitFxNumber; currentHitFx > 0; currentHitFx--)
        {
            yield return Wait.Seconds(hitFxInterval);
            Entity.PunchScale(new(0.35f), hitFxInterval, vibrato: 15, elasticity: 0);
            var offset = new Vector2(
                Rng.Visual.Range(-hitXPostion, hitXPostion),
                Rng.Visual.Range(-hitYPostion, hitYPostion)
            );
            Effects.Play(EffectTags.DedavuDeathHitFx, spawnPoint.Position + offset);
        }

        if (overall != null)
            overall.setState(Idle);
    }
}
