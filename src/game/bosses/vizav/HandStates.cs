namespace Korvan.Game;

/// <summary>The animation states of Vizav's hands and of the portals that they come out of.</summary>
public static class HandStates
{
    public const int Spawn = 0;
    public const int Idle = 1;
    public const int Death = 2;
}
