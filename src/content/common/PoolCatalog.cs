namespace Korvan.Content;

/// <summary>Turns each line of a pool table into the resource that its registry loads. Templates are authored active.</summary>
public sealed class PoolCatalog
{
    private const int DefaultObjectLimit = 200;

    private static readonly IPoolTable[] Tables =
    [
        .. typeof(PoolCatalog)
            .Assembly.GetTypes()
            .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(IPoolTable)))
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (IPoolTable)Activator.CreateInstance(type)!),
    ];

    /// <summary>Registers every pool table in the open world.</summary>
    public static void Install()
    {
        var catalog = new PoolCatalog();
        foreach (var table in Tables)
            table.Register(catalog);
    }

    /// <summary>An effect pool. It grows only to ten, so pre-fill one whose objects play a part to its real peak.</summary>
    public void Effect(string tag, Template template, int prefill = 0) =>
        Add(
            _Sc_objectPoolingByTag.Folder,
            tag,
            () => new _Sc_particlePooler { pooledObject = template, spawnCount = prefill }
        );

    /// <summary>A pool of plain effects, each made by recipes and played by its particle manager.</summary>
    public void Effect(string tag, Action<Entity> recipes, int prefill = 0) =>
        Effect(tag, new Template(tag, recipes).With(root => root.Add<_Sc_ParticleManager>()), prefill);

    /// <summary>An object pool. At its limit it gives nothing, or with <paramref name="reuse"/> its busy objects in turn.</summary>
    public void Object(
        string tag,
        Template template,
        int prefill = 0,
        int limit = DefaultObjectLimit,
        bool reuse = false
    ) =>
        Add(
            PoolManager.Folder,
            tag,
            () =>
                new _Sc_objectPooler
                {
                    pooledObject = template,
                    spawnCount = prefill,
                    pooledAmout = limit,
                    reUse = reuse,
                }
        );

    /// <summary>An enemy pool, which grows without a limit.</summary>
    public void Enemy(string name, Template template) =>
        Add(_Sc_PoolingEnemies.Folder, name, () => new _Sc_enemyPooler { pooledObject = template });

    private static void Add(string folder, string tag, Func<Pooler> makePool)
    {
        if (Resources.Load<Template>(folder + tag) is not null)
            Log.Error($"Two tables register {folder}{tag}");
        Resources.Register(folder + tag, new Template(tag, root => root.Add(makePool())));
    }
}
