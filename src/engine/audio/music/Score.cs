namespace Korvan.Engine;

/// <summary>A few bars of music, with the ring of their last notes. An <see cref="Arrangement"/> makes a piece of them.</summary>
public sealed record Score(Harmony Harmony, int Bars, params Track[] Tracks)
{
    /// <summary>Seconds over which the loudness of a line is measured.</summary>
    public const float LoudnessWindow = 2;

    /// <summary>Seconds after the last bar in which notes, echoes and the hall may die away.</summary>
    private const float LongestRing = 3.5f;
    private const float ReverbGain = 0.6f;
    private const float Inaudible = -60;

    public bool IsStereo { get; init; } = true;

    /// <summary>Whether it needs the highest octave, as cymbals do. That doubles its memory.</summary>
    public bool IsBright { get; init; }

    /// <summary>Seconds of reverberation.</summary>
    public float Hall { get; init; } = 2.6f;

    /// <summary>The length of its bars, without the ring.</summary>
    public int Frames => Bars * Harmony.BarFrames;

    public Waveform Render()
    {
        int frames = Frames + Waveform.FramesIn(LongestRing);
        var mix = new Waveform(frames, IsStereo);
        var line = new Waveform(frames, IsStereo);
        var send = new Waveform(frames);
        var random = new Random(Bars);
        foreach (var track in Tracks)
        {
            line.Clear();
            track.AddTo(line, Harmony, Bars, random);
            float gain = Decibels.ToGain(track.Loudness - line.Loudness(LoudnessWindow));
            mix.Add(line, gain);
            send.Add(line.Left, 0, gain * track.Instrument.Reverb / 2);
            send.Add(line.Right, 0, gain * track.Instrument.Reverb / 2);
        }
        Reverb.Add(send, mix, Hall, ReverbGain, loops: false);
        return mix.TrimmedAt(Inaudible);
    }

    /// <summary>Scores that are written alike are equal, so that an arrangement stores them once.</summary>
    public bool Equals(Score? other) =>
        other != null
        && (Harmony, Bars, IsStereo, IsBright, Hall) == (other.Harmony, other.Bars, other.IsStereo, other.IsBright, other.Hall)
        && Tracks.SequenceEqual(other.Tracks);

    public override int GetHashCode() => HashCode.Combine(Harmony, Bars, Tracks.Length);

    internal Stem Record() => Stem.Of(Render(), halved: !IsBright);
}
