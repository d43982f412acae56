namespace Korvan.Engine;

/// <summary>A piece of behaviour or data on an <see cref="Engine.Entity"/>, driven through the hooks it overrides.</summary>
public abstract partial class Component : SceneObject
{
    private bool enabled = true;

    public Entity Entity { get; private set; } = null!;

    /// <summary>A disabled component loses its repeating hooks and nothing else.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            RefreshRunning();
        }
    }

    /// <summary>True between <see cref="OnEnabled"/> and <see cref="OnDisabled"/>.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>The entity's world position.</summary>
    public Vector2 Position
    {
        get => Entity.Position;
        set => Entity.Position = value;
    }

    /// <summary>Lower goes first in the start hook and each repeating hook; equals go in the order they came to run.</summary>
    protected internal virtual int Order => 0;

    /// <inheritdoc cref="Entity.Get"/>
    public T? Get<T>()
        where T : class => Entity.Get<T>();

    /// <inheritdoc cref="Entity.Require"/>
    public T Require<T>()
        where T : class => Entity.Require<T>();

    public override string ToString() => $"{Entity?.Path} ({GetType().Name})";

    /// <summary>Once, inside the call that first makes the entity active, even if this component is disabled.</summary>
    protected virtual void OnCreated() { }

    protected virtual void OnEnabled() { }

    /// <summary>Once, later than the activating call, and before this component's first step or frame.</summary>
    protected virtual void OnStart() { }

    /// <summary>At each fixed step, before the physics.</summary>
    protected virtual void OnStep() { }

    /// <summary>At each frame, also at time scale 0.</summary>
    protected virtual void OnFrame() { }

    /// <summary>At each frame, after sequences and tweens: where animators advance.</summary>
    protected virtual void OnAnimate() { }

    /// <summary>At each frame, after the animators.</summary>
    protected virtual void OnLateFrame() { }

    /// <summary>Last in the frame, when everything has moved: where rigs and particles advance.</summary>
    protected virtual void OnPose() { }

    protected virtual void OnDisabled() { }

    /// <summary>The entity stopped being active in the scene; heard even if this component is disabled.</summary>
    protected virtual void OnDeactivated() { }

    /// <summary>Only for a component that was created. Its entity is still whole and readable.</summary>
    protected virtual void OnDestroyed() { }

    protected virtual void OnTriggerEnter(Collider other) { }

    /// <summary>At each later step of an overlap. Overriding it is what asks for it.</summary>
    protected virtual void OnTriggerStay(Collider other) { }

    protected virtual void OnTriggerExit(Collider other) { }

    /// <summary>The entity or one of its ancestors got another parent.</summary>
    protected virtual void OnParentChanged() { }

    /// <summary>A direct child came, went, changed place or was switched on or off.</summary>
    protected virtual void OnChildrenChanged() { }

    protected virtual void OnLayerChanged() { }

    /// <summary>The world pose changed for the first time since it was last read. Only take note here.</summary>
    protected virtual void OnMoved() { }

    protected virtual void OnAppQuit() { }

    /// <summary>The window lost the focus or was minimised.</summary>
    protected virtual void OnAppBackground() { }

    protected virtual void OnAppForeground() { }
}
