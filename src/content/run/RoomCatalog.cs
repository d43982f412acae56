namespace Korvan.Content;

/// <summary>Knows how each boss, special and tutorial room is furnished. Flows leave out those that are not.</summary>
public sealed class RoomCatalog
{
    private readonly Dictionary<string, Action<Room>> furnishings = [];

    private RoomCatalog() { }

    public static RoomCatalog All { get; } = Gather();

    /// <summary>Says what to add to a room once it holds all that its map and its kind give it.</summary>
    /// <param name="map">Such as "court/special-s101" or "foundry/boss".</param>
    public void Furnish(string map, Action<Room> furnish) => furnishings.Add(map, furnish);

    public Action<Room>? FurnishingOf(RoomPlan plan) => furnishings.GetValueOrDefault(plan.Name);

    private static RoomCatalog Gather()
    {
        var catalog = new RoomCatalog();
        foreach (
            var type in typeof(RoomCatalog)
                .Assembly.GetTypes()
                .Where(type => type.IsClass && type.IsAssignableTo(typeof(IRoomTable)))
        )
            ((IRoomTable)Activator.CreateInstance(type)!).Register(catalog);
        return catalog;
    }
}
