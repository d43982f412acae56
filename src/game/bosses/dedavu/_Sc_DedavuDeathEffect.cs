namespace Korvan.Game;

/// <summary>Dedavu's death: he shakes and bursts here and there, within one large effect.</summary>
public sealed class _Sc_DedavuDeathEffect : DeathBursts
{
    private const float RumbleSeconds = 3.8f;
    private const int Idle = 0;
    private const int Stopping = 1;

    public float hitFxInterval = 0.5f;

    public void ManualStart()
    {
        var overall = Effects
            .Play(EffectTags.DedavuDeathOverAllFx, spawnPoint.Position)
            ?.Get<_Sc_DedavuDeathAnimState>();
        overall?.setState(Stopping);
        _Sc_screenShakeTween.instance.Shake(RumbleSeconds, 1);
        RunAfter(RumbleSeconds, static () => _Sc_screenShakeTween.instance.Shake(0.15f, 3.5f));
        Entity.ShakePosition(hitFxInterval * hitFxNumber, 0.5f);
        Run(Bursts(overall));
    }

    private IEnumerator<Wait> Bursts(_Sc_DedavuDeathAnimState? overall)
    {
        for (currentHitFx = hitFxNumber; currentHitFx > 0; currentHitFx--)
        {
            yield return Wait.Seconds(hitFxInterval);
            Burst(EffectTags.DedavuDeathHitFx, hitFxInterval);
        }

        if (overall != null)
            overall.setState(Idle);
    }
}
