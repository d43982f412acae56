namespace Korvan.Content;

/// <summary>The fight room whose barrels all hold powder, and nothing else.</summary>
public sealed class PowderStore : IRoomTable
{
    public void Register(RoomCatalog rooms) =>
        rooms.Furnish(
            "court/fight-powder-store",
            room => room.Dressing.GetAllInChildren<_Sc_Baril>().ForEach(barrel => barrel.isRandom = false)
        );
}
