namespace Korvan.Game;

/// <summary>Tells the run's statistics that a room has been cleared.</summary>
public static class OnRoomVisitedDelegate
{
    public static event Action? onRoomVisited;

    public static void ClearedRoom() => onRoomVisited?.Invoke();
}
