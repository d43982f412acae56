namespace Korvan.Game;

/// <summary>Vizav's death, played on his skeleton: a quickening beat of jolts, and then he is gone.</summary>
public sealed class _Sc_vizavTestDeathFeedback : Component
{
    public const float SecondsToVanish = 1.85f;
    private static readonly float[] JoltTimes =
    [
        0,
        0.5f,
        0.75f,
        0.9f,
        1.125f,
        1.225f,
        1.325f,
        1.425f,
        1.525f,
        1.575f,
        1.625f,
        1.65f,
    ];

    public void startDeath()
    {
        Effects.PlayAt(EffectTags.VizavDeathFx, Entity);
        Entity.ShakeScale(15, 0.3f, vibrato: 75);
        foreach (float time in JoltTimes)
            RunAfter(time, hitScale);
        RunAfter(SecondsToVanish, desacSkel);
    }

    private void hitScale()
    {
        Entity.PunchScale(new(0.12f), 0.125f, vibrato: 15, elasticity: 0);
        _Sc_screenShakeTween.instance.Shake(0.1f, 0.75f);
    }

    private void desacSkel()
    {
        Require<Rig>().Renderer.Enabled = false;
        _Sc_screenShakeTween.instance.Shake(0.75f, 5, vibrato: 80, randomness: 125);
        Tweens.Kill(Entity);
    }
}
