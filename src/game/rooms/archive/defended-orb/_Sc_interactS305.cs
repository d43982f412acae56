namespace Korvan.Game;

/// <summary>The trial in which an orb is defended, for three items.</summary>
public sealed class _Sc_interactS305 : Trial
{
    private const int BarHidden = 0;
    private const int BarAppearing = 1;
    private const int BarShown = 2;
    private const int BaseBreaking = 1;
    private const int BaseBroken = 2;

    public _Sc_Health_S305 health = null!;
    public Animator healthHudAnim = null!;
    public _Sc_audioEvent? startSound;
    public _Sc_audioEvent? endRewardSound;
    public _Sc_audioEvent? endLoseSound;
    public _Sc_audioEvent? hitSound;

    private bool isDead;

    private Entity healthHud => healthHudAnim.Entity;

    public void hitFeedback()
    {
        PlayEffect(EffectTags.S305HitFx);
        hitSound.PlayAt(Position);
    }

    public override void reward()
    {
        if (isDead)
            return;
        _Sc_EnemiesUIManager.instance.addToList(healthHud, add: false);
        Run(spawnRewardCorou());
    }

    public void death() => Run(deathCorou());

    protected override IEnumerator<Wait> activationCorou()
    {
        Require<Collider>().Enabled = false;
        startSound.PlayAt(Position);
        healthHudAnim.SetInt("state", BarAppearing);
        Quake.Hum(0.2f, 0.35f);
        PlayEffect(EffectTags.S305StartFx);
        yield return Wait.Seconds(0.75f);
        triggerSalle?.startFight();
        yield return Wait.Seconds(0.5f);
        healthHudAnim.SetInt("state", BarShown);
    }

    private IEnumerator<Wait> spawnRewardCorou()
    {
        endRewardSound.PlayAt(Position);
        Quake.Rumble(1.5f, 0.75f);
        healthHudAnim.SetInt("state", BarHidden);
        PlayEffect(EffectTags.S305WinFx);
        yield return Wait.Seconds(1.6f);

        Run(ThrowingPrizes(Loot.Gear));
    }

    private IEnumerator<Wait> deathCorou()
    {
        endLoseSound.PlayAt(Position);
        isDead = true;
        triggerSalle?.S102ForcedEndFight();
        healthHudAnim.SetInt("state", BarHidden);
        PlayEffect(EffectTags.S305DeathFx);
        health.skeleton.ShakeScale(1.75f, strength: 0.35f, vibrato: 45, randomness: 50);
        yield return Wait.Seconds(1.5f);
        Quake.Rumble(0.25f, 8.5f);
        health.skeleton.Active = false;
        ldoAnimator.SetInt("state", BaseBreaking);
        yield return Wait.Seconds(1.5f);
        ldoAnimator.SetInt("state", BaseBroken);
    }
}
