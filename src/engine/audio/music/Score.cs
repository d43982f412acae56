namespace Korvan.Engine;

/// <summary>A few bars of music, with the ring of their last notes. An <see cref="Arrangement"/> makes a piece of them.</summary>
public sealed record Score(Harmony Harmony, int Bars, params Track[] Tracks)
{
    /// <summary>Seconds over which the loudness of a line is measured.</summary>
    public const float LoudnessWindow = 2;

    public bool IsStereo { get; init; } = true;

    /// <summary>Whether it needs the highest octave, as cymbals do. That doubles its memory.</summary>
    public bool IsBright { get; init; }

    /// <summary>Seconds of reverberation.</summary>
    public float Hall { get; init; } = 2.6f;

    /// <summary>The length of its bars, without the ring.</summary>
    public int Frames => Bars * Harmony.BarFrames;

    /// <summary>Scores that are written alike are equal, so that an arrangement stores them once.</summary>
    public bool Equals(Score? other) =>
        other != null
        && (Harmony, Bars, IsStereo, IsBright, Hall)
            == (other.Harmony, other.Bars, other.IsStereo, other.IsBright, other.Hall)
        && Tracks.SequenceEqual(other.Tracks);

    public override int GetHashCode() => HashCode.Combine(Harmony, Bars, Tracks.Length);
}
