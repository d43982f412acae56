namespace Korvan.Engine;

/// <summary>How text looks. Shared between labels; derive variants with <c>with</c>.</summary>
public sealed record TextStyle
{
    public static readonly TextStyle Default = new();

    /// <summary>The em, in the units of the label's object.</summary>
    public float Size { get; init; } = 24;

    public Color Color { get; init; } = Color.White;
    public FontWeight Weight { get; init; } = FontWeight.Medium;
    public bool Slanted { get; init; }

    /// <summary>Shows every letter as a capital; the label's text is left as it is.</summary>
    public bool Capitals { get; init; }

    /// <summary>How far the outline reaches beyond a glyph, in ems; 0 for none.</summary>
    public float Outline { get; init; }

    public Color OutlineColor { get; init; } = Color.Black;

    /// <summary>Extra room after each character, in ems.</summary>
    public float Tracking { get; init; }

    /// <summary>The distance between baselines, in ems.</summary>
    public float LineHeight { get; init; } = 1.25f;
}
