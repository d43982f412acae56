namespace Korvan.Game;

/// <summary>The registry of object pools.</summary>
public sealed class PoolManager() : PoolRegistry<PoolManager, _Sc_objectPooler>(Folder)
{
    public const string Folder = "ObjectPool/";

    /// <summary>The pool of a tag, which must exist among the resources.</summary>
    public _Sc_objectPooler Pool(string tag) =>
        Find(tag) ?? throw new InvalidOperationException($"There is no object pool \"{tag}\"");
}
