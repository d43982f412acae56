using System.Reflection;

namespace Korvan.Tools;

/// <summary>Looks into an object of the rules, whose own state is private.</summary>
public static class Fields
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The fields that the rules declare for it, private ones and those of its base classes included.</summary>
    public static IEnumerable<FieldInfo> Of(object holder)
    {
        for (var type = holder.GetType(); type?.Assembly == GameAssembly.Value; type = type.BaseType)
            foreach (var field in type.GetFields(Declared))
                yield return field;
    }
}
