namespace Korvan.Game;

/// <summary>A spark that flies along its own right and turns towards a target.</summary>
public sealed class _Sc_HomeOntoObject : Component
{
    /// <summary>In degrees a second.</summary>
    public float rotatingSpeed;
    public float speed;
    public float activateDelay;
    public bool desactivateIfClose;

    /// <summary>How close to the target it ends.</summary>
    public float desactivationInterval;

    /// <summary>Never cleared, so a spark that is used again steers at once.</summary>
    private bool canRun;
    private Entity? target;

    public void activate(Entity target)
    {
        this.target = target;
        RunAfter(activateDelay, () => canRun = true);
    }

    protected override void OnFrame()
    {
        if (!canRun || target == null)
            return;
        if (target.ActiveInScene)
            Steer(Position - target.Position);
        float distanceToTarget = Entity.DistanceTo(target);
        if (desactivateIfClose && distanceToTarget <= desactivationInterval)
            End();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsPlayer())
            End();
    }

    private void Steer(Vector2 fromTarget)
    {
        var (rb, heading) = (Require<Body>(), Entity.Right);
        rb.AngularVelocity = MathF.Sign(fromTarget.X * heading.Y - fromTarget.Y * heading.X) * rotatingSpeed;
        rb.Velocity = heading * speed;
    }

    private void End()
    {
        Entity.Active = false;
        Get<_Sc_ParticleManager>()?.endLifeTimeNow();
    }
}
