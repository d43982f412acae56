namespace Korvan.Game;

/// <summary>The states of a group of HUD widgets.</summary>
public static class HudGroup
{
    public const int Open = 0;
    public const int Hidden = 1;
}
