using System.Globalization;

namespace Korvan.Engine;

/// <summary>The measures of the game's typeface in ems, known without loading any font.</summary>
public static class FontMetrics
{
    /// <summary>The height of a capital letter.</summary>
    public const float CapHeight = 0.727f;

    private const float UnlistedAdvance = 0.62f;
    private const char FirstWideCharacter = '\u2E80';

    private static readonly Dictionary<int, float> Advances = Load();

    /// <summary>How far the pen moves past a character.</summary>
    public static float Advance(char character, FontWeight weight) =>
        IsWide(character) ? 1 : Advances.GetValueOrDefault(Key(character, weight), UnlistedAdvance);

    /// <summary>Whether a character is Chinese or Japanese, and so one em wide.</summary>
    public static bool IsWide(char character) => character >= FirstWideCharacter;

    private static int Key(int character, FontWeight weight) => ((int)weight << 16) | character;

    private static Dictionary<int, float> Load()
    {
        using var reader = new StreamReader(
            typeof(FontMetrics).Assembly.GetManifestResourceStream("inter-advances.txt")!
        );
        var advances = new Dictionary<int, float>();
        while (reader.ReadLine() is { } row)
        {
            var cells = row.Split(' ');
            if (!Enum.TryParse<FontWeight>(cells[0], out var weight))
                continue;

            var first = int.Parse(cells[1], NumberStyles.HexNumber);
            for (var i = 2; i < cells.Length; i++)
                advances[Key(first + i - 2, weight)] = int.Parse(cells[i]) / 1000f;
        }
        return advances;
    }
}
