namespace Korvan.Engine;

/// <summary>
/// Moves its entity by a velocity, and owns the colliders on and below it. There is no gravity, friction or bounce,
/// and a collision never turns a body. Moving the entity or its parent by hand works too, and adds to the motion.
/// </summary>
/// <remarks>
/// Only a body with a solid collider enters the solver. Any other, such as a shot, simply drifts each frame.
/// </remarks>
public sealed class Body : Component
{
    /// <summary>An entity moved by hand further than this has been put somewhere, and is not owed its interpolation.</summary>
    private const float LongestNudge = 2;

    private PhysicsService? physics;
    private Vector2 force,
        drive;
    private Vector2 solved,
        shown,
        lastStride;

    /// <summary>A kinematic body follows its velocity alone: it pushes others, and nothing pushes or slows it.</summary>
    public bool IsKinematic { get; set; }

    public float Mass
    {
        get;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegativeOrZero(value);
            field = value;
        }
    } = 1;

    /// <summary>Under a steady force a body settles at the speed force / (mass x damping).</summary>
    public float Damping { get; set; }

    public float AngularDamping { get; set; }
    public Vector2 Velocity { get; set; }

    /// <summary>Degrees a second, counter-clockwise.</summary>
    public float AngularVelocity { get; set; }

    /// <summary>Where the solver has the body. Its entity is shown up to one step behind.</summary>
    public Vector2 SolvedPosition
    {
        get
        {
            Vector2 position = Entity.Position,
                nudge = position - shown;
            return IsSolid && nudge.LengthSquared() <= LongestNudge * LongestNudge ? solved + nudge : position;
        }
    }

    /// <summary>Whether the body is in the solver, which it joins within a frame of getting a solid collider.</summary>
    public bool IsSolid => SolidCount > 0;

    internal int SolidCount { get; set; }

    /// <summary>Its place in the service's list, or -1 while it is switched off.</summary>
    internal int Index { get; set; } = -1;

    /// <summary>Pushes for the length of the next step: the velocity gains force x step / mass.</summary>
    public void AddForce(Vector2 push) => force += push;

    /// <summary>The velocity gains impulse / mass at once.</summary>
    public void AddImpulse(Vector2 impulse)
    {
        if (!IsKinematic)
            Velocity += impulse / Mass;
    }

    /// <summary>Shifts the body during the next step, as far as solids let it, and leaves its velocity alone.</summary>
    public void Move(Vector2 offset) => drive += offset;

    /// <summary>Gives up what is left of the interpolation: the body is where its entity is.</summary>
    internal void Settle()
    {
        solved = shown = Entity.Position;
        lastStride = Vector2.Zero;
    }

    internal void Accelerate(float seconds)
    {
        if (!IsKinematic)
        {
            Velocity = (Velocity + force * (seconds / Mass)) / (1 + Damping * seconds);
            AngularVelocity /= 1 + AngularDamping * seconds;
        }
        force = Vector2.Zero;
        if (!IsSolid && drive != Vector2.Zero)
        {
            Entity.Position += drive;
            drive = Vector2.Zero;
        }
    }

    internal Vector2 WantedVelocity(float seconds) => Velocity + drive / seconds;

    internal void TakeSolution(Vector2 from, Vector2 to, Vector2 velocity)
    {
        if (drive == Vector2.Zero && !IsKinematic)
            Velocity = velocity;
        (solved, lastStride, drive) = (to, to - from, Vector2.Zero);
        Show(to);
    }

    /// <summary>Moves the entity on for a frame that lies a share of the way from the last step to the next.</summary>
    internal void Glide(float seconds, float share)
    {
        if (AngularVelocity != 0)
            Entity.Angle += AngularVelocity * seconds;
        if (!IsSolid)
        {
            if (Velocity != Vector2.Zero)
                Entity.Position += Velocity * seconds;
            return;
        }

        if (Vector2.DistanceSquared(Entity.Position, shown) > LongestNudge * LongestNudge)
            Settle();
        solved = SolvedPosition;
        Show(solved - lastStride * (1 - share));
    }

    protected override void OnEnabled()
    {
        (physics ??= Physics.Service).Add(this);
        Settle();
        RebindColliders(Entity);
    }

    protected override void OnDisabled()
    {
        Velocity = force = drive = Vector2.Zero;
        AngularVelocity = 0;
        physics?.Remove(this);
        if (Entity.ActiveInScene)
            RebindColliders(Entity);
    }

    private void Show(Vector2 position)
    {
        if (Entity.Position != position)
            Entity.Position = position;
        shown = Entity.Position;
    }

    private static void RebindColliders(Entity entity)
    {
        foreach (Component component in entity.Components)
            if (component is Collider { IsRunning: true } collider)
                collider.FindBody();
        foreach (Entity child in entity.Children)
            RebindColliders(child);
    }
}
