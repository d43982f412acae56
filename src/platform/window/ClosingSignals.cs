using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>Lets the game save what it does on quitting when the system, and not the player, ends it.</summary>
/// <remarks>
/// Signals come in flocks, as when a terminal is closed. So make this after the window, and dispose it after the world,
/// whose end they would cut short.
/// </remarks>
public sealed unsafe partial class ClosingSignals : IDisposable
{
    private readonly List<PosixSignalRegistration> registrations =
    [
        PosixSignalRegistration.Create(PosixSignal.SIGINT, CloseWindow),
        PosixSignalRegistration.Create(PosixSignal.SIGTERM, CloseWindow),
        PosixSignalRegistration.Create(PosixSignal.SIGHUP, CloseWindow),
    ];

    /// <summary>Whether the system has asked the game to end. Nobody may be there then to answer a question.</summary>
    public static bool HasCome { get; private set; }

    public ClosingSignals()
    {
        if (SDL_GetCurrentVideoDriver() == "x11")
            XSetIOErrorHandler(&OnDisplayLost);
    }

    public void Dispose() => registrations.ForEach(registration => registration.Dispose());

    private static void CloseWindow(PosixSignalContext signal)
    {
        HasCome = true;
        var quit = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        signal.Cancel = SDL_PushEvent(&quit);

        // Windows ends the program as soon as the signal of a closed console has been answered.
        if (signal.Cancel && OperatingSystem.IsWindows() && signal.Signal != PosixSignal.SIGINT)
            Thread.Sleep(Timeout.Infinite);
    }

    /// <summary>The program ends as soon as this returns.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnDisplayLost(nint display)
    {
        Log.Warning("The display is gone.");
        if (World.IsOpen)
            World.Current.Dispose();
        return 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);
}
