namespace Korvan.Game;

/// <summary>Maps tags to the pools of a scene, and makes each pool from its resource when it is first asked for.</summary>
public abstract class PoolRegistry<TSelf, TPool>(string folder) : Singleton<TSelf>
    where TSelf : PoolRegistry<TSelf, TPool>, new()
    where TPool : Pooler
{
    private readonly Dictionary<string, TPool> m_Pool = [];

    /// <summary>The scene's registry. A scene that holds none gets one, so the order of creation does not matter.</summary>
    public static new TSelf Instance => Exists ? instance : Scene.Add(new Entity(typeof(TSelf).Name)).Add<TSelf>();

    protected TPool? Find(string tag)
    {
        if (m_Pool.TryGetValue(tag, out var pool))
            return pool;
        if (Resources.Load<Template>(folder + tag) is not { } resource)
            return null;
        return m_Pool[tag] = resource.Spawn(Entity).Require<TPool>();
    }
}
