namespace Korvan.Game;

/// <summary>The pool of sound emitters, without a limit. An emitter under an inactive parent is free too.</summary>
public sealed class _Sc_audioPooler : Pooler
{
    public override Entity GetPooledObject()
    {
        // The pool outlives scenes and its emitters do not.
        pooledObjects.RemoveAll(static emitter => emitter.IsDoomed);
        foreach (var emitter in pooledObjects)
            if (!emitter.ActiveInScene)
                return emitter;
        return Grow();
    }

    public void resetPool()
    {
        foreach (var emitter in pooledObjects)
            emitter.Destroy();
        pooledObjects.Clear();
    }
}
