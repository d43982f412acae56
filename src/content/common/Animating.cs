namespace Korvan.Content;

/// <summary>The short way to give an object of a template its animator.</summary>
public static class Animating
{
    /// <param name="realTime">For whatever must move while a menu has stopped the game.</param>
    public static Animator Animated(this Entity entity, AnimatorController? controller, bool realTime = false) =>
        entity.Add(new Animator { Controller = controller, RealTime = realTime });
}
