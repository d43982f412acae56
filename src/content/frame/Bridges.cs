namespace Korvan.Content;

/// <summary>Joins animator states to a rig's clips through the bridge behaviours.</summary>
public static class Bridges
{
    /// <summary>Entering the state starts the clip of its name. The state itself has no length, so leave it by conditions.</summary>
    public static AnimatorState Bridged<T>(this AnimatorState state, RigData look)
        where T : SkeletonBridge, new() =>
        state.With(() => new T { animationName = state.Name, loop = look.FindClip(state.Name)?.Loop ?? true });

    /// <summary>A bridged state for each bool, named after it. The first is the default state.</summary>
    public static AnimatorController FollowBools<T>(RigData look, params string[] names)
        where T : SkeletonBridge, new()
    {
        var controller = new AnimatorController();
        foreach (var name in names)
        {
            controller.State(name).Bridged<T>(look);
            controller.Any(name, When.True(name));
        }
        return controller;
    }
}
