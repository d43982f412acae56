/*
 * Supplies the steps from which a subclass builds its attack: ShowSign, Fall, Strike, Fade and
 * PutAway. Fall and Fade start an animation and return a Wait that the caller must yield, or the
 * next step comes at once. Strike doesn't wait: it opens the damage window through SetStriking and
 * lets damageTiming close it.
 */
namespace Korvan.Game;

/// <summary>A weapon that marks the floor, falls on the mark, stays planted for a while and fades.</summary>
public abstract class FallingWeapon : VoredWeapon
{
    public const float FallSeconds = 0.333f;
    public const float SecondPhaseFallSeconds = 0.467f;
    public const float FadeSeconds = 0.333f;
    private const float StrikeSeconds = 0.15f;

    /// <summary>
    /// These follow the order of names in _Sc_dharuWeaponChuteAnimState: "chute", "idle", "fade".
    /// The sign's numbers below likewise stand for "start" and "death".
    /// </summary>
    private const int Falling = 0,
        Planted = 1,
        Fading = 2;
    private const int SignShown = 0,
        SignGone = 2;

    public bool phase2;

    protected _Sc_dharuWeaponChuteAnimState Driver => Require<_Sc_dharuWeaponChuteAnimState>();
    protected string Explosion => phase2 ? EffectTags.VoredExploCorrupted : EffectTags.VoredExplo;

    public override void cancelWeapon()
    {
        Silence();
        // A cancel can fall within a strike, so the window is closed here and not left to
        // damageTiming.
        SetStriking(false);
        // The returned Wait is dropped, so PutAway hides the weapon in the same call and the
        // vanish effect is what remains to be seen.
        Fade();
        PutAway();
    }

    protected static void Jolt(float seconds, float force) =>
        _Sc_screenShakeTween.instance.Shake(seconds, force, vibrato: 10, randomness: 10);

    /// <summary>The target if there is one, or else the player.</summary>
    internal static Entity OrPlayer(Entity? target) => target != null ? target : Sc_Cerveau.instance.Entity;

    /// <summary>Opens or closes the moment in which the weapon hurts.</summary>
    protected abstract void SetStriking(bool striking);

    protected void ShowSign(bool shown)
    {
        var signAnimState = Require<_Sc_dharuWeaponSignAnimState>();
        signAnimState.activation(shown);
        signAnimState.setState(shown ? SignShown : SignGone);
    }

    protected Wait Fall()
    {
        // Needs a skeleton already bound to the driver, as getSkeleton does.
        Driver.skeletonChild!.ShowSkeleton(true);
        Driver.setState(Falling);
        return Wait.Seconds(phase2 ? SecondPhaseFallSeconds : FallSeconds);
    }

    protected void Strike()
    {
        // The window lasts 0.15 seconds from the landing, however long the weapon then stays
        // planted.
        Run(damageTiming());
        ShowSign(false);
        Driver.setState(Planted);
        Jolt(0.1f, 1.5f);
    }

    protected Wait Fade()
    {
        Driver.setState(Fading);
        PlayVanish();
        return Wait.Seconds(FadeSeconds);
    }

    protected virtual void PlayVanish() => Effects.PlayAt(EffectTags.WeaponVanish, Entity);

    protected virtual void PutAway()
    {
        Driver.skeletonChild!.ShowSkeleton(false);
        Entity.Active = false;
    }

    private IEnumerator<Wait> damageTiming()
    {
        SetStriking(true);
        yield return Wait.Seconds(StrikeSeconds);
        SetStriking(false);
    }
}
