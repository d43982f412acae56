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
    private const float Unevenness = 0.2f;

    /// <summary>Whether degree 1 is the root of the bar's chord, as in a bass line, instead of the key note.</summary>
    public bool FollowsChords { get; init; }

    /// <summary>From -1 (left) to 1 (right).</summary>
    public float Pan { get; init; }

    private (int From, int To) Span { get; init; } = (0, int.MaxValue);

    /// <summary>Plays only from one bar up to another, counted from 0.</summary>
    public Track During(int fromBar, int toBar) => this with { Span = (fromBar, toBar) };

    internal void AddTo(Waveform target, Harmony harmony, Random random)
    {
        int barFrames = harmony.BarFrames;
        var rendered = new Dictionary<(float Hertz, int Frames), float[]>();
        foreach (var note in Pattern.Read(Notes, Span.From, Math.Min(Span.To, target.Frames / barFrames)))
        foreach (var (hertz, pan) in Voices(note, harmony))
        {
            int frames = Instrument.Sustains ? (int)Math.Round(note.Length * barFrames) : 0;
            if (!rendered.TryGetValue((hertz, frames), out float[]? samples))
                rendered[(hertz, frames)] = samples = Instrument.Render(hertz, (float)frames / Waveform.Rate, random);

            int start = (int)Math.Round(note.Start * barFrames);
            float gain = (note.Sign == 'o' ? SoftStroke : 1) * (1 - Unevenness * random.NextSingle());
            target.Add(samples, start, gain, pan);
            for (int echo = 1; echo <= Echoes && Instrument.Echo > 0; echo++)
            {
                gain *= Instrument.Echo;
                target.Add(samples, start + (int)(echo * EchoBars * barFrames), gain, echo % 2 == 0 ? 0.8f : -0.8f);
            }
        }
    }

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
