namespace Korvan.Engine;

/// <summary>
/// A sound that can be played. It knows its length from the start, and needs samples only if there is an output.
/// </summary>
/// <param name="render">Makes the samples. If they are shorter than <paramref name="length"/>, they repeat.</param>
public sealed class SoundClip(string name, float length, Func<Waveform> render)
{
    private readonly Lock rendering = new();

    public string Name { get; } = name;

    /// <summary>Seconds at pitch 1.</summary>
    public float Length { get; } = length;

    /// <summary>The samples, or null while they have not been made.</summary>
    public Recording? Recording { get; set; }

    /// <summary>Synthesises the clip unless that is done already. Slow, and safe on any thread.</summary>
    public Recording Prepare()
    {
        lock (rendering)
            return Recording ??= new Recording(render());
    }

    public override string ToString() => Name;
}
