/*
 * Runs a bomb from startTimer, whose Burn coroutine plays the drop, waits, explodes and switches
 * the object off. Meanwhile OnFrame reads the body's velocity to raise dust behind the movement,
 * and shoves reach the body through manualStart. Call setStats before startTimer, so that the fuse
 * burns with this bomb's values.
 */
namespace Korvan.Game;

/// <summary>A bomb with a lit fuse, which the player's shots and dashes shove about.</summary>
public sealed class _Sc_Bomb : Explosive
{
    private const float RestingSpeed = 0.1f;

    public Emitter upDust = null!;
    public Emitter rightDust = null!;
    public Emitter leftDust = null!;
    public Emitter downDust = null!;

    private float damage;
    private float forceBonus;
    private float lifeTime;
    private Body rb = null!;

    public void setStats(float damageSent, float forceSent, float lifeTimeSent) =>
        (damage, forceBonus, lifeTime) = (damageSent, forceSent, lifeTimeSent);

    public void startTimer()
    {
        // Ends a fuse left from an earlier use, which would otherwise run beside the new one.
        StopAll();
        Run(Burn());
    }

    /// <summary>Shoves the bomb; a dash twice as hard as a shot.</summary>
    public void manualStart(Vector2 hitDirection, Vector2 shotDirection, bool fromDash) =>
        rb.AddForce((shotDirection.Normalized() + hitDirection.Normalized()) * forceBonus * (fromDash ? 2 : 1));

    protected override void OnCreated() => rb = Require<Body>();

    protected override void OnFrame()
    {
        var velocity = rb.Velocity;
        RaiseDust(velocity.X, leftDust, rightDust);
        RaiseDust(velocity.Y, downDust, upDust);
        // One moving axis is enough to skip the stop below, so the dust of a slow axis is cut only
        // when both axes are at rest.
        if (Math.Abs(velocity.X) >= RestingSpeed || Math.Abs(velocity.Y) >= RestingSpeed)
            return;
        foreach (var dust in (ReadOnlySpan<Emitter>)[upDust, rightDust, leftDust, downDust])
            Switch(dust, false);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (
            other.Entity is { Layer: Layers.Player, Tag: Tags.PlayerContact }
            && other.Entity.GetInParents<Sc_Dash>() is { dashing: true } dash
        )
            manualStart(dash.dashDirection, Vector2.Zero, fromDash: true);
    }

    private static void RaiseDust(float speed, Emitter behindIfPositive, Emitter behindIfNegative)
    {
        if (Math.Abs(speed) <= RestingSpeed)
            return;
        // Dust trails the bomb: moving right, with X above zero, plays leftDust and stops
        // rightDust.
        Switch(behindIfPositive, speed > 0);
        Switch(behindIfNegative, speed < 0);
    }

    private static void Switch(Emitter dust, bool on)
    {
        // Called each frame, so the IsPlaying checks keep a running emitter from being started
        // again.
        if (on && !dust.IsPlaying)
            dust.Play();
        else if (!on && dust.IsPlaying)
            dust.Stop();
    }

    private IEnumerator<Wait> Burn()
    {
        var visual = Entity[1].Require<_Sc_BombAnimState>();
        visual.setState(0);
        yield return Wait.Seconds(0.15f);
        Effects.Play(EffectTags.BombSpawn, Position);
        _Sc_screenShakeTween.instance.Shake(0.1f, 0.5f);
        yield return Wait.Seconds(0.1335f);
        visual.setState(1);
        // The waits before this add up to 0.2835 seconds, so a lifeTime of 3 explodes at about
        // 2.72 seconds. lifeTime has to exceed 0.567 for this wait to be positive.
        yield return Wait.Seconds(lifeTime - 0.567f);
        Explode(Entity, Blast(damage), default);
        yield return Wait.Seconds(0.1f);
        Entity.Active = false;
    }
}
