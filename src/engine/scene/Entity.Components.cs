namespace Korvan.Engine;

public sealed partial class Entity
{
    // Replaced rather than changed, so that a hook may add or remove components while they are being walked.
    private Component[] components = [];
    private Hook hooks;

    public ReadOnlySpan<Component> Components => components;

    /// <summary>Appends a component. On an entity that is active in the scene, it is created inside this call.</summary>
    public T Add<T>(T component)
        where T : Component
    {
        component.Attach(this);
        components = [.. components, component];
        hooks |= component.Hooks;
        if (InScene)
            World.Current.Graph.Register(component);
        if (ActiveInScene)
        {
            component.Create();
            component.RefreshRunning();
        }
        return component;
    }

    public T Add<T>()
        where T : Component, new() => Add(new T());

    /// <summary>The first component of a type, or null. A component that is about to be destroyed is passed over.</summary>
    public T? Get<T>()
        where T : class
    {
        ExpectAlive(name);
        foreach (var component in components)
            if (component is T match && !component.IsDoomed)
                return match;
        return null;
    }

    /// <summary>The first component of a type, which the entity's template guarantees.</summary>
    public T Require<T>()
        where T : class => Get<T>() ?? throw new InvalidOperationException($"{Path} has no {typeof(T).Name}");

    public bool TryGet<T>([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out T? component)
        where T : class => (component = Get<T>()) is not null;

    /// <summary>All components of a type on this entity, in order, appended to a new or given list.</summary>
    public List<T> GetAll<T>(List<T>? results = null)
        where T : class
    {
        results ??= [];
        foreach (var component in components)
            if (component is T match && !component.IsDoomed)
                results.Add(match);
        return results;
    }

    /// <summary>The first match on this entity or below it, depth first. Inactive children count only when asked.</summary>
    public T? GetInChildren<T>(bool includeInactive = false)
        where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (var child in Children)
            if ((includeInactive || child.active) && child.GetInChildren<T>(includeInactive) is { } match)
                return match;
        return null;
    }

    public List<T> GetAllInChildren<T>(bool includeInactive = false, List<T>? results = null)
        where T : class
    {
        results = GetAll(results);
        foreach (var child in Children)
            if (includeInactive || child.active)
                child.GetAllInChildren(includeInactive, results);
        return results;
    }

    /// <summary>The first match on this entity or on an ancestor.</summary>
    public T? GetInParents<T>()
        where T : class => Get<T>() ?? Parent?.GetInParents<T>();

    /// <summary>Whether any component here overrides one of these hooks.</summary>
    internal bool Hears(Hook hook) => (hooks & hook) != 0;

    /// <summary>Raises a hook on each created component that overrides it. Contact hooks pass the other collider.</summary>
    internal void Notify(Hook hook, Collider? other = null)
    {
        if (!Hears(hook))
            return;
        foreach (var component in components)
            if (component.IsCreated && !component.IsDestroyed)
                component.Raise(hook, other);
    }

    internal void NotifyTree(Hook hook)
    {
        Notify(hook);
        for (var i = 0; i < ChildCount; i++)
            children![i].NotifyTree(hook);
    }

    internal void Detach(Component component) =>
        components = Array.FindAll(components, other => !ReferenceEquals(other, component));
}
