namespace Korvan.Game;

/// <summary>The language on screen, and texts in it for code that has no label of its own.</summary>
public static class Texts
{
    public const int English = 1;

    /// <summary>The language tag of each column of the tables, from column 1.</summary>
    public static IReadOnlyList<string> LanguageTags { get; } = ["en", "fr", "es", "de", "zh-TW", "zh-CN", "nl", "ja"];

    /// <summary>The column shown: the chosen language, or English where the system has no font for that.</summary>
    public static int Language
    {
        get
        {
            var chosen = _Sc_OptionsToSave.Exists ? _Sc_OptionsToSave.instance.languageUsed : English;
            var known = chosen >= English && chosen <= LanguageTags.Count;
            return known && Fonts.TryUse(LanguageTags[chosen - 1]) ? chosen : English;
        }
    }

    /// <summary>Each character of the texts in the language shown, with its capital.</summary>
    public static string Alphabet
    {
        get
        {
            int column = Language;
            string all = string.Concat(
                from table in textDatas.All
                from line in table.datas
                select line.Split('@').ElementAtOrDefault(column)
            );
            return string.Concat(all.Union(all.ToUpperInvariant()));
        }
    }

    /// <summary>The text of a key with its line breaks, or the empty string.</summary>
    public static string Get(string key) => Get(key, Language);

    public static string Get(string key, int language) =>
        textDatas.Find(textDatas.All, key, language) is { } cells ? Unescape(cells[language]) : "";

    public static bool Has(string key) => textDatas.Find(textDatas.All, key, English) != null;

    internal static string Unescape(string cell) => cell.Replace("\\n", "\n");
}
