namespace Korvan.Game;

/// <summary>The effects and shakes of a mini-boss's arrival and death.</summary>
public sealed class _Sc_miniBossDeathFeedBack : Component
{
    /// <summary>Seconds from the start of the arrival to the punch with which the mini-boss appears.</summary>
    public const float SecondsToAppear = 2.75f;
    public const float ArrivalSeconds = 3;
    public const float DeathSeconds = 2.65f;

    public Entity skel = null!;
    public Entity spawnPoint = null!;
    public bool spawnFx = true;
    public float punchStrenghtSpawn = 0.22f;

    /// <summary>Raised as the arrival starts, with the seconds until the mini-boss appears.</summary>
    public event Action<float>? Arriving;

    public void manualStart(bool death)
    {
        Run(death ? Die() : Arrive());
        if (!spawnFx)
            return;
        if (death)
        {
            Effects.Play(EffectTags.MiniBossDeathFx, spawnPoint.Position);
            Effects.Play(EffectTags.MiniBossDeathHitFx, spawnPoint.Position);
            return;
        }
        Arriving?.Invoke(SecondsToAppear);
        GrowOrb();
        Effects.Play(EffectTags.MiniBossSpawnFx, spawnPoint.Position);
    }

    private static void Shake(float seconds, float force) =>
        _Sc_screenShakeTween.instance.Shake(seconds, force, randomness: 50);

    private void GrowOrb()
    {
        if (Effects.Place(EffectTags.MiniBossSpawnOrbFx, spawnPoint.Position) is not { } orb)
            return;
        orb.Get<_Sc_feedBackLifeTime>()?.Activation();
        orb.Get<_Sc_GrowParticles>()?.ManualStart();
        orb.ShakeScale(ArrivalSeconds, 0.45f, vibrato: 5, randomness: 20);
    }

    private IEnumerator<Wait> Arrive()
    {
        Shake(2.91f, 0.7f);
        yield return Wait.Seconds(SecondsToAppear);
        skel.PunchScale(new(punchStrenghtSpawn), 0.15f);
        Shake(0.25f, 3);
        yield return Wait.Seconds(ArrivalSeconds - SecondsToAppear);
        Tweens.Kill(skel);
    }

    private IEnumerator<Wait> Die()
    {
        skel.ShakeScale(3.5f, 0.75f, vibrato: 75);
        Shake(2.5f, 0.75f);
        yield return Wait.Seconds(2.5f);
        Shake(0.15f, 3);
        yield return Wait.Seconds(0.05f);
        skel.Active = false;
        skel.ShowSkeleton(false);
        yield return Wait.Seconds(0.1f);
        Tweens.Kill(skel);
    }
}
