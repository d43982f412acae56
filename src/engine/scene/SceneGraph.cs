namespace Korvan.Engine;

/// <summary>The books of one world's scene: its roots, its search registries and what awaits destruction.</summary>
internal sealed class SceneGraph
{
    private readonly Queue<SceneObject> doomed = [];

    public List<Entity> Roots { get; } = [];

    public Registry<string, Entity> ByName { get; } = new(unfiled: "");

    public Registry<string, Entity> ByTag { get; } = new(unfiled: Entity.Untagged);

    public Registry<Type, Component> ByType { get; } = new();

    /// <summary>Entities whose activity has changed and whose hooks are being raised.</summary>
    public List<Entity> Changed { get; } = [];

    public int EntityCount { get; private set; }

    public void Register(Entity entity)
    {
        EntityCount++;
        ByName.Add(entity.Name, entity);
        ByTag.Add(entity.Tag, entity);
        foreach (var component in entity.Components)
            Register(component);
    }

    public void Register(Component component)
    {
        for (var type = component.GetType(); type != typeof(Component); type = type.BaseType!)
            ByType.Add(type, component);
    }

    public void Unregister(Entity entity)
    {
        EntityCount--;
        ByName.NoteDestroyed(entity.Name);
        ByTag.NoteDestroyed(entity.Tag);
        foreach (var component in entity.Components)
            Unregister(component);
    }

    public void Unregister(Component component)
    {
        for (var type = component.GetType(); type != typeof(Component); type = type.BaseType!)
            ByType.NoteDestroyed(type);
    }

    public void Doom(SceneObject target) => doomed.Enqueue(target);

    public void DestroyDoomed()
    {
        while (doomed.TryDequeue(out var target))
            target.DestroyNow();
        ByName.Sweep();
        ByTag.Sweep();
        ByType.Sweep();
    }

    /// <summary>Destroys the scene at once, with whatever its last hooks make.</summary>
    public void Clear(bool keepSurvivors)
    {
        while (Roots.FindAll(root => !(keepSurvivors && root.SurvivesLoads)) is { Count: > 0 } leaving)
        {
            // Everything stops before anything goes, so that no disabled hook meets a destroyed neighbour.
            foreach (var root in leaving)
            {
                root.Destroy();
                root.Active = false;
            }
            DestroyDoomed();
        }
    }
}
