namespace Korvan.Game;

/// <summary>A bomb left by a kill, which fires its two allied guns a moment after it is placed.</summary>
public sealed class _Sc_macabreBomb : Component
{
    private const float FuseSeconds = 0.1f;
    private const float PoisonSwellSeconds = 1.2f;
    private const float LingerSeconds = 5;

    public bool isStalactite;

    /// <summary>The poison bomb: a longer fuse, a shake, and no flash of its own.</summary>
    public bool isA042;

    public void manualStart()
    {
        Entity.Active = true;
        if (!isA042)
            Effects.PlayAt(EffectTags.MacabreBomb, Entity);
        Run(Detonate());
    }

    public void disable() => Entity.Active = false;

    private IEnumerator<Wait> Detonate()
    {
        if (isA042)
            yield return Wait.Seconds(PoisonSwellSeconds);
        yield return Wait.Seconds(FuseSeconds);
        Entity[0].Require<_Sc_LdoAllyShoot>().launchSwitchAtk(isStalactite);
        Entity[1].Require<_Sc_LdoAllyShoot>().launchSwitchAtk(isStalactite);
        if (isA042)
            _Sc_screenShakeTween.instance.Shake(0.35f, 2.5f, vibrato: 10, randomness: 50);
        yield return Wait.Seconds(LingerSeconds);
        disable();
    }
}
