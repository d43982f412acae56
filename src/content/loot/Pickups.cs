namespace Korvan.Content;

/// <summary>The pickups, as their pools hold them. <see cref="Placed"/> makes one to stand in a room instead.</summary>
public static class Pickups
{
    private static readonly string[] Brands = ["sun", "moon", "star"];
    private static readonly RigData ChipRig = DressedChip();

    public static readonly Template HealthPack = new(
        "Health pack",
        root =>
            root.AsPickup(
                    new _Sc_HealthPack
                    {
                        _sc_itemData = Item("health-pack", Balance.Prices.HealthPack),
                        healthPickUpSound = Sounds.HealthPickup,
                    },
                    Tags.Pickup,
                    PickupLayout.Health.Trigger,
                    PickupLayout.Health.PricedTrigger,
                    PickupLayout.Health.PriceBubble
                )
                .Shown("icons/health-pack", Palette.Heart, PickupLayout.Health.Visual, PickupLayout.Health.SecondVisual)
    );

    /// <summary>Restores every heart. It is only ever sold by a machine, so it belongs to no pool.</summary>
    public static readonly Template GreatHealthPack = HealthPack.Placed<_Sc_HealthPack>(pack =>
    {
        pack.giveFullLife = true;
        pack._sc_itemData = Item("great-health-pack", Balance.Prices.GreatHealthPack);
        pack._sc_itemData.itemRarity = Rarity.Epic;
        pack.visuals[0].Require<Rig>().Data = PickupParts.Floating("icons/great-health-pack");
    });

    public static readonly Template EnergyPack = new(
        "Energy pack",
        root =>
            root.AsPickup(
                    new _Sc_energiePack
                    {
                        _sc_itemData = Item("energy-pack", Balance.Prices.EnergyPack),
                        energieToGive = Balance.Energy.Maximum / 3,
                        energyPickUpSound = Sounds.EnergyPickup,
                        energyPickUpSound2 = Sounds.EnergyPackPickup,
                    },
                    Tags.PsymPickUp,
                    PickupLayout.Energy.Trigger,
                    PickupLayout.Energy.PricedTrigger,
                    PickupLayout.Energy.PriceBubble
                )
                .Shown(
                    "icons/energy-pack",
                    Palette.Energy,
                    PickupLayout.Energy.Visual,
                    PickupLayout.Energy.SecondVisual
                )
    );

    public static readonly Template Key = new(
        "Key",
        root =>
            root.AsPickup(
                    new _Sc_keyCollider
                    {
                        _sc_itemData = Item("key", Balance.Prices.Key),
                        pickUpSound = Sounds.KeyPickup,
                        keyFeedbackPrefab = FloatingTexts.Key,
                    },
                    Tags.KeyPickUp,
                    PickupLayout.Key.Trigger,
                    PickupLayout.Key.PricedTrigger,
                    PickupLayout.Key.PriceBubble
                )
                .Shown("icons/key", Palette.Key, PickupLayout.Key.Visual, PickupLayout.Key.SecondVisual)
    );

    public static readonly Template Chip = new(
        "Chip",
        root =>
        {
            var chip = root.AsPickup(
                new _Sc_puceObject { puceData = Chips.Common[0] },
                Tags.PuceObject,
                PickupLayout.Chip.Trigger,
                PickupLayout.Chip.PricedTrigger,
                PickupLayout.Chip.PriceBubble
            );
            root.Ensure(PickupLayout.Chip.SelectionMark, "Selection mark")
                .Glow(Palette.Ivory.WithAlpha(0.5f), 8, SortingLayer.Ground)
                .Active = false;
            root.Ensure(PickupLayout.Chip.Mesh, "Chip")
                .AsFloating(ChipRig, 0.95f)
                .Entity.Add(new _Sc_pucePickUpVisual { _sc_puceObject = chip });
        }
    );

    public static readonly Template Weapon = new(
        "Weapon",
        root =>
            root.AsPickup(
                new _Sc_weaponObject
                {
                    weaponData = Weapons.Default,
                    commonWeapons = Weapons.OfRarity(Rarity.Common),
                    epicWeapons = Weapons.OfRarity(Rarity.Epic),
                    legendaryWeapons = Weapons.OfRarity(Rarity.Legendary),
                },
                Tags.WeaponObject,
                PickupLayout.Weapon.Trigger,
                PickupLayout.Weapon.PricedTrigger,
                PickupLayout.Weapon.PriceBubble
            )
    );

    /// <summary>The pickup as one that belongs to no pool and arms itself, after <paramref name="change"/>.</summary>
    public static Template Placed<T>(this Template pickup, Action<T>? change = null)
        where T : PricedPickUp =>
        pickup.With(root =>
        {
            var item = root.GetInChildren<T>(includeInactive: true)!;
            item.fromPool = false;
            change?.Invoke(item);
        });

    public static Template PlacedWeapon(_Sc_weaponData weapon) =>
        Weapon.Placed<_Sc_weaponObject>(item => (item.weaponData, item.weaponIsRandom) = (weapon, false));

    public static Template PlacedChip(_Sc_puceData chip) =>
        Chip.Placed<_Sc_puceObject>(item => (item.puceData, item.puceIsRandom) = (chip, false));

    private static _Sc_itemData Item(string id, int price) =>
        new()
        {
            itemName = $"item-{id}",
            itemDescription = $"item-{id}-text",
            itemPicto = Art.Sprite($"icons/{id}"),
            crebukPrice = price,
            nanitePrice = Balance.Prices.Nanites,
        };

    private static void Shown(this ItemPickUp item, string picture, Color color, ChildPath visual, ChildPath glow)
    {
        var root = item.myParent;
        item.popUpOffset = Cards.Offset;
        item.visuals =
        [
            root.Ensure(visual, "Picture").AsFloating(PickupParts.Floating(picture), 0.85f).Entity,
            root.Ensure(glow, "Glow").Spotlit(color),
        ];
    }

    private static RigData DressedChip()
    {
        var rig = PickupParts.Floating("loot/chip");
        foreach (var (brand, skins) in _Sc_pucePickUpVisual.Skins.Index())
        {
            string mark = $"gem--{Brands[brand]}";
            rig.Skin(skins[Rarity.Common], show: [mark])
                .Skin(skins[Rarity.Epic], show: [mark, "case--epic"])
                .Skin(skins[Rarity.Legendary], show: [mark, "case--legendary"]);
        }
        return rig;
    }
}
