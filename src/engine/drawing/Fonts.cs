namespace Korvan.Engine;

/// <summary>Chooses the system font for the characters that the game's own typeface lacks.</summary>
public static class Fonts
{
    /// <summary>Every text that is looked up asks, and a search of the system's fonts is slow.</summary>
    private static readonly Dictionary<string, bool> Answers = [];

    /// <summary>The language whose forms of Chinese and Japanese characters are drawn, such as "ja" or "zh-TW".</summary>
    public static string Language { get; private set; } = "en";

    /// <summary>Set by the platform: whether this machine can show a language. Without a screen, all can be shown.</summary>
    public static Func<string, bool>? CanShow
    {
        get;
        set
        {
            field = value;
            Answers.Clear();
        }
    }

    /// <summary>Set by the content: the text, in the language in use, that must be ready to draw before it is shown.</summary>
    public static Func<IEnumerable<Lettering>> Expected { get; set; } = () => [];

    /// <summary>Switches to a language. When no font has its characters, gives false, and logs once what to install.</summary>
    public static bool TryUse(string language)
    {
        if (!Answers.TryGetValue(language, out bool canShow))
        {
            Answers[language] = canShow = CanShow?.Invoke(language) != false;
            if (!canShow)
                Log.Warning(
                    $"No installed font can show the language '{language}'. Install Noto Sans CJK (on Debian: fonts-noto-cjk)."
                );
        }
        if (canShow)
            Language = language;
        return canShow;
    }
}
