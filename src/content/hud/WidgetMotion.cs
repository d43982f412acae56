namespace Korvan.Content;

/// <summary>The small movements that widgets share.</summary>
public static class WidgetMotion
{
    /// <summary>A quick swell and back.</summary>
    public static Clip Bump(this Entity widget, float swell = 1.25f, float seconds = 0.3f) =>
        new Clip().Eased(Ease.Out).Scale(widget, (0, 1), (seconds / 4, swell), (seconds, 1));

    /// <summary>Swings a picture's opacity up and down for ever.</summary>
    public static Clip Breathing(this Graphic graphic, float low, float high, float seconds = 1.2f) =>
        new Clip(seconds, loop: true).Float(
            alpha => graphic.Alpha = alpha,
            (0, high),
            (seconds / 2, low),
            (seconds, high)
        );

    /// <summary>Bumps the widget each time one of the bools is set.</summary>
    public static Animator BumpingOn(this Entity widget, float swell, params string[] flags)
    {
        var controller = Controllers.Pulses("rest", flags).With("rest", widget.Still());
        foreach (string flag in flags)
            controller.With(flag, widget.Bump(swell));
        return widget.Animated(controller, realTime: true);
    }

    /// <summary>A soft light behind what is added next.</summary>
    public static Image AddHalo(this Entity parent, Color color, float side)
    {
        var halo = parent.AddImage("fx/glow", side).Tinted(color);
        halo.Blend = Blend.Additive;
        return halo;
    }

    /// <summary>A picture that takes the shape of its rectangle.</summary>
    public static Image AddStretchy(this Entity parent, string sprite)
    {
        var image = parent.AddImage(sprite);
        image.KeepsAspect = false;
        return image;
    }

    /// <summary>A ring that fills clockwise, empty at first.</summary>
    public static Image AddRadial(this Entity parent, string sprite, Color color, float side)
    {
        var ring = parent.AddImage(sprite, side).Tinted(color);
        (ring.FillMode, ring.Fill) = (FillMode.Clockwise, 0);
        return ring;
    }
}
