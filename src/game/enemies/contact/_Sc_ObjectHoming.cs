namespace Korvan.Game;

/// <summary>Steers a hit box after its target while it winds up.</summary>
public sealed class _Sc_ObjectHoming : Component
{
    public float rotatingSpeed;
    public float speed;

    private bool canRun;
    private Entity? target;

    public void manualStart(Entity? targetSent) => (target, canRun) = (targetSent, true);

    public void manualStop()
    {
        canRun = false;
        Require<Body>().Velocity = Vector2.Zero;
    }

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        if (target == null)
            target = Sc_Cerveau.instance.Entity;
        var rb = Require<Body>();
        float side = Maths.Cross((Position - target.Position).Normalized(), Entity.Right);
        if (side == 0)
            rotatingSpeed = 0;
        rb.AngularVelocity = MathF.Sign(side) * rotatingSpeed;
        rb.Velocity = Entity.Right * speed;
    }
}
