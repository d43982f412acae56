namespace Korvan.Engine;

/// <summary>
/// Reads the notation of music. Bars are parted by <c>|</c>, and the signs of a bar share its time evenly:
/// <c>1</c>-<c>7</c> a degree, <c>a</c>-<c>g</c> the same an octave lower, <c>A</c>-<c>G</c> an octave higher,
/// <c>#</c> the bar's chord, <c>x</c> and <c>o</c> a hard and a soft drum stroke, <c>-</c> holds, <c>.</c> rests.
/// </summary>
internal static class Pattern
{
    /// <summary>A sign with its start and length, in bars.</summary>
    public readonly record struct Note(char Sign, double Start, double Length);

    /// <summary>The notes of a number of bars, with the pattern repeated as often as it takes.</summary>
    public static List<Note> Read(string pattern, int barCount)
    {
        string[] bars = pattern.Replace(" ", "").Split('|');
        var notes = new List<Note>();
        for (int bar = 0; bar < barCount; bar++)
        {
            string signs = bars[bar % bars.Length];
            double step = 1.0 / signs.Length;
            for (int i = 0; i < signs.Length; i++)
            {
                if (signs[i] == '-' && notes.Count > 0)
                    notes[^1] = notes[^1] with { Length = notes[^1].Length + step };
                else
                    notes.Add(new Note(signs[i], bar + i * step, step));
            }
        }
        notes.RemoveAll(note => note.Sign == '.');
        return notes;
    }

    public static int Degree(char sign) =>
        sign switch
        {
            >= '1' and <= '7' => sign - '1',
            >= 'a' and <= 'g' => sign - 'a' - Harmony.Degrees,
            >= 'A' and <= 'G' => sign - 'A' + Harmony.Degrees,
            _ => throw new FormatException($"'{sign}' is not a note."),
        };
}
