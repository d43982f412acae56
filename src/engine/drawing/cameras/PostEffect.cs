namespace Korvan.Engine;

/// <summary>One value of <see cref="PostEffects"/>, with a switch that the options can turn off without losing it.</summary>
public sealed class PostEffect(float neutral = 0)
{
    private readonly float neutral = neutral;

    public bool Active { get; set; } = true;

    public float Value { get; set; } = neutral;

    /// <summary>The value that is drawn: the one without effect while switched off.</summary>
    public float Current => Active ? Value : neutral;
}
