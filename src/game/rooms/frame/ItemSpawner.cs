namespace Korvan.Game;

/// <summary>Draws one of the entries among its children by weight, and drops that entry's item.</summary>
public abstract class ItemSpawner<TEntry> : Component
    where TEntry : ItemEntry
{
    private const float PlaceRadius = 3;

    public List<TEntry> Items => [.. Entity.Children.ToArray().Select(child => child.Get<TEntry>()).OfType<TEntry>()];

    /// <summary>Drops one item of the kind named at the spawner's place, now.</summary>
    public abstract void spawnItem(Template? template, Entity spawnPoint, TEntry entry, string itemName);

    protected virtual TEntry? Draw() => ItemEntry.Draw(Items);

    protected void DrawAndDrop(Wait delay)
    {
        if (Draw() is not { } drawn)
            return;

        RunAfter(
            delay,
            () =>
            {
                if ((drawn == null ? Items.FirstOrDefault() : drawn) is { } entry)
                    spawnItem(entry.objectToSpawn, entry.Entity, entry, entry.objectName);
            }
        );
    }

    /// <summary>Arms a pickup here, under a parent. Gives its root, or null for an unknown kind or an empty pool.</summary>
    protected Entity? Place(string kind, Entity? parent, int? rarity = null, bool fromShop = false)
    {
        ClearPlace();
        var item = ItemEntry.IsKind(kind) ? Loot.Place(kind, Position, rarity, fromShop) : null;
        item?.SetParent(parent);
        return item;
    }

    /// <summary>Of two finds in one place, only one could be taken. The other is mostly gear that the player gave up for the last one.</summary>
    private void ClearPlace()
    {
        foreach (var pickUp in Scene.All<PricedPickUp>())
            if (!pickUp.Entity.IsWithin(Entity) && Vector2.Distance(pickUp.myParent.Position, Position) < PlaceRadius)
                pickUp.SlideAside();
    }
}
