namespace Korvan.Engine;

/// <summary>Something that a canvas draws. Subclass it and override <see cref="Paint"/> for a drawing of your own.</summary>
public abstract class Graphic : UiComponent
{
    private (float From, float To, float Start, float Seconds, bool RealTime) fade = (1, 1, 0, 0, false);

    public Color Color { get; set; } = Color.White;

    /// <summary>The alpha of <see cref="Color"/>.</summary>
    public float Alpha
    {
        get => Color.A;
        set => Color = Color with { A = value };
    }

    /// <summary>Whether the pointer stops here. It always does on an object that handles pointer events.</summary>
    public bool TakesPointer { get; set; }

    /// <summary>A second alpha, set by <see cref="CrossFadeAlpha"/>, that multiplies the colour's.</summary>
    public float FadeAlpha
    {
        get
        {
            var progress = fade.Seconds > 0 ? (Now(fade.RealTime) - fade.Start) / fade.Seconds : 1;
            return float.Lerp(fade.From, fade.To, Math.Clamp(progress, 0, 1));
        }
    }

    /// <summary>What a control multiplies the colour by to show its state.</summary>
    internal Color StateTint { get; set; } = Color.White;

    /// <summary>The rectangle to fill, in the object's own space.</summary>
    protected Rect Area => UiRect.Area;

    /// <summary>The colour to draw with, fade and state included.</summary>
    protected Color Tint
    {
        get
        {
            var tint = Color * StateTint;
            return tint with { A = Math.Clamp(tint.A * FadeAlpha, 0, 1) };
        }
    }

    /// <summary>Moves <see cref="FadeAlpha"/> to a value, which may exceed 1 to stay opaque for longer.</summary>
    public void CrossFadeAlpha(float alpha, float seconds, bool realTime = false) =>
        fade = (FadeAlpha, alpha, Now(realTime), seconds, realTime);

    /// <summary>Draws in the object's own space.</summary>
    protected internal abstract void Paint(Painter painter);

    /// <summary>Whether it is drawn before the other graphics of its object, as a glow or a shadow is.</summary>
    protected internal virtual bool IsBackdrop => false;

    private static float Now(bool realTime) => realTime ? Time.RealNow : Time.Now;
}
