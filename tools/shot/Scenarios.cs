using System.Reflection;

namespace Korvan.Tools;

/// <summary>Every method of the tools that is marked as a scenario.</summary>
public static class Scenarios
{
    public static IReadOnlyDictionary<string, Action<Host>> ByName { get; } = Find();

    private static SortedDictionary<string, Action<Host>> Find()
    {
        const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
        var scenarios = new SortedDictionary<string, Action<Host>>(StringComparer.Ordinal);
        foreach (var method in typeof(Scenarios).Assembly.GetTypes().SelectMany(type => type.GetMethods(Statics)))
        {
            // A scenario may return what it set up, for its test; the picture has no use for that.
            if (method.GetCustomAttribute<ScenarioAttribute>() is { } mark)
                scenarios.Add(
                    mark.Name,
                    host => method.Invoke(null, BindingFlags.DoNotWrapExceptions, binder: null, [host], culture: null)
                );
        }
        return scenarios;
    }
}
