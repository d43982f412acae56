namespace Korvan.Content;

/// <summary>The drawing order of the screen canvases that stand above or below all of a scene's own.</summary>
public static class ScreenOrder
{
    public const int DeathOverlay = -10;
    public const int TouchControls = 5;
    public const int Toast = 40;
    public const int Crosshair = 45;
    public const int Backdrop = 48;
    public const int Menus = 50;
    public const int Curtain = 80;
    public const int Cheats = 800;
    public const int Splash = 900;
    public const int Loading = 1000;
}
