namespace Korvan.Game;

/// <summary>The pool of one kind of shot, explosion, card or floating text.</summary>
public sealed class _Sc_objectPooler : CappedPooler
{
    /// <summary>When full and busy, hand out busy objects in turn instead of nothing.</summary>
    public bool reUse;

    /// <summary>The size up to which the pool grows on demand.</summary>
    public int pooledAmout = 20;

    public override Entity? GetPooledObject() => Next(pooledAmout, reUse);
}
