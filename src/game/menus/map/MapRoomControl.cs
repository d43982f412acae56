namespace Korvan.Game;

/// <summary>A room's place in the focus order. The keys that pan the map move the focus elsewhere, but not here.</summary>
public sealed class MapRoomControl : Selectable
{
    protected override Selectable? FindNeighbour(MoveDirection direction) =>
        FullMapCameraPos.Pan == Vector2.Zero ? base.FindNeighbour(direction) : null;
}
