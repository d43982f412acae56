namespace Korvan.Engine;

/// <summary>
/// Layered tones that play notes. Their frequencies are multiples of the note's, but in a drum stroke plain hertz.
/// </summary>
public sealed record Instrument(params Tone[] Tones)
{
    /// <summary>Whether a note sounds for as long as it is written, where a struck one simply dies away.</summary>
    public bool Sustains { get; init; }

    /// <summary>How fast a held note relaxes: at 1, to half its strength in a second.</summary>
    public float Droop { get; init; }

    /// <summary>How much of it goes to the hall.</summary>
    public float Reverb { get; init; } = 0.3f;

    /// <summary>The strength of its echoes, a dotted eighth apart and from side to side.</summary>
    public float Echo { get; init; }

    internal float[] Render(float hertz, float seconds, Random random)
    {
        var tones = Tones
            .Select(tone => Sustains ? tone.Hold(MathF.Max(0, seconds - tone.AttackTime)) : tone)
            .Select(tone => tone with { Hertz = tone.Hertz * hertz })
            .ToArray();
        var waveform = new Waveform(Waveform.FramesIn(tones.Max(tone => tone.End)));
        foreach (var tone in tones)
            tone.AddTo(waveform, random);
        for (int i = 0; i < waveform.Frames && Droop > 0; i++)
            waveform.Left[i] /= 1 + Droop * i / Waveform.Rate;
        return waveform.Left;
    }
}
