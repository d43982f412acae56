using System.Runtime.InteropServices;

namespace Korvan.Engine;

/// <summary>
/// An object of the scene: a pose, ordered children and ordered components. A new entity stands outside the scene,
/// with no hook run, until <see cref="Scene.Add"/> or a parent in the scene takes it in.
/// </summary>
public sealed partial class Entity(string name = "") : SceneObject
{
    public const string Untagged = "Untagged";

    private List<Entity>? children;
    private string name = name;
    private string tag = Untagged;
    private int layer;

    public string Name
    {
        get => name;
        set => Rekey(ref name, value, InScene ? World.Current.Graph.ByName : null);
    }

    public string Tag
    {
        get => tag;
        set => Rekey(ref tag, value, InScene ? World.Current.Graph.ByTag : null);
    }

    /// <summary>The layer, 0 to 31, that the collision matrix, query masks and cameras go by.</summary>
    public int Layer
    {
        get => layer;
        set
        {
            if (layer == value)
                return;
            layer = value;
            Notify(Hook.LayerChanged);
        }
    }

    public Entity? Parent { get; private set; }

    /// <summary>The topmost ancestor, or this entity when it has no parent.</summary>
    public Entity Root => Parent?.Root ?? this;

    public int ChildCount => children?.Count ?? 0;

    /// <summary>The children, in order. Copy them first if the loop re-parents any.</summary>
    public ReadOnlySpan<Entity> Children => CollectionsMarshal.AsSpan(children);

    /// <summary>The place among the parent's children; 0 for a root.</summary>
    public int SiblingIndex
    {
        get => Parent?.children!.IndexOf(this) ?? 0;
        set
        {
            if (Parent?.children is not { } siblings)
                return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Parent.Notify(Hook.ChildrenChanged);
        }
    }

    /// <summary>The names from the root down to this entity, for messages.</summary>
    public string Path => Parent is null ? name : $"{Parent.Path}/{name}";

    /// <summary>A child by its index; <c>^1</c> is the last.</summary>
    public Entity this[Index index] => this[index.GetOffset(ChildCount)];

    public Entity this[int index] =>
        (uint)index < ChildCount
            ? children![index]
            : throw new InvalidOperationException($"{Path} has no child {index}");

    public Entity this[ChildPath path] =>
        Find(path) ?? throw new InvalidOperationException($"{Path} has no child {path}");

    /// <summary>The descendant at a path, or null when the tree does not reach that far.</summary>
    public Entity? Find(ChildPath path)
    {
        var entity = this;
        foreach (var index in path.Indices)
        {
            if ((uint)index >= entity.ChildCount)
                return null;
            entity = entity.children![index];
        }
        return entity;
    }

    /// <summary>The first direct child of that name, active or not.</summary>
    public Entity? FindChild(string childName)
    {
        foreach (var child in Children)
            if (child.name == childName)
                return child;
        return null;
    }

    /// <summary>Whether this is <paramref name="ancestor"/> or lies below it.</summary>
    public bool IsWithin(Entity ancestor) => ReferenceEquals(this, ancestor) || (Parent?.IsWithin(ancestor) ?? false);

    /// <summary>Appends an empty child.</summary>
    public Entity AddChild(string childName = "", Vector2 localPosition = default) =>
        AddChild(new Entity(childName) { LocalPosition = localPosition });

    /// <summary>Appends a child, keeping its local pose.</summary>
    public Entity AddChild(Entity child)
    {
        child.SetParent(this, keepWorldPose: false);
        return child;
    }

    /// <summary>For templates: the descendant at a path, made if need be, with empty children filling any gap.</summary>
    public Entity Ensure(ChildPath path, string? childName = null)
    {
        var entity = this;
        foreach (var index in path.Indices)
        {
            while (entity.ChildCount <= index)
                entity.AddChild();
            entity = entity[index];
        }
        if (childName != null)
            entity.Name = childName;
        return entity;
    }

    /// <summary>Moves this entity to the end of another's children, or to the top of the scene with null.</summary>
    public void SetParent(Entity? parent, bool keepWorldPose = true)
    {
        if (parent == null)
            parent = null;
        if (IsDestroyed || ReferenceEquals(parent, Parent))
            return;
        if (parent is not null && (parent.IsWithin(this) || (InScene && !parent.InScene)))
            throw new InvalidOperationException($"{Path} cannot become a child of {parent.Path}");

        var (position, angle, scale) = keepWorldPose ? (Position, Angle, Scale) : default;
        Relink(parent);
        if (keepWorldPose)
            (Position, Angle, Scale) = (position, angle, scale);

        if (InScene)
            NotifyTree(Hook.ParentChanged);
        else if (parent is { InScene: true })
            EnterScene();
        RefreshActivity();
    }

    public override string ToString() => Path;

    private void Relink(Entity? parent)
    {
        Unlink();
        Parent = parent;
        InvalidatePose();
        if (parent is not null)
        {
            (parent.children ??= []).Add(this);
            parent.Notify(Hook.ChildrenChanged);
        }
        else if (InScene)
        {
            World.Current.Graph.Roots.Add(this);
        }
    }

    private void Unlink()
    {
        if (Parent is not null)
        {
            Parent.children!.Remove(this);
            Parent.Notify(Hook.ChildrenChanged);
        }
        else if (InScene)
        {
            World.Current.Graph.Roots.Remove(this);
        }
    }

    private void Rekey(ref string key, string value, Registry<string, Entity>? registry)
    {
        if (key == value)
            return;
        registry?.Remove(key, this);
        key = value;
        registry?.Add(key, this);
    }
}
