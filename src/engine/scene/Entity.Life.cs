namespace Korvan.Engine;

public sealed partial class Entity
{
    private bool active = true;

    /// <summary>This entity's own flag. Switching it off ends the sequences of everything in its tree.</summary>
    public bool Active
    {
        get => active;
        set
        {
            ExpectAlive(name);
            if (active == value || IsDestroyed)
                return;
            active = value;
            Parent?.Notify(Hook.ChildrenChanged);
            RefreshActivity();
        }
    }

    /// <summary>Whether this entity is in the scene, with its own flag and those of all its ancestors set.</summary>
    public bool ActiveInScene { get; private set; }

    /// <summary>False while a template is still building it.</summary>
    public bool InScene { get; private set; }

    /// <summary>A root with this flag outlives scene loads, with its children.</summary>
    public bool SurvivesLoads { get; set; }

    /// <summary>Puts trees at the top of the scene. Every one of them is in place before the first hook runs.</summary>
    internal static void AddRoots(params ReadOnlySpan<Entity> roots)
    {
        var graph = World.Current.Graph;
        var first = graph.Changed.Count;
        foreach (var root in roots)
        {
            root.SetParent(null);
            graph.Roots.Add(root);
            root.EnterScene();
            root.SpreadActivity(graph.Changed);
        }
        RaiseActivityHooks(graph.Changed, first);
    }

    internal override void DestroyNow()
    {
        if (IsDestroyed)
            return;
        IsDoomed = true;
        Active = false;
        RaiseDestroyed();
        Unlink();
        Forget();
    }

    // Hooks activate other entities in turn, so the list is a stack on which each change works above the last.
    private static void RaiseActivityHooks(List<Entity> changed, int first)
    {
        var end = changed.Count;
        for (var i = first; i < end; i++)
            if (changed[i].ActiveInScene)
                foreach (var component in changed[i].components)
                    component.Create();
        for (var i = first; i < end; i++)
            foreach (var component in changed[i].components)
                component.RefreshRunning();
        for (var i = first; i < end; i++)
            if (!changed[i].ActiveInScene)
                changed[i].Notify(Hook.Deactivated);
        changed.RemoveRange(first, end - first);
    }

    private void EnterScene()
    {
        InScene = true;
        World.Current.Graph.Register(this);
        foreach (var child in Children)
            child.EnterScene();
    }

    private void RefreshActivity()
    {
        if (!InScene)
            return;
        var changed = World.Current.Graph.Changed;
        var first = changed.Count;
        SpreadActivity(changed);
        RaiseActivityHooks(changed, first);
    }

    private void SpreadActivity(List<Entity> changed)
    {
        var activeInScene = active && (Parent?.ActiveInScene ?? true);
        if (ActiveInScene == activeInScene)
            return;
        ActiveInScene = activeInScene;
        if (components.Length > 0)
            changed.Add(this);
        if (!activeInScene)
            foreach (var component in components)
                component.StopAll();
        foreach (var child in Children)
            child.SpreadActivity(changed);
    }

    private void RaiseDestroyed()
    {
        Notify(Hook.Destroyed);
        foreach (var child in Children.ToArray())
            child.RaiseDestroyed();
    }

    private void Forget()
    {
        IsDoomed = IsDestroyed = true;
        if (InScene)
            World.Current.Graph.Unregister(this);
        foreach (var component in components)
            component.IsDestroyed = true;
        foreach (var child in Children)
            child.Forget();
    }
}
