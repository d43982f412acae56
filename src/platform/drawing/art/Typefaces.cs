using SkiaSharp;

namespace Korvan.Platform;

/// <summary>Inter in each weight, and the system's fonts for the characters that it lacks.</summary>
public sealed class Typefaces
{
    private static readonly Dictionary<FontWeight, SKTypeface> Inter = Enum.GetValues<FontWeight>()
        .ToDictionary(weight => weight, Read);

    /// <summary>The system font found last, which is tried first: a search is slow, and a text keeps to one script.</summary>
    private readonly Dictionary<(string Language, bool Heavy), SKTypeface> fallbacks = [];

    /// <summary>Whether some font has the script of a language such as "ja".</summary>
    public static bool CanShow(string language)
    {
        int? sample = language switch
        {
            ['j', 'a', ..] => 'の',
            ['z', 'h', ..] => '語',
            _ => null,
        };
        return sample == null
            || SKFontManager.Default.MatchCharacter(familyName: null, [language], sample.Value) != null;
    }

    /// <summary>A new font, for the caller to dispose, that has the character if any does.</summary>
    public SKFont FontFor(int codePoint, FontWeight weight, float size, string language)
    {
        var font = new SKFont(Inter[weight], size) { Hinting = SKFontHinting.None, Subpixel = true };
        if (font.ContainsGlyph(codePoint))
            return font;

        bool heavy = weight >= FontWeight.SemiBold;
        var key = (language, heavy);
        if (fallbacks.TryGetValue(key, out var last))
            font.Typeface = last;

        var style = heavy ? SKFontStyle.Bold : SKFontStyle.Normal;
        if (
            !font.ContainsGlyph(codePoint)
            && SKFontManager.Default.MatchCharacter(familyName: null, style, [language], codePoint) is { } match
        )
            font.Typeface = fallbacks[key] = match;
        font.Embolden = heavy && !font.Typeface.IsBold;
        return font;
    }

    private static SKTypeface Read(FontWeight weight)
    {
        string path = Path.Combine(Assets.Folder, "fonts", $"Inter-{weight}.ttf");
        return SKTypeface.FromData(SKData.CreateCopy(File.ReadAllBytes(path)));
    }
}
