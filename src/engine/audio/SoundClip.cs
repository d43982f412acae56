namespace Korvan.Engine;

/// <summary>
/// A sound that can be played. It knows its length from the start, and needs samples only if there is an output.
/// </summary>
/// <param name="name">Clips of one name are takes of one sound, and count as copies of it when they pile up.</param>
/// <param name="record">Makes the samples.</param>
public sealed class SoundClip(string name, float length, Func<Recording> record)
{
    private readonly Lock rendering = new();

    public string Name { get; } = name;

    /// <summary>Seconds in which no further copy starts. It keeps what is heard all the time from droning.</summary>
    public float Rest { get; init; }

    /// <summary>Seconds at pitch 1.</summary>
    public float Length { get; } = length;

    /// <summary>The samples, or null while they have not been made.</summary>
    public Recording? Recording { get; set; }

    /// <summary>Synthesises the clip unless that is done already. Slow, and safe on any thread.</summary>
    public Recording Prepare()
    {
        lock (rendering)
            return Recording ??= record();
    }

    public override string ToString() => Name;
}
