namespace Korvan.Game;

/// <summary>Sets off a thief's end effects where the enemy shot that it stole has been.</summary>
public sealed class _Sc_GourmandeEffects : Component
{
    public float delayEffectsTime;

    /// <summary>The remains that it leaves with the passive for them; the upper end is never drawn.</summary>
    public int minRemain = 1;
    public int maxRemain = 1;

    public void ManualStart(in ShotStats thief) => Run(delayEffects(thief));

    private IEnumerator<Wait> delayEffects(ShotStats thief)
    {
        yield return Wait.Seconds(delayEffectsTime);
        if (thief.explode)
            _Sc_explosion.Detonate(
                PoolTags.FriendlyExplosionPooler,
                Position,
                thief.Blast with
                {
                    canPushbackB = false,
                    pushbackForceB = 0,
                    canHitPlayerSource = false,
                    canHitEnmSource = true,
                },
                thief.BlastAfflictions
            );
        if (thief.molotovSent)
            Aftermath.FireZone(Position, thief.molotovDamageSent * thief.damage);
        if (Roll.From1To99.AtMost(thief.reversechancesSent))
            Aftermath.ReverseArea(Position, thief.reverseSizeSent, thief.damage);
        if (Passive.Has(Passive.E019))
            Aftermath.PsymRemains(Position, Rng.Rules.Range(minRemain, maxRemain), thrown: false);
    }
}
