namespace Korvan.Game;

/// <summary>A component of which a scene holds one, reached through <see cref="instance"/>. A second copy removes itself.</summary>
public abstract class Singleton<T> : Component
    where T : Singleton<T>
{
    private static T? live;
    private bool wasInstance;

    /// <summary>The live copy. It is null while there is none, so test <see cref="Exists"/> where that can be.</summary>
    public static T instance => live!;

    /// <inheritdoc cref="instance"/>
    public static T Instance => live!;

    public static bool Exists => live != null;

    /// <summary>Takes the place of the created hook, and runs only on the copy that became the instance.</summary>
    protected virtual void OnInstanceCreated() { }

    /// <summary>Takes the place of the destroyed hook, and runs only on a copy that was the instance.</summary>
    protected virtual void OnInstanceDestroyed() { }

    protected sealed override void OnCreated()
    {
        if (live != null && !live.IsDoomed && !live.Entity.IsDoomed)
        {
            Enabled = false;
            RemoveDuplicate();
            return;
        }
        live = (T)this;
        wasInstance = true;
        Settle();
        OnInstanceCreated();
    }

    protected sealed override void OnDestroyed()
    {
        try
        {
            if (wasInstance)
                OnInstanceDestroyed();
        }
        finally
        {
            if (ReferenceEquals(live, this))
                live = null;
        }
    }

    private protected virtual void Settle() { }

    private protected virtual void RemoveDuplicate() => Destroy();
}
