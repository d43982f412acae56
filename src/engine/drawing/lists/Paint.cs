namespace Korvan.Engine;

/// <summary>How a picture is coloured. A plain <see cref="Color"/> converts to one.</summary>
/// <param name="Tint">Multiplies the picture; channels above 1 brighten it and leave its ink dark.</param>
/// <param name="Blend">How it meets what is behind it.</param>
/// <param name="Flash">A solid colour laid over the picture's shape, as strongly as its alpha says.</param>
public readonly record struct Paint(Color Tint, Blend Blend = Blend.Normal, Color Flash = default)
{
    public static Paint Plain => new(Color.White);

    public static Paint Additive(Color tint) => new(tint, Blend.Additive);

    public static implicit operator Paint(Color tint) => new(tint);
}
