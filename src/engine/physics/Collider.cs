namespace Korvan.Engine;

/// <summary>A shape that follows its entity's place, angle and scale: either a solid, or a trigger that reports overlaps.</summary>
public abstract class Collider : Component
{
    // The physics passes keep their notes on a collider in the collider, since they visit thousands in a step.
    internal Rect Reach;
    internal ColliderGrid.Filing Filing;
    internal Outline Outline;
    internal Contact? FirstContact;
    internal Contact? Mark;
    internal long SearchedInStep;
    internal Solid? Solid;

    private PhysicsService? physics;
    private Vector2 place,
        sweptFrom;
    private bool isStale,
        isListedAsChanged,
        hasSweepStart;

    /// <summary>A trigger stops nothing; it raises enter and exit with all that it overlaps.</summary>
    public bool IsTrigger
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The shape's centre in the entity's own space.</summary>
    public Vector2 Offset
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Layers with which it raises no triggers, though they meet its own: a way to thin out a crowd.</summary>
    public LayerMask Overlooks
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The body on this entity or on its nearest ancestor that has one.</summary>
    public Body? Body { get; private set; }

    /// <summary>The upright box around the shape, in world space.</summary>
    public Rect Bounds => CurrentOutline().Bounds;

    /// <summary>Counts up in the order in which colliders were first switched on.</summary>
    internal int Serial { get; private set; }

    /// <summary>The way the collider has come since the last step; zero after a teleport or a fresh activation.</summary>
    internal Vector2 Travel { get; private set; }

    public bool Contains(Vector2 point) => CurrentOutline().IsWithin(point, 0);

    /// <summary>Whether two shapes overlap right now, whatever their layers and whether or not they are switched on.</summary>
    public bool Overlaps(Collider other) => CurrentOutline().Overlaps(other.CurrentOutline());

    /// <summary>Notes that the shape, its pose or its layer has changed. The work is put off until something looks.</summary>
    internal void Invalidate()
    {
        if (!IsRunning)
            return;
        if (!IsTrigger && Solid == null)
            physics!.NoteNewSolid();
        if (!isStale)
            physics!.NoteStale(this);
        isStale = true;
    }

    /// <summary>Brings the outline and the reach up to date. True if this is its first change since the last step.</summary>
    internal bool Refresh(ColliderGrid grid, float longestTravel)
    {
        isStale = false;
        if (!IsRunning)
            return false;
        Retrace();
        Vector2 travel = hasSweepStart ? place - sweptFrom : Vector2.Zero;
        if (!(travel.LengthSquared() <= longestTravel * longestTravel))
        {
            travel = Vector2.Zero;
            ForgetTravel();
        }
        Travel = travel;
        Reach = Outline.Bounds.Dragged(-travel);
        grid.File(this, Entity.Layer);
        bool isFirstChange = !isListedAsChanged;
        isListedAsChanged = true;
        return isFirstChange;
    }

    internal void FinishStep()
    {
        (sweptFrom, Travel) = (place, Vector2.Zero);
        (hasSweepStart, isListedAsChanged) = (true, false);
    }

    /// <summary>Sweeping starts again from wherever the collider stands when this frame ends.</summary>
    internal void ForgetTravel()
    {
        if (!IsRunning)
            return;
        hasSweepStart = false;
        physics!.NotePlaced(this);
        Invalidate();
    }

    internal void StartSweepHere()
    {
        if (IsRunning && !hasSweepStart)
            (sweptFrom, hasSweepStart) = (Entity.Position, true);
    }

    internal void FindBody()
    {
        Body = Entity.GetInParents<Body>();
        Invalidate();
    }

    protected sealed override void OnEnabled()
    {
        if (physics == null)
        {
            physics = Physics.Service;
            Serial = physics.NextSerial();
        }
        FindBody();
        ForgetTravel();
    }

    protected sealed override void OnDisabled()
    {
        physics?.Withdraw(this);
    }

    protected sealed override void OnParentChanged() => FindBody();

    protected sealed override void OnMoved() => Invalidate();

    protected sealed override void OnLayerChanged() => Invalidate();

    /// <summary>Draws the shape about the origin of a space that already includes the offset.</summary>
    private protected abstract void Trace(ref Outline outline, in Matrix3x2 toWorld);

    private protected void Change<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value))
            return;
        setting = value;
        Invalidate();
    }

    private protected static float LargerScale(in Matrix3x2 m) =>
        MathF.Sqrt(float.MaxNative(m.M11 * m.M11 + m.M12 * m.M12, m.M21 * m.M21 + m.M22 * m.M22));

    private ref readonly Outline CurrentOutline()
    {
        if (!IsRunning || isStale)
            Retrace();
        return ref Outline;
    }

    private void Retrace()
    {
        Matrix3x2 toWorld = Entity.WorldMatrix;
        place = toWorld.Translation;
        toWorld.Translation = Vector2.Transform(Offset, toWorld);
        Trace(ref Outline, toWorld);

        // Scaled to nothing, or thrown to no real place, a shape touches nothing.
        if (LargerScale(toWorld) == 0 || !float.IsFinite(Outline.Bounds.Min.X + Outline.Bounds.Max.Y))
            Outline.Clear();
    }
}
