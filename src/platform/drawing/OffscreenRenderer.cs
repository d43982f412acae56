using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>The real renderer without a display, for pictures made by tools and tests.</summary>
public sealed class OffscreenRenderer : IDisposable
{
    private readonly GameWindow window;

    /// <exception cref="PlatformException">There is no OpenGL 3.3, not even in software.</exception>
    public OffscreenRenderer()
    {
        // Only Linux can draw with no display at all; elsewhere a window shows for a moment.
        if (OperatingSystem.IsLinux())
            SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "offscreen", SDL_HintPriority.SDL_HINT_OVERRIDE);
        window = new GameWindow("Korvan");
        Renderer = new GameRenderer(window.Gl, RasterLibrary.OfAllArt(CacheFolder));
    }

    /// <summary>Beside the program, since tools and tests have no lasting data folder.</summary>
    public static string CacheFolder { get; } = Path.Combine(AppContext.BaseDirectory, "cache");

    public GameRenderer Renderer { get; }

    /// <summary>Draws one frame at the size of the game's screen, and waits until it is finished.</summary>
    public void Render()
    {
        if (window.Pixels != (Screen.Width, Screen.Height))
            window.Resize(Screen.Width, Screen.Height);
        Renderer.Render(Screen.Width, Screen.Height);
        window.Gl.Finish();
    }

    /// <summary>Draws a picture that was composed earlier, and waits until it is finished.</summary>
    public void Render(Picture composed)
    {
        Renderer.Render(composed, Screen.Width, Screen.Height);
        window.Gl.Finish();
    }

    /// <summary>The world as it stands, at the size of the game's screen.</summary>
    public SKBitmap Capture() => Renderer.Capture(Screen.Width, Screen.Height);

    public void Dispose()
    {
        Renderer.Dispose();
        window.Dispose();
    }
}
