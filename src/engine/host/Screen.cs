namespace Korvan.Engine;

/// <summary>The window as the game sees it. Screen points are pixels from its lower left corner.</summary>
public static class Screen
{
    /// <summary>In pixels; kept up to date by the platform, and never zero.</summary>
    public static Vector2 Size
    {
        get => State.Size;
        set => State.Size = Vector2.Max(value, Vector2.One);
    }

    public static int Width => (int)Size.X;

    public static int Height => (int)Size.Y;

    /// <summary>The display's rate in hertz, or 0 when it is unknown.</summary>
    public static ref int RefreshRate => ref State.RefreshRate;

    /// <summary>Seconds between the last two pictures, which exceed a frame's on a slow machine. Null without a window.</summary>
    public static ref float? PictureInterval => ref State.PictureInterval;

    /// <summary>Pixels to the inch, as near as the system tells.</summary>
    public static ref float Dpi => ref State.Dpi;

    /// <summary>The part of the window that no notch or bar covers, in fractions of its size.</summary>
    public static ref Rect SafeArea => ref State.SafeArea;

    public static ref bool FullScreen => ref State.FullScreen;

    public static ref bool VerticalSync => ref State.VerticalSync;

    public static ref bool CursorVisible => ref State.CursorVisible;

    /// <summary>Whether the pointer is kept inside the window, for as long as that has the focus.</summary>
    public static ref bool ConfinesPointer => ref State.ConfinesPointer;

    /// <summary>A window size that the game asks for. The platform applies and clears it.</summary>
    public static ref Vector2? RequestedSize => ref State.RequestedSize;

    private static Values State => World.Service<Values>();

    /// <summary>The screen as one world knows it.</summary>
    private sealed class Values : Service
    {
        public Vector2 Size = new(1280, 720);
        public int RefreshRate;
        public float? PictureInterval;
        public float Dpi = 96;
        public Rect SafeArea = new(Vector2.Zero, Vector2.One);
        public bool FullScreen;
        public bool VerticalSync = true;
        public bool CursorVisible = true;
        public bool ConfinesPointer;
        public Vector2? RequestedSize;
    }
}
