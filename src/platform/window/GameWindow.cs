using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;
using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>A resizable native window with an OpenGL 3.3 context.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    private const int UsualWidth = 1280;
    private const int UsualHeight = 720;
    private const float ShareOfDisplay = 0.8f;
    private const float UnscaledDpi = 96;

    private readonly SDL_Window* handle;
    private readonly SDL_GLContextState* context;

    /// <param name="fitsDisplay">Whether it opens at a size that suits the display, instead of 1280x720.</param>
    /// <exception cref="PlatformException">There is no display, or no OpenGL 3.3.</exception>
    public GameWindow(string title, bool fitsDisplay = false)
    {
        SDL_SetAppMetadata(title, (string?)null, (string?)null);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new PlatformException($"{title} needs a display and found none ({SDL_GetError()}).");

        RequestCoreProfile();
        var (width, height) =
            fitsDisplay && UsableArea(SDL_GetPrimaryDisplay()) is { } area
                ? SizeWithin(area.w, area.h)
                : (UsualWidth, UsualHeight);
        handle = SDL_CreateWindow(
            title,
            width,
            height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL
                | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
                | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
        );
        context = handle == null ? null : SDL_GL_CreateContext(handle);
        if (context == null)
        {
            string reason = SDL_GetError() ?? "";
            Dispose();
            throw new PlatformException(
                $"{title} needs OpenGL 3.3, which this graphics driver does not offer ({reason})."
            );
        }
        if (fitsDisplay)
            FitWithFrame();
        SDL_GL_SetSwapInterval(0);
        Gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
    }

    public GL Gl { get; }

    /// <summary>The drawable size, which on a dense display is more than the window's size in points.</summary>
    public (int Width, int Height) Pixels
    {
        get
        {
            int width,
                height;
            SDL_GetWindowSizeInPixels(handle, &width, &height);
            return (width, height);
        }
    }

    public float PixelsPerPoint => SDL_GetWindowPixelDensity(handle);

    public float Dpi => SDL_GetWindowDisplayScale(handle) is > 0 and var scale ? scale * UnscaledDpi : UnscaledDpi;

    /// <summary>The part of the window that no notch or bar covers, in fractions of its size from the lower left.</summary>
    public Rect SafeArea
    {
        get
        {
            SDL_Rect safe;
            int width,
                height;
            if (
                !SDL_GetWindowSafeArea(handle, &safe)
                || !SDL_GetWindowSize(handle, &width, &height)
                || safe.w * safe.h <= 0
            )
                return new(Vector2.Zero, Vector2.One);
            var (size, area) = (new Vector2(width, height), new Rect(safe.x, height - safe.y - safe.h, safe.w, safe.h));
            return new(area.Min / size, area.Max / size);
        }
    }

    /// <summary>In hertz; 0 if the display does not say.</summary>
    public float RefreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(handle));
            return mode == null ? 0 : mode->refresh_rate;
        }
    }

    /// <summary>False while minimised or resized to nothing.</summary>
    public bool CanBeSeen => !Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED) && Pixels is (> 0, > 0);

    public bool FullScreen
    {
        get => Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        set => SDL_SetWindowFullscreen(handle, value);
    }

    public bool CursorVisible
    {
        get => SDL_CursorVisible();
        set => _ = value ? SDL_ShowCursor() : SDL_HideCursor();
    }

    /// <summary>Whether the pointer is kept inside. It is free all the same while the window has no focus.</summary>
    public bool ConfinesPointer
    {
        get;
        set
        {
            field = value;
            SDL_SetWindowMouseGrab(handle, value);
        }
    }

    public bool VerticalSync
    {
        get;
        set
        {
            field = value;
            SDL_GL_SetSwapInterval(value ? 1 : 0);
        }
    }

    /// <summary>The 16:9 size to open at in an area: most of it, and no less than 1280x720 where that fits.</summary>
    public static (int Width, int Height) SizeWithin(int width, int height)
    {
        float largest = MathF.Min(width / 16f, height / 9f);
        int unit = (int)MathF.Min(largest, MathF.Max(largest * ShareOfDisplay, UsualHeight / 9f));
        return (16 * unit, 9 * unit);
    }

    /// <param name="path">An icon file among the assets.</param>
    public void SetIcon(string path)
    {
        using var icon = SKBitmap.Decode(Path.Combine(Assets.Folder, path));
        if (icon == null)
            return;
        fixed (SKColor* pixels = icon.Pixels)
        {
            var surface = SDL_CreateSurfaceFrom(
                icon.Width,
                icon.Height,
                SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888,
                (nint)pixels,
                icon.Width * sizeof(SKColor)
            );
            SDL_SetWindowIcon(handle, surface);
            SDL_DestroySurface(surface);
        }
    }

    public void Hide() => SDL_HideWindow(handle);

    public void Resize(int pixelsWide, int pixelsHigh) =>
        SDL_SetWindowSize(handle, (int)(pixelsWide / PixelsPerPoint), (int)(pixelsHigh / PixelsPerPoint));

    /// <summary>Shows what was drawn.</summary>
    public void Present() => SDL_GL_SwapWindow(handle);

    public void Dispose()
    {
        if (context != null)
            SDL_GL_DestroyContext(context);
        if (handle != null)
            SDL_DestroyWindow(handle);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(handle) & flag) != 0;

    /// <summary>Which display the window is on, and how thick its frame is, are known only once it is shown.</summary>
    private void FitWithFrame()
    {
        if (UsableArea(SDL_GetDisplayForWindow(handle)) is not { } area)
            return;
        var (top, left, bottom, right) = (0, 0, 0, 0);
        SDL_GetWindowBordersSize(handle, &top, &left, &bottom, &right);
        var (roomWide, roomHigh) = (area.w - left - right, area.h - top - bottom);
        var (width, height) = SizeWithin(roomWide, roomHigh);
        SDL_SetWindowSize(handle, width, height);
        SDL_SetWindowPosition(handle, area.x + left + (roomWide - width) / 2, area.y + top + (roomHigh - height) / 2);
        SDL_SyncWindow(handle);
    }

    /// <summary>The display without its task bars and docks.</summary>
    private static SDL_Rect? UsableArea(SDL_DisplayID display)
    {
        SDL_Rect area;
        return SDL_GetDisplayUsableBounds(display, &area) && area is { w: > 0, h: > 0 } ? area : null;
    }

    private static void RequestCoreProfile()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        // macOS offers core profiles only as forward-compatible ones.
        SDL_GL_SetAttribute(
            SDL_GLAttr.SDL_GL_CONTEXT_FLAGS,
            (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG
        );
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
    }
}
