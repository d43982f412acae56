/*
 * Lays out pickups, chests and stations and brings the pilot to them. Each scenario starts an
 * arena, spawns what it shows, hands out money through Give where it is needed, and runs long
 * enough for cards or menus to appear. Give and Sell are shared helpers; Give works on the money
 * manager of the running game, so it comes after the arena has started.
 */
namespace Korvan.Tools;

/// <summary>Moments that show pickups, their cards and the stations.</summary>
public static class LootScenarios
{
    private const int Savings = 1000;

    [Scenario("shop")]
    public static void Shop(Host host)
    {
        var shop = host.StartArena(0, "shop");
        // The pilot enters 3 units left of and 2 below the second shop slot, close to its goods
        // without standing on them.
        shop.Enter(shop.Plan[Marker.ShopSlot][1] + new Vector2(-3, -2));
        Give(Savings);
        host.Seconds(2);
    }

    [Scenario("vending-machine")]
    public static void VendingMachine(Host host)
    {
        host.StartArena();
        Stations.VendingMachine.Spawn(new Vector2(-20, 0));
        Stations.GreatVendingMachine.Spawn(new Vector2(20, 0));
        Pickups.GreatHealthPack.Spawn(new Vector2(3, 0));
        Give(Savings);
        host.Seconds(1);
    }

    [Scenario("item-card")]
    public static void ItemCard(Host host)
    {
        host.StartArena();
        // This pickup is priced after it is placed, through the Sell helper below, while the next
        // one is marked as coming from a shop as it is placed.
        Loot.Place(EffectTags.WeaponPickUpObject, new(3, 0), Rarity.Legendary)!.Require<_Sc_weaponObject>().Sell();
        Loot.Place(EffectTags.HealthPickUp, new(-26, -10), fromShop: true);
        Loot.Place(EffectTags.EnergyPickUp, new(-18, -10));
        Loot.Place(EffectTags.KeyPickUp, new(-10, -10));
        // Each rarity gets its own column, chips in the upper row and weapons in the lower: rarity
        // 2 stands at x = 10 + 8 * 2 = 26.
        for (int rarity = Rarity.Common; rarity <= Rarity.Legendary; rarity++)
        {
            Loot.Place(EffectTags.PucePickUp, new(10 + 8 * rarity, -10), rarity);
            Loot.Place(EffectTags.WeaponPickUpObject, new(10 + 8 * rarity, -18), rarity);
        }
        host.Seconds(1);
    }

    /// <summary>In a fight a name tag stands in for the card.</summary>
    [Scenario("item-tag")]
    public static void ItemTag(Host host)
    {
        host.StartArena();
        Loot.Place(EffectTags.WeaponPickUpObject, new(3, 0), Rarity.Legendary);
        // The combat flag is set by hand, since it is what makes the tag stand in for the card;
        // the dummy gives the scene an opponent.
        Pause.instance.inCombat = true;
        host.SpawnDummy(new(12, 4));
        host.Seconds(1);
    }

    [Scenario("treasure-room")]
    public static void TreasureRoom(Host host)
    {
        host.StartArena(0, "treasure");
        host.Seconds(3);
    }

    [Scenario("chests")]
    public static void ChestsAndStations(Host host)
    {
        host.StartArena();
        Template[] chests = [Chests.Rare, Chests.Locked, Chests.Plain, Chests.AgainstTheClock(90), Chests.Challenge()];
        // Five chests stand 16 apart from x = -32 to 32, and the three stations below them run
        // from -40 to -8.
        foreach (var (index, chest) in chests.Index())
            chest.Spawn(new Vector2(-32 + 16 * index, 4));
        Template[] stations = [Stations.VendingMachine, Stations.ReloadBench, Stations.UpgradeBench];
        foreach (var (index, station) in stations.Index())
            station.Spawn(new Vector2(-40 + 16 * index, -20));
        for (int currency = Currency.Crebuks; currency <= Currency.Feraille; currency++)
            _Sc_debugMoneySpawner.instance.instantiateMoney(new(24, -14), currency, 8);
        host.Seconds(0.3f);
        // Interact is tapped while the pilot is still at the starting place, so it acts on what is
        // within reach there. Only then is the pilot moved, and the last wait lets the opening
        // play on.
        host.Input.Tap("Interact");
        host.Seconds(0.1f);
        host.MovePlayer(new(12, -6));
        host.Seconds(1.1f);
    }

    [Scenario("reload-bench")]
    public static void ReloadBench(Host host)
    {
        // The ability is given before the bench is spawned, so the bench finds one to work on.
        host.StartArena()._sc_tacticalAbilityLauncher.changeAbility(AbilityBook.OfRarity(Rarity.Epic)[0].Copy());
        Stations.ReloadBench.Spawn(new Vector2(0, 4));
        Give(0, scrap: 7);
        host.Seconds(0.5f);
    }

    /// <summary>The menu is open on a weapon with two slots, one of them filled, and takes input.</summary>
    [Scenario("weapon-upgrade")]
    public static void WeaponUpgrade(Host host)
    {
        host.StartArena();
        Stations.UpgradeBench.Spawn(new Vector2(0, 4));
        // The chip and the money are in place before the menu opens, so it shows the filled slot
        // and what can be paid for. The wait after the tap is long enough for the menu to take
        // input.
        Sc_ChipSlots.instance.forceEquipChip(0, Chips.Named("explosion"));
        Give(Savings, scrap: 20);
        host.Seconds(0.2f);
        host.Input.Tap("Interact");
        host.Seconds(1.8f);
    }

    /// <summary>The same menu, for a weapon with every slot open.</summary>
    [Scenario("weapon-upgrade-done")]
    public static void WeaponUpgraded(Host host)
    {
        WeaponUpgrade(host);
        // The slot count is changed behind the open menu, which does not learn of it by itself, so
        // setInfos must follow to fill it again.
        Sc_Cerveau.instance.sc_player_fire.myWeaponData!.puceSlotNumber = _Sc_weaponData.MostSlots;
        _Sc_weaponUpgradeMenu.instance.setInfos(fromUpgrade: true);
    }

    public static void Give(int crebuks, int scrap = 0) =>
        _Sc_moneyManager.instance.addMoney(crebuks, 0, scrap, Multiplier: false);

    /// <summary>Puts a price on a pickup, as a shop does.</summary>
    public static void Sell(this PricedPickUp pickup)
    {
        // The flag goes first, because checkPrice is called to act on it.
        pickup.hasPrice = true;
        pickup.checkPrice();
    }
}
