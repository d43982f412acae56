namespace Korvan.Engine;

/// <summary>The levels of the named groups that sources play through. A group never set stands at 0 dB.</summary>
public sealed class Mixer
{
    private readonly Dictionary<string, float> levels = [];

    /// <summary>The group of every source that names none.</summary>
    public string DefaultGroup { get; set; } = "";

    /// <summary>A group's level in decibels; <see cref="Decibels.Silence"/> mutes it.</summary>
    public float this[string group]
    {
        get => levels.GetValueOrDefault(group);
        set => levels[group] = value;
    }

    internal float GainOf(string? group) => Decibels.ToGain(this[group ?? DefaultGroup]);
}
