namespace Korvan.Engine;

/// <summary>The light that floor and walls have where no lamp reaches. The newest one that is running counts.</summary>
public sealed class AmbientLight : Component
{
    /// <summary>Leaves the art as it is drawn: the light buffer multiplies at twice its value.</summary>
    public static readonly Color Neutral = new(0.5f, 0.5f, 0.5f, 1);

    public Color Color { get; set; } = Neutral;
}
