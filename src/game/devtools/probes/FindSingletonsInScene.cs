/*
 * Takes a component for a singleton when its class has a public static member called instance,
 * found by reflection through each root's tree. Q also triggers FindActiveSkeletonsInScene, so one
 * press can write both reports.
 */
using System.Reflection;

namespace Korvan.Game;

/// <summary>Q counts the single-instance components of the scene, and names any class that is there twice.</summary>
public sealed class FindSingletonsInScene : Component
{
    /// <summary>
    /// FlattenHierarchy finds an instance inherited from a base class, and IgnoreCase accepts
    /// Instance as well.
    /// </summary>
    private const BindingFlags AnyStatic =
        BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy | BindingFlags.IgnoreCase;

    public bool printResult;

    protected override void OnFrame()
    {
        if (!DebugKeys.Pressed(Key.Q))
            return;
        var singletons = Scene
            .Roots.ToArray()
            .SelectMany(root => root.GetAllInChildren<Component>())
            .Where(component => component.GetType().GetMember("instance", AnyStatic).Length > 0)
            .ToList();
        Log.Info("SINGLETONS COUNT: " + singletons.Count);
        if (printResult)
            singletons.ForEach(component => Log.Info(component.Entity.Name + " | " + component.GetType().Name));
        // Groups by short class name: two DebugInfo components give "DebugInfo | 2", with or
        // without printResult.
        foreach (
            var (name, count) in singletons.CountBy(component => component.GetType().Name).Where(pair => pair.Value > 1)
        )
            Log.Info(name + " | " + count);
        Log.Info("****** FIND SINGLETONES DONE ******");
    }
}
