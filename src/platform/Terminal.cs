using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>Where the program's own words go. Windows gives a program with a window no console, not even its terminal's.</summary>
public static partial class Terminal
{
    private const int ParentProcess = -1;

    /// <summary>Joins the terminal that started the program, if one did. Call it before anything is written.</summary>
    public static void Attach()
    {
        if (OperatingSystem.IsWindows())
            AttachConsole(ParentProcess);
    }

    /// <summary>Says why the game cannot start: in a message box too, where the line would be lost.</summary>
    public static unsafe void ReportFailure(string title, string message)
    {
        Console.Error.WriteLine(message);
        if (OperatingSystem.IsWindows() && Console.OpenStandardError() == Stream.Null)
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, window: null);
    }

    [LibraryImport("kernel32")]
    private static partial int AttachConsole(int process);
}
