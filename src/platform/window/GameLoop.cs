using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>Runs the open world in a window: device events in, logic frames at the game's rate, a picture out.</summary>
public sealed unsafe class GameLoop : IDisposable
{
    private readonly GameWindow window;
    private readonly GameRenderer renderer;
    private readonly DeskDriver desk;
    private readonly PadDriver pads = new();
    private readonly FramePacer pacer = new();
    private readonly Stopwatch clock = Stopwatch.StartNew();
    private bool wasFullScreen;
    private TimeSpan? lastPicture;

    /// <summary>Tells the open world about the machine, so make the loop before the first scene.</summary>
    /// <param name="art">See <see cref="StartScreen"/>.</param>
    public GameLoop(GameWindow window, RasterLibrary art)
    {
        this.window = window;
        renderer = new GameRenderer(window.Gl, art);
        desk = new DeskDriver(window);
        App.SystemLanguage = Machine.Language;
        App.Browser = Machine.Browse;
        App.Settling += Settle;
        App.FinishWork = renderer.FinishGlyphs;
        World.Service<Sweeper>();
        MeasureScreen();
    }

    /// <inheritdoc cref="GameRenderer.LateGlyphs"/>
    public int LateGlyphs => renderer.LateGlyphs;

    /// <summary>Returns when the game quits or the window is closed.</summary>
    public void Run()
    {
        while (!App.QuitRequested)
        {
            SDL_DelayPrecise((ulong)(pacer.SecondsUntilDue(clock.Elapsed.TotalSeconds) * 1e9));
            int rate = Math.Max(App.FrameRate, 1);
            for (
                int frames = pacer.TakeDueFrames(clock.Elapsed.TotalSeconds, rate);
                frames > 0 && !App.QuitRequested;
                frames--
            )
                Tick(1f / rate);
            pads.RunMotors();
            ApplyScreenSettings();
            Draw();
        }
    }

    /// <summary>Runs one logic frame on the events that are waiting.</summary>
    public void Tick(float seconds)
    {
        HandleEvents();
        World.Current.Tick(seconds);
    }

    /// <summary>Shows the world as it stands.</summary>
    public void Draw()
    {
        if (!window.CanBeSeen)
            return;
        var (width, height) = window.Pixels;
        renderer.PrepareGlyphs();
        renderer.Render(width, height);
        window.Present();
        var now = clock.Elapsed;
        Screen.PictureInterval = (float?)(now - lastPicture)?.TotalSeconds;
        lastPicture = now;
    }

    public void Dispose()
    {
        pads.Dispose();
        renderer.Dispose();
    }

    private void HandleEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            desk.Handle(e);
            pads.Handle(e);
            HandleWindowEvent(e.Type);
            // A frame knows one place of the pointer, which must be where the button moved. The rest waits for the next.
            if (e.Type is SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP)
                return;
        }
    }

    private void HandleWindowEvent(SDL_EventType type)
    {
        switch (type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                App.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Input.Devices.ReleaseAll();
                App.InBackground = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                App.InBackground = false;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED or SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED:
                MeasureScreen();
                break;
            // The desktop can switch the window too, and the game's setting follows it.
            case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN or SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                Screen.FullScreen = wasFullScreen = window.FullScreen;
                break;
        }
    }

    private void MeasureScreen()
    {
        var (width, height) = window.Pixels;
        Screen.Size = new Vector2(width, height);
        Screen.RefreshRate = (int)MathF.Round(window.RefreshRate);
        Screen.Dpi = window.Dpi;
        Screen.SafeArea = window.SafeArea;
    }

    private void ApplyScreenSettings()
    {
        if (Screen.FullScreen != wasFullScreen)
            window.FullScreen = wasFullScreen = Screen.FullScreen;
        if (Screen.VerticalSync != window.VerticalSync)
            window.VerticalSync = Screen.VerticalSync;
        if (Screen.CursorVisible != window.CursorVisible)
            window.CursorVisible = Screen.CursorVisible;
        if (Screen.ConfinesPointer != window.ConfinesPointer)
            window.ConfinesPointer = Screen.ConfinesPointer;
        if (Screen.RequestedSize is { X: >= 1, Y: >= 1 } size)
            window.Resize((int)size.X, (int)size.Y);
        Screen.RequestedSize = null;
    }

    private void Settle()
    {
        renderer.Settle();
        // The scene that was left goes now, and the new one grows old now, rather than in the first fight.
        ScratchMemory.Release();
    }
}
