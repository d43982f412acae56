namespace Korvan.Engine;

public sealed partial class Entity
{
    private Vector2 localPosition;
    private float localAngle;
    private Vector2 localScale = Vector2.One;
    private Matrix3x2 worldMatrix;
    private float worldAngle;
    private Vector2 worldScale;

    // When an entity's pose is stale, so is that of everything below it.
    private bool poseIsStale = true;

    // No fewer than the children whose pose is fresh. Most children of a shot are never looked at, and need no visit.
    private int freshChildren;

    /// <summary>Changes whenever the world pose has changed since it was last read.</summary>
    public int PoseVersion { get; private set; }

    public Vector2 LocalPosition
    {
        get => localPosition;
        set
        {
            ExpectAlive(name);
            if (localPosition == value)
                return;
            localPosition = value;
            InvalidatePose();
        }
    }

    /// <summary>Degrees counter-clockwise, read back in [0, 360).</summary>
    public float LocalAngle
    {
        get => localAngle;
        set
        {
            value = Maths.WrapAngle(value);
            if (localAngle == value)
                return;
            localAngle = value;
            InvalidatePose();
        }
    }

    /// <summary>A negative component mirrors; zero is allowed.</summary>
    public Vector2 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            localScale = value;
            InvalidatePose();
        }
    }

    public Vector2 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = Parent?.ToLocal(value) ?? value;
    }

    /// <summary>The sum of the angles down from the root, in [0, 360). Mirroring does not change it.</summary>
    public float Angle
    {
        get
        {
            RefreshPose();
            return worldAngle;
        }
        set => LocalAngle = value - (Parent?.Angle ?? 0);
    }

    /// <summary>The product of the scales down from the root.</summary>
    public Vector2 Scale
    {
        get
        {
            RefreshPose();
            return worldScale;
        }
        set
        {
            var inherited = Parent?.Scale ?? Vector2.One;
            LocalScale = new(
                inherited.X == 0 ? localScale.X : value.X / inherited.X,
                inherited.Y == 0 ? localScale.Y : value.Y / inherited.Y
            );
        }
    }

    public ref readonly Matrix3x2 WorldMatrix
    {
        get
        {
            RefreshPose();
            return ref worldMatrix;
        }
    }

    /// <summary>The way this entity faces: its own +x axis in the world, whatever its scale.</summary>
    public Vector2 Right
    {
        get => Maths.Direction(Angle);
        set => Angle = value.Angle();
    }

    public Vector2 Up => Right.Perpendicular();

    public void Place(Vector2 position, float angle) => (Position, Angle) = (position, angle);

    /// <summary>Takes the world position and angle of another entity.</summary>
    public void PlaceAt(Entity other) => Place(other.Position, other.Angle);

    /// <summary>Moves along this entity's own axes: turned by its angle, but not scaled.</summary>
    public void MoveLocally(Vector2 offset) => Position += offset.Rotated(Angle);

    /// <summary>Orbits a point, turning by the same angle.</summary>
    public void RotateAround(Vector2 centre, float degrees) =>
        Place(centre + (Position - centre).Rotated(degrees), Angle + degrees);

    public float DistanceTo(Entity other) => Vector2.Distance(Position, other.Position);

    public Vector2 ToWorld(Vector2 localPoint) => Vector2.Transform(localPoint, WorldMatrix);

    /// <summary>A world point in this entity's space. At a scale of zero, the scale is left out.</summary>
    public Vector2 ToLocal(Vector2 worldPoint)
    {
        ref readonly var m = ref WorldMatrix;
        var offset = worldPoint - m.Translation;
        var determinant = m.GetDeterminant();
        if (determinant == 0)
            return offset.Rotated(-worldAngle);
        return new Vector2(offset.X * m.M22 - offset.Y * m.M21, offset.Y * m.M11 - offset.X * m.M12) / determinant;
    }

    private void InvalidatePose()
    {
        if (poseIsStale)
            return;
        poseIsStale = true;
        PoseVersion++;
        var fresh = freshChildren;
        freshChildren = 0;
        foreach (var child in Children)
        {
            if (fresh == 0)
                break;
            fresh -= child.poseIsStale ? 0 : 1;
            child.InvalidatePose();
        }
        Notify(Hook.Moved);
    }

    private void RefreshPose()
    {
        if (!poseIsStale)
            return;
        poseIsStale = false;
        var axis = Maths.Direction(localAngle);
        var (x, y) = (axis * localScale.X, axis.Perpendicular() * localScale.Y);
        worldMatrix = new(x.X, x.Y, y.X, y.Y, localPosition.X, localPosition.Y);
        (worldAngle, worldScale) = (localAngle, localScale);
        if (Parent is null)
            return;
        worldMatrix *= Parent.WorldMatrix;
        Parent.freshChildren = Math.Min(Parent.freshChildren + 1, Parent.ChildCount);
        worldAngle = Maths.WrapAngle(localAngle + Parent.worldAngle);
        worldScale *= Parent.worldScale;
    }
}
