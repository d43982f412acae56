namespace Korvan.Content;

/// <summary>A list of kinds. Each is found by this interface, and gets an enemy pool and a row of the health table.</summary>
public interface IEnemyTable
{
    static IReadOnlyList<Enemy> AllKinds { get; } =
    [
        .. typeof(IEnemyTable)
            .Assembly.GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IEnemyTable)))
            .OrderBy(type => type.Name)
            .SelectMany(type => ((IEnemyTable)Activator.CreateInstance(type)!).Kinds),
    ];

    IEnumerable<Enemy> Kinds { get; }
}
