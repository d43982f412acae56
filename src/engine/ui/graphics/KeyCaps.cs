namespace Korvan.Engine;

/// <summary>A picture of blank keys, which the interface letters as the player's keyboard has them.</summary>
/// <param name="letterSize">The font size, as a share of the picture's height.</param>
/// <param name="keys">Each key, with the middle of its letter in shares of the picture from the lower left.</param>
public sealed class KeyCaps(
    string name,
    Sprite blank,
    Color ink,
    float letterSize,
    params (Key Key, Vector2 Middle)[] keys
) : Sprite(name, blank.Bounds, blank.Sheet, blank.Part)
{
    public const FontWeight Weight = FontWeight.Bold;

    internal void PaintLegends(Painter painter, Rect area, Color tint)
    {
        float size = letterSize * area.Height;
        foreach (var (key, middle) in keys)
        {
            char legend = Input.LegendOf(key);
            var extent = new Vector2(FontMetrics.Advance(legend, Weight), FontMetrics.CapHeight) * size;
            painter.Glyph(new Glyph(legend, Weight), area.Min + middle * area.Size - extent / 2, size, ink * tint);
        }
    }
}
