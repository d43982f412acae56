namespace Korvan.Engine;

/// <summary>What the layers of one piece share, so that they fit together: tempo, key and chord progression.</summary>
/// <param name="Tempo">Beats a minute, four to the bar.</param>
/// <param name="Key">The key note, in semitones above middle C.</param>
/// <param name="Scale">The seven degrees, in semitones above the key note.</param>
/// <param name="Chords">The root degree of each bar's chord, as digits; blanks are ignored, and it repeats.</param>
public sealed record Harmony(float Tempo, int Key, int[] Scale, string Chords)
{
    public const int Degrees = 7;
    public const int BeatsInBar = 4;

    private const float MiddleC = 261.63f;

    /// <summary>A whole number, so that layers of different lengths never drift apart.</summary>
    public int BarFrames => Waveform.FramesIn(BeatsInBar * 60 / Tempo);

    /// <summary>The root of a bar's chord in degrees from the key note, taken from below when that is nearer.</summary>
    public int RootAt(int bar)
    {
        string roots = Chords.Replace(" ", "");
        int root = roots[bar % roots.Length] - '1';
        return root > 4 ? root - Degrees : root;
    }

    /// <summary>The frequency of a degree, counted from 0 at the key note and on through the octaves both ways.</summary>
    public float Hertz(int degree)
    {
        int octave = (int)MathF.Floor((float)degree / Degrees);
        return MiddleC * MathF.Pow(2, octave + (Key + Scale[degree - octave * Degrees]) / 12f);
    }
}
