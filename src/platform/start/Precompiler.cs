using System.Reflection;
using System.Runtime.CompilerServices;

namespace Korvan.Platform;

/// <summary>Compiles the game's code while the player is in the menus, so that no first shot or spawn waits for that.</summary>
public static class Precompiler
{
    private const BindingFlags Everything =
        BindingFlags.Public
        | BindingFlags.NonPublic
        | BindingFlags.Static
        | BindingFlags.Instance
        | BindingFlags.DeclaredOnly;

    /// <summary>Works through an assembly of the game and those of the game that it uses, on a thread of its own.</summary>
    public static void Start(Assembly content) =>
        new Thread(() => Compile(content)) { IsBackground = true, Priority = ThreadPriority.Lowest }.Start();

    private static void Compile(Assembly content)
    {
        var methods =
            from assembly in content.GetReferencedAssemblies().Where(IsOurs).Select(Assembly.Load).Append(content)
            from type in assembly.GetTypes()
            where !type.IsSubclassOf(typeof(Delegate))
            from method in type.GetMethods(Everything).Concat<MethodBase>(type.GetConstructors(Everything))
            where !method.IsAbstract && !method.ContainsGenericParameters
            select method;
        foreach (var method in methods)
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }

    private static bool IsOurs(AssemblyName name) => name.FullName.StartsWith(nameof(Korvan), StringComparison.Ordinal);
}
