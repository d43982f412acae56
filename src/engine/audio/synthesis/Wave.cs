namespace Korvan.Engine;

/// <summary>The raw material of a <see cref="Tone"/>.</summary>
public enum Wave
{
    Sine,
    Triangle,
    Saw,
    Square,
    Noise,

    /// <summary>Sparse random clicks, as many a second as the tone's frequency.</summary>
    Crackle,

    /// <summary>A plucked string.</summary>
    Pluck,

    /// <summary>A struck plate, whose partials are out of tune with one another.</summary>
    Metal,
}
