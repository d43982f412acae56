using System.Reflection;
using System.Runtime.CompilerServices;

namespace Korvan.Tools;

/// <summary>Puts the game's static fields back as they were before the first game, so that each host starts clean.</summary>
internal static class StaticState
{
    private const BindingFlags Statics =
        BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly List<Action> Restorers =
    [
        .. StatefulTypes().SelectMany(t => t.GetFields(Statics)).SelectMany(Capture),
    ];

    public static void Reset() => Restorers.ForEach(restore => restore());

    // The fields of a generic class, such as the single-instance base, exist once for each class that closes it.
    private static IEnumerable<Type> StatefulTypes() =>
        GameAssembly
            .Value.GetTypes()
            .SelectMany(WithBases)
            .Where(type => type.Assembly == GameAssembly.Value && !type.ContainsGenericParameters)
            .Where(type => !type.Name.StartsWith('<') && !type.IsDefined(typeof(CompilerGeneratedAttribute)))
            .Distinct();

    private static IEnumerable<Type> WithBases(Type type) =>
        type.BaseType is { } parent ? [type, .. WithBases(parent)] : [type];

    private static IEnumerable<Action> Capture(FieldInfo field)
    {
        if (field.IsLiteral)
            yield break;
        var value = field.GetValue(null);
        if (!field.IsInitOnly)
            yield return () => field.SetValue(null, value);

        if (value is Array array && array.Clone() is Array copy)
            yield return () => copy.CopyTo(array, 0);
        else if (value is System.Collections.IEnumerable items && !items.Cast<object>().Any())
            yield return () => items.GetType().GetMethod("Clear", [])?.Invoke(items, parameters: null);
    }
}
