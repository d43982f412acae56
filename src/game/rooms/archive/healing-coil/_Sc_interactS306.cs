namespace Korvan.Game;

/// <summary>The trial against enemies that a coil keeps healing, for three items.</summary>
public sealed class _Sc_interactS306 : Trial
{
    private const int Starting = 1;
    private const int Running = 2;
    private const int Stopping = 3;
    private const int Stopped = 4;

    private static readonly string[] Prizes = [EffectTags.CTPickUp, EffectTags.PucePickUp, EffectTags.HealthPickUp];

    /// <summary>Holds the emitters that run during the fight.</summary>
    public Entity idleFxParent = null!;
    public _Sc_audioEvent? startSound1;
    public _Sc_audioEvent? startSound2;
    public _Sc_audioEvent? endSound;
    public _Sc_audioEvent? elecSound;

    public override void reward() => Run(spawnRewardCorou());

    public void eclairSound() => elecSound.PlayAt(Position);

    public void setFxParent(bool state)
    {
        foreach (var emitter in idleFxParent.GetAllInChildren<Emitter>())
        {
            if (state)
                emitter.Play();
            else
                emitter.Stop();
        }
    }

    protected override void OnStart() => setFxParent(false);

    protected override IEnumerator<Wait> activationCorou()
    {
        startSound1.PlayAt(Position);
        startSound2.PlayAt(Position);
        Quake.Hum(0.2f, 0.35f);
        ldoAnimator.SetInt("state", Starting);
        PlayEffect(EffectTags.S306StartFx);
        yield return Wait.Seconds(0.75f);
        triggerSalle?.startFight();
        setFxParent(true);
        yield return Wait.Seconds(0.25f);
        ldoAnimator.SetInt("state", Running);
    }

    private IEnumerator<Wait> spawnRewardCorou()
    {
        endSound.PlayAt(Position);
        Quake.Rumble(1.5f, 0.75f);
        PlayEffect(EffectTags.S306EndFx);
        setFxParent(false);
        ldoAnimator.SetInt("state", Stopping);
        yield return Wait.Seconds(1);
        ldoAnimator.SetInt("state", Stopped);
        yield return Wait.Seconds(0.25f);
        Run(ThrowingPrizes(Prizes));
    }
}
