namespace Korvan.Content;

/// <summary>The shop of each biome: its keeper, its wares and its benches.</summary>
public static class Shops
{
    private const int KeeperLines = 2;

    /// <summary>From this biome on, the pilot has hearts and crebuks enough for a machine that heals in full.</summary>
    private const int FirstRichBiome = 2;

    /// <summary>What each slot may offer, by weight. The first always has something to keep the pilot going.</summary>
    private static readonly Offer[][] Stock =
    [
        [Offer.Health.Times(6), Offer.Key.Times(3), Offer.Energy],
        [Offer.Chip],
        [Offer.Weapon.Times(5), Offer.Ability.Times(2)],
    ];

    public static void Furnish(Room room)
    {
        room.Fight.isShop = room.MapIcon.isMarchand = true;
        room.Entity.Add(new PlayerZone { Entered = () => _Sc_biomeMusic.instance.playShopLayer() });
        foreach (var (index, place) in room.Plan[Marker.ShopSlot].Index())
            AddSlot(room.Entity, place, Stock[index % Stock.Length]);
        var machine = room.Biome < FirstRichBiome ? Stations.VendingMachine : Stations.GreatVendingMachine;
        Template[] benches = [Stations.UpgradeBench, machine, Stations.ReloadBench];
        foreach (var (place, bench) in room.Plan[Marker.Anchor].Zip(benches))
            room.Add(bench, place);

        var lines = dialogueData.Numbered($"keeperLine{room.Biome + 1}_", KeeperLines);
        foreach (var place in room.Plan[Marker.Speaker])
            room.Add(Speakers.Character("run/keeper", "keeperName", lines), place);
    }

    private static void AddSlot(Entity room, Vector2 place, Offer[] stock)
    {
        var slot = room.AddChild("Shop slot", place).WithEntries<_Sc_shopItemObject>(stock);
        slot.AddPiece("shop-mat", SortingLayer.Floor, order: 20);
        slot.Add(
            new Light
            {
                Color = Palette.SaffronLight,
                Intensity = 0.35f,
                Radius = 9,
            }
        );
        slot.Add(
            new _Sc_spawnShopItem { passiveSpawnSoundStart = Sounds.MachineStart, passiveSpawnSound = Sounds.Unlock }
        );
    }
}
