namespace Korvan.Tools;

/// <summary>Finds the tools' plug-in classes, so that adding one touches no shared list.</summary>
public static class Discovery
{
    /// <summary>A new instance of each concrete <typeparamref name="T"/> of the tools, ordered by name.</summary>
    public static IEnumerable<T> All<T>() =>
        typeof(Discovery)
            .Assembly.GetTypes()
            .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(T)))
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (T)Activator.CreateInstance(type)!);
}
