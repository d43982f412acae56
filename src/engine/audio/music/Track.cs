namespace Korvan.Engine;

/// <summary>One instrument's line in a <see cref="Score"/>.</summary>
/// <param name="Notes">The notation that <see cref="Pattern"/> describes.</param>
/// <param name="Loudness">Decibels; the line is measured and set to this, whatever its instrument.</param>
public sealed record Track(Instrument Instrument, string Notes, float Loudness, int Octave = 0)
{
    private const int Echoes = 3;
    private const float EchoBars = 3f / 16;
    private const float SoftStroke = 0.45f;
    private const float ChordSpread = 0.6f;
    private const float Unevenness = 0.15f;
    private const float OffBeat = 0.8f;

    /// <summary>A drum has this many strokes to choose from, since the ear catches a noise that comes back exactly.</summary>
    private const int StrokeTakes = 3;

    /// <summary>Whether degree 1 is the root of the bar's chord, as in a bass line, instead of the key note.</summary>
    public bool FollowsChords { get; init; }

    /// <summary>From -1 (left) to 1 (right).</summary>
    public float Pan { get; init; }

    internal void AddTo(Waveform target, Harmony harmony, int bars, Random random)
    {
        int barFrames = harmony.BarFrames;
        var rendered = new Dictionary<(float Hertz, int Frames, int Take), float[]>();
        foreach (var note in Pattern.Read(Notes, bars))
        foreach (var (hertz, pan) in Voices(note, harmony))
        {
            int frames = Instrument.Sustains ? (int)Math.Round(note.Length * barFrames) : 0;
            var key = (hertz, frames, note.Sign is 'x' or 'o' ? random.Next(StrokeTakes) : 0);
            if (!rendered.TryGetValue(key, out float[]? samples))
                rendered[key] = samples = Instrument.Render(hertz, (float)frames / Waveform.Rate, random);

            int start = (int)Math.Round(note.Start * barFrames);
            float gain = Accent(note) * (1 - Unevenness * random.NextSingle());
            target.Add(samples, start, gain, pan);
            for (int echo = 1; echo <= Echoes && Instrument.Echo > 0; echo++)
            {
                gain *= Instrument.Echo;
                target.Add(samples, start + (int)(echo * EchoBars * barFrames), gain, echo % 2 == 0 ? 0.8f : -0.8f);
            }
        }
    }

    /// <summary>Short notes between the beats are played more lightly.</summary>
    private static float Accent(Pattern.Note note) =>
        note.Sign switch
        {
            'x' => 1,
            'o' => SoftStroke,
            _ => note.Length * Harmony.BeatsInBar < 1 && note.Start * Harmony.BeatsInBar % 1 > 0 ? OffBeat : 1,
        };

    private IEnumerable<(float Hertz, float Pan)> Voices(Pattern.Note note, Harmony harmony)
    {
        int root = harmony.RootAt((int)note.Start);
        float Hertz(int degree) => harmony.Hertz(degree + Octave * Harmony.Degrees);

        // Chord notes are folded into one octave, so that each voice moves by small steps from chord to chord.
        static int Fold(int degree) => (degree + Harmony.Degrees) % Harmony.Degrees;

        return note.Sign switch
        {
            'x' or 'o' => [(1, Pan)],
            '#' =>
            [
                (Hertz(Fold(root)), 0),
                (Hertz(Fold(root + 2)), -ChordSpread),
                (Hertz(Fold(root + 4)), ChordSpread),
            ],
            _ => [(Hertz(Pattern.Degree(note.Sign) + (FollowsChords ? root : 0)), Pan)],
        };
    }
}
