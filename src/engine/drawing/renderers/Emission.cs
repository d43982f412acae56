namespace Korvan.Engine;

/// <summary>Light that a picture gives off. Renderers that share one brighten together.</summary>
public sealed class Emission
{
    private const float GainPerPower = 0.25f;

    public Color Color { get; set; } = Color.White;

    /// <summary>0 adds nothing, 1 is a faint sheen and 4 doubles the picture's brightness.</summary>
    public float Power { get; set; }

    internal Color Gain
    {
        get
        {
            float gain = MathF.Max(0, Power) * GainPerPower;
            return new Color(1 + Color.R * gain, 1 + Color.G * gain, 1 + Color.B * gain, 1);
        }
    }
}
