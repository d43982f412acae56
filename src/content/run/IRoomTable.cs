namespace Korvan.Content;

/// <summary>Furnishes some of the rooms that need more than their map. Every such class is found by this interface.</summary>
public interface IRoomTable
{
    void Register(RoomCatalog rooms);
}
