using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>Where the program's own words go. Windows gives a program with a window no console, not even its terminal's.</summary>
public static partial class Terminal
{
    private const int ParentProcess = -1;

    /// <summary>False when the game was started from the desktop. Outside Windows its output then goes to some log.</summary>
    private static bool HasReader =>
        OperatingSystem.IsWindows()
            ? Console.OpenStandardError() != Stream.Null
            : !(Console.IsInputRedirected && Console.IsOutputRedirected && Console.IsErrorRedirected);

    /// <summary>Joins the terminal that started the program, if one did. Call it before anything is written.</summary>
    public static void Attach()
    {
        if (OperatingSystem.IsWindows())
            AttachConsole(ParentProcess);
    }

    /// <summary>Writes a line, unless the terminal has been closed: that must not end the game before it has saved.</summary>
    public static void Write(string line)
    {
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (IOException) { }
    }

    /// <summary>Says what went wrong at the start or the end: in a message box too, where nobody would see the line.</summary>
    /// <param name="title">The box's title.</param>
    /// <param name="message">A sentence for the player.</param>
    /// <param name="mayWait">Whether there may be a box, which waits for a click.</param>
    public static unsafe void ReportFailure(string title, string message, bool mayWait = true)
    {
        Write(message);
        if (mayWait && !HasReader)
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, window: null);
    }

    [LibraryImport("kernel32")]
    private static partial int AttachConsole(int process);
}
