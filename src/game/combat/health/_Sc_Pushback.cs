namespace Korvan.Game;

/// <summary>Sits on a hurt box and knocks its parent's body back for a moment.</summary>
public sealed class _Sc_Pushback : Component
{
    public bool canBePushback = true;

    /// <summary>The impulse of every push, whatever force the hitter names.</summary>
    public float pushIntensity = 15;

    /// <summary>Keep it at two physics steps or more, so that one always falls inside the push.</summary>
    public float pusbackTime = 0.0001f;
    public bool isPushedBack;
    public float pushbackIntensity;
    public Entity? bulletDirection;

    private Body? rb;
    private PathAgent? path;
    private Action? endPush;

    /// <summary>Pushes the way the hitter faces. A push in progress ignores further ones.</summary>
    public void Pushback(Entity bulletTransform, float bulletPushbackForce)
    {
        if (!canBePushback || isPushedBack || rb == null || !Entity.ActiveInScene)
            return;
        path.SetEnabled(false);
        (isPushedBack, bulletDirection, pushbackIntensity) = (true, bulletTransform, bulletPushbackForce);
        rb.AddImpulse(bulletTransform.Right * pushIntensity);
        RunAfter(pusbackTime, endPush ??= EndPush);
    }

    /// <summary>Lasers do not push.</summary>
    public void laserPushback(Entity hitPointTransform, float pushbackForce, Vector2 rayDir) { }

    protected override void OnCreated() => (rb, path) = (this.OnParent<Body>(), this.OnParent<PathAgent>());

    // The hurt box goes off at death, which would leave the next life pushed for good.
    protected override void OnDeactivated()
    {
        if (isPushedBack)
            StopBody();
    }

    private void StopBody()
    {
        rb!.Velocity = Vector2.Zero;
        isPushedBack = false;
    }

    private void EndPush()
    {
        StopBody();
        path.SetEnabled(this.OnParent<_Sc_CharaHealthOpti>() is not { currentHealth: <= 0 });
    }
}
