namespace Korvan.Engine;

/// <summary>
/// The rectangle of an interface object, tied to its parent's by anchors. The object's position is the pivot:
/// moving the object changes <see cref="Offset"/>, and the other way round.
/// </summary>
public sealed class UiRect : Component
{
    private Vector2 offset;
    private Entity? knownParent;
    private UiRect? parentRect;

    // Where the object was last put, and under which parent; a difference means that someone else moved it.
    private Vector2? placedAt;
    private Entity? placedUnder;

    /// <summary>The point of the parent's rectangle that the lower left corner follows.</summary>
    public Vector2 AnchorMin { get; set; } = Anchor.Centre;

    /// <summary>The point of the parent's rectangle that the upper right corner follows.</summary>
    public Vector2 AnchorMax { get; set; } = Anchor.Centre;

    public Vector2 Pivot { get; set; } = Anchor.Centre;

    /// <summary>The size beyond the span of the anchors: the whole size where they coincide.</summary>
    public Vector2 ExtraSize { get; set; }

    /// <summary>Keeps the object out of its parent's layout group.</summary>
    public bool IgnoresLayout { get; set; }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 Offset
    {
        get
        {
            TakeInMove();
            return offset;
        }
        set
        {
            offset = value;
            placedAt = null;
            if (Entity is not null)
                Put();
        }
    }

    public Vector2 Size
    {
        get => Span + ExtraSize;
        set => ExtraSize = value - Span;
    }

    public float Width
    {
        get => Size.X;
        set => ExtraSize = ExtraSize with { X = value - Span.X };
    }

    public float Height
    {
        get => Size.Y;
        set => ExtraSize = ExtraSize with { Y = value - Span.Y };
    }

    /// <summary>The rectangle in the object's own space.</summary>
    public Rect Area
    {
        get
        {
            var size = Size;
            return new Rect(-Pivot * size, (Vector2.One - Pivot) * size);
        }
    }

    /// <summary>The upright box around the rectangle in the world, which on a screen canvas is in pixels.</summary>
    public Rect Bounds => Area.Transformed(Entity.WorldMatrix);

    private Vector2 Span =>
        AnchorMin == AnchorMax || Parent is not { } parent ? Vector2.Zero : (AnchorMax - AnchorMin) * parent.Size;

    private Vector2 AnchorPoint =>
        Parent is { } parent
            ? (AnchorMin + (AnchorMax - AnchorMin) * Pivot - parent.Pivot) * parent.Size
            : Vector2.Zero;

    private UiRect? Parent
    {
        get
        {
            var parent = Entity?.Parent;
            if (parentRect is null || !ReferenceEquals(parent, knownParent))
                parentRect = (knownParent = parent)?.Get<UiRect>();
            return parentRect;
        }
    }

    /// <summary>Whether a world point lies inside.</summary>
    public bool Contains(Vector2 point) =>
        Matrix3x2.Invert(Entity.WorldMatrix, out var inverse) && Area.Contains(Vector2.Transform(point, inverse));

    /// <summary>Moves the object to where its anchors now want it.</summary>
    internal void Follow()
    {
        TakeInMove();
        Put();
    }

    /// <summary>Moves the pivot to a point of the parent's space.</summary>
    internal void MoveTo(Vector2 localPosition) => Offset = localPosition - AnchorPoint;

    private void Put()
    {
        var position = AnchorPoint + offset;
        if (Entity.LocalPosition != position)
            Entity.LocalPosition = position;
        placedAt = position;
        placedUnder = Entity.Parent;
    }

    private void TakeInMove()
    {
        if (Entity is null)
            return;

        var position = Entity.LocalPosition;
        var expected = placedAt ?? Vector2.Zero;
        if (position == expected)
            return;

        var isNudge = placedAt is null || (Parent is not null && ReferenceEquals(placedUnder, Entity.Parent));
        offset = isNudge ? offset + position - expected : position - AnchorPoint;
        placedAt = position;
        placedUnder = Entity.Parent;
    }
}
