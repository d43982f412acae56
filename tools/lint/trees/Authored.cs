using System.Collections;
using System.Reflection;

namespace Korvan.Tools;

/// <summary>The values that content gives to the rules, which are their public fields.</summary>
internal static class Authored
{
    /// <summary>Each public field with its value; a list gives a pair for each item.</summary>
    public static IEnumerable<(FieldInfo Field, object? Value)> ValuesOf(object holder) =>
        from field in holder.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
        let value = field.GetValue(holder)
        from item in value is IList list ? list.Cast<object?>() : [value]
        select (field, item);

    /// <summary>The values of an entity's components and of its behaviour tree's nodes.</summary>
    public static IEnumerable<(FieldInfo Field, object? Value)> ValuesOn(Entity entity) =>
        entity
            .GetAll<object>()
            .Concat(entity.GetAll<BehaviourTree>().SelectMany(tree => tree.AllNodes))
            .SelectMany(ValuesOf);

    /// <summary>Whether a value is one of the rules' data assets or table rows, rather than a part of the scene.</summary>
    public static bool IsData(object? value) =>
        value is not (null or SceneObject or ValueType) && value.GetType().Assembly == GameAssembly.Value;

    public static string NameOf(FieldInfo field) => $"{field.DeclaringType!.Name}.{field.Name}";
}
