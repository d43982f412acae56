namespace Korvan.Engine;

/// <summary>
/// A sound that can be played. It knows its length from the start, and is synthesised only when an output wants it.
/// </summary>
/// <param name="render">Makes the samples. If they are shorter than <paramref name="length"/>, they repeat.</param>
public sealed class SoundClip(string name, float length, Func<Waveform> render)
{
    private readonly Lock rendering = new();
    private volatile Recording? recording;

    public string Name { get; } = name;

    /// <summary>Seconds at pitch 1.</summary>
    public float Length { get; } = length;

    /// <summary>The samples, or null while they have not been made.</summary>
    public Recording? Recording => recording;

    /// <summary>Synthesises the clip unless that is done already. Slow, and safe on any thread.</summary>
    public Recording Prepare()
    {
        lock (rendering)
            return recording ??= new Recording(render());
    }

    public override string ToString() => Name;
}
