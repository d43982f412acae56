using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>What the operating system knows about the player, and does for the game.</summary>
public static unsafe class Machine
{
    /// <summary>The player's first language as a tag such as "fr-CA"; English if the system names none.</summary>
    public static string Language
    {
        get
        {
            int count = 0;
            var locales = SDL_GetPreferredLocales(&count);
            string? language = count > 0 ? PtrToStringUTF8(locales[0]->language) : "en";
            string? country = count > 0 ? PtrToStringUTF8(locales[0]->country) : null;
            SDL_free(locales);
            return country == null ? $"{language}" : $"{language}-{country}";
        }
    }

    /// <summary>The system's usual place for a program's data. It may not exist yet.</summary>
    public static string DataFolder(string program) =>
        Path.Combine(
            Environment.GetFolderPath(
                Environment.SpecialFolder.LocalApplicationData,
                Environment.SpecialFolderOption.DoNotVerify
            ),
            program
        );

    internal static void Browse(Uri page)
    {
        if (!SDL_OpenURL(page.AbsoluteUri))
            Log.Warning($"Cannot open {page}: {SDL_GetError()}");
    }
}
