namespace Korvan.Game;

/// <summary>Uses the object pools by tag (<see cref="PoolTags"/>), and the enemy pools by name.</summary>
public static class Pools
{
    public static _Sc_objectPooler Pool(string tag) => PoolManager.Instance.Pool(tag);

    /// <summary>Takes, places and activates an object, and leaves its start to the caller. Null when the pool is spent.</summary>
    public static Entity? Place(string tag, Vector2 position, float? angle = null, Entity? parent = null) =>
        Pool(tag).Place(position, angle, parent);

    /// <summary>As <see cref="Place"/>, answering with a component of the object's root.</summary>
    public static T? Place<T>(string tag, Vector2 position, float? angle = null, Entity? parent = null)
        where T : class => Place(tag, position, angle, parent)?.Require<T>();

    /// <inheritdoc cref="Pooler.Take"/>
    public static Entity? Take(string tag) => Pool(tag).Take();

    /// <summary>An inactive enemy of a kind, or null when there is no such kind.</summary>
    public static Entity? TakeEnemy(string name) => _Sc_PoolingEnemies.Instance.GetPooledEnemy(name);
}
