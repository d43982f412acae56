namespace Korvan.Game;

/// <summary>The ring of a burst, whose circle grows along a curve and sweeps enemy shots away.</summary>
public sealed class _Sc_BurstLaunchEffect : Component
{
    public const float PassiveSize = 7.5f;

    /// <summary>The child with the circle.</summary>
    public static readonly ChildPath Circle = new(0);

    /// <summary>A child whose animator, if there is one, takes the place of the launch effects.</summary>
    private static readonly ChildPath Visual = new(1);

    public float lifeTime;
    public float speed = 1;
    public float maxTime = 1;

    /// <summary>The share of the radius over the curve's time.</summary>
    public Curve sizeCurve = null!;
    public float baseSize = 30;
    public _Sc_audioEvent? burstSound;

    private float originalSize;
    private float currentTime;
    private bool canScale;

    private CircleCollider Ring => Entity[Circle].Require<CircleCollider>();

    public void manualStart(bool fromPassive)
    {
        originalSize = fromPassive ? PassiveSize : baseSize;
        if (Entity.Find(Visual)?.Get<Animator>() is { } animator)
            animator.Play("startAnim");
        else if (!fromPassive)
            Launch();
        currentTime = 0;
        canScale = true;
        RunAfter(lifeTime, End);
    }

    protected override void OnFrame()
    {
        canScale &= currentTime < maxTime;
        if (!canScale)
            return;
        currentTime += speed * Time.Delta;
        Ring.Radius = originalSize * sizeCurve.Evaluate(currentTime);
    }

    private void Launch()
    {
        Effects.Play(EffectTags.BurstCtFx, Position);
        Effects.PlayAt(EffectTags.BurstImpact, Entity);
        burstSound.PlayAt(Position);
    }

    private void End()
    {
        Ring.Radius = 0;
        Entity.Active = false;
    }
}
