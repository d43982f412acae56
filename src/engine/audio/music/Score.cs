namespace Korvan.Engine;

/// <summary>A loop of music. Notes and reverberation that ring past its end sound at its start, so it has no seam.</summary>
public sealed record Score(Harmony Harmony, int Bars, params Track[] Tracks)
{
    /// <summary>Seconds over which the loudness of a line is measured.</summary>
    public const float LoudnessWindow = 2;

    public bool IsStereo { get; init; } = true;

    /// <summary>Seconds of reverberation.</summary>
    public float Hall { get; init; } = 2.6f;

    /// <param name="bars">The clip's length, a multiple of <see cref="Bars"/>. The repeats take no memory.</param>
    public SoundClip ToClip(string name, int bars) =>
        bars % Bars == 0
            ? new SoundClip(name, (float)bars * Harmony.BarFrames / Waveform.Rate, Render)
            : throw new ArgumentException($"{name}: {Bars} bars do not repeat evenly in {bars}.", nameof(bars));

    public Waveform Render()
    {
        int frames = Bars * Harmony.BarFrames;
        var mix = new Waveform(frames, IsStereo);
        var line = new Waveform(frames, IsStereo);
        var send = new Waveform(frames);
        var random = new Random(Bars);
        foreach (var track in Tracks)
        {
            line.Clear();
            track.AddTo(line, Harmony, random);
            float gain = Decibels.ToGain(track.Loudness - line.Loudness(LoudnessWindow));
            mix.Add(line, gain);
            send.Add(line.Left, 0, gain * track.Instrument.Reverb / 2);
            send.Add(line.Right, 0, gain * track.Instrument.Reverb / 2);
        }
        Reverb.Add(send, mix, Hall, 0.6f, loops: true);
        mix.Amplify(1);
        return mix;
    }
}
