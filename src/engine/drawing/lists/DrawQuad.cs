namespace Korvan.Engine;

/// <summary>One entry of a <see cref="DrawList"/>: a piece of a sprite, or a glyph.</summary>
public struct DrawQuad
{
    /// <summary>Null for a glyph.</summary>
    public Sprite? Sprite;
    public Glyph Glyph;

    /// <summary>Where the corners go. For a glyph: its em square, whose bottom left is the pen on the baseline.</summary>
    public Corners<Vector2> Points;
    public Corners<Color> Colors;

    /// <summary>The piece of the sprite's box that is shown, from (0, 0) at its bottom left to (1, 1).</summary>
    public Rect Uv;
    public Color Flash;
    public Blend Blend;

    /// <summary>An index into <see cref="DrawList.Clips"/>, or <see cref="DrawList.NoClip"/>.</summary>
    public int Clip;
}
