using System.Reflection;

namespace Korvan.Tools;

/// <summary>
/// Builds every scene, pool, room and template, with the templates that they hold in turn, and runs each
/// <see cref="ITreeCheck"/> on them. The building logs a missing picture or too short a wind-up, so those are reported too.
/// </summary>
public sealed class TreePass : ILintPass
{
    private const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    private readonly ITreeCheck[] checks = [.. Discovery.All<ITreeCheck>()];
    private readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
    private readonly HashSet<(Type, string, string)> heldTemplates = [];
    private readonly Queue<Template> waiting = [];

    public IEnumerable<string> Problems()
    {
        using var host = new Host();
        host.StartServices();
        foreach (object? resource in Resources.Paths.Select(Resources.Load<object>).Concat(SharedTemplates()))
            FindTemplates(resource, resource as Template);

        var problems = Scenes.Names.Select(Scenes.Build).SelectMany(ProblemsOf).ToList();
        while (waiting.TryDequeue(out var template))
            problems.AddRange(ProblemsOf(template.Build()));
        return [.. problems, .. host.TakeErrors()];
    }

    /// <summary>What the checks find in an entity and below it.</summary>
    public IEnumerable<string> ProblemsOf(Entity entity)
    {
        foreach (var component in entity.Components)
            FindTemplates(component, itself: null);
        return
        [
            .. checks.SelectMany(check => check.ProblemsOf(entity)).Select(problem => $"{entity.Path}: {problem}"),
            .. entity.Children.ToArray().SelectMany(ProblemsOf),
        ];
    }

    private static IEnumerable<object?> SharedTemplates() =>
        from type in typeof(GameContent).Assembly.GetTypes()
        where !type.ContainsGenericParameters
        from field in type.GetFields(Statics)
        where field.FieldType == typeof(Template)
        select field.GetValue(null);

    private void FindTemplates(object? holder, Template? itself)
    {
        if (holder is null || !seen.Add(holder))
            return;
        if (itself is not null)
            waiting.Enqueue(itself);
        foreach (var (field, value) in Authored.ValuesOf(holder))
        {
            // Builders make their templates anew at each call, so one of a name in one place stands for them all.
            if (
                value is Template held
                && (holder is Pooler || heldTemplates.Add((holder.GetType(), field.Name, held.Name)))
            )
                FindTemplates(held, held);
            else if (Authored.IsData(value))
                FindTemplates(value, itself: null);
        }
    }
}
