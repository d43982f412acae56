namespace Korvan.Engine;

/// <summary>A recipe for an entity tree. Each copy is made by running the function anew on a root of this name.</summary>
public sealed class Template(string name, Action<Entity> build)
{
    public string Name => name;

    /// <summary>A variant: the same tree, then changed further.</summary>
    public Template With(Action<Entity> change) => With(name, change);

    public Template With(string variantName, Action<Entity> change) => new(variantName, build + change);

    /// <summary>A copy outside the scene, with no hook run yet: for use inside other templates.</summary>
    public Entity Build()
    {
        var root = new Entity(name);
        build(root);
        return root;
    }

    /// <summary>A copy at its authored local pose, under a parent or at the top of the scene.</summary>
    public Entity Spawn(Entity? parent = null) => parent == null ? Scene.Add(Build()) : parent.AddChild(Build());

    /// <summary>A copy at a world pose, which it has by the time its hooks run.</summary>
    public Entity Spawn(Vector2 position, float angle = 0, Entity? parent = null)
    {
        var root = Build();
        if (parent == null)
        {
            root.Place(position, angle);
            return Scene.Add(root);
        }
        root.Place(parent.ToLocal(position), angle - parent.Angle);
        return parent.AddChild(root);
    }
}
