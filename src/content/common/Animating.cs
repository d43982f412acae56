namespace Korvan.Content;

/// <summary>The short way to give an object its animator, and the clips that many objects share.</summary>
public static class Animating
{
    /// <param name="realTime">For whatever must move while a menu has stopped the game.</param>
    public static Animator Animated(this Entity entity, AnimatorController? controller, bool realTime = false) =>
        entity.Add(new Animator { Controller = controller, RealTime = realTime });

    /// <summary>Grows from one size to its own, overshooting a little.</summary>
    public static Clip Pop(this Entity entity, float from = 0, float seconds = 0.25f) =>
        new Clip().Eased(Ease.OutBack).Scale(entity, (0, from), (seconds, 1));

    public static Clip Still(this Entity entity, float scale = 1) => new Clip().Scale(entity, (0, scale));

    public static Clip Opacity(this Graphic graphic, params (float Time, float Value)[] keys) =>
        new Clip().Float(alpha => graphic.Alpha = alpha, keys);

    public static Clip Opacity(this SpriteRenderer picture, params (float Time, float Value)[] keys) =>
        new Clip().Float(alpha => picture.Color = Color.White.WithAlpha(alpha), keys);
}
