namespace Korvan.Engine;

/// <summary>The shape of one character.</summary>
/// <param name="CodePoint">The character.</param>
/// <param name="Weight">How heavy its strokes are.</param>
/// <param name="Outline">How far the shape is swollen, as a fraction of the font size; 0 is the letter itself.</param>
/// <param name="Slanted">Whether it leans to the right.</param>
public readonly record struct Glyph(
    int CodePoint,
    FontWeight Weight = FontWeight.Medium,
    float Outline = 0,
    bool Slanted = false
);
