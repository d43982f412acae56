namespace Korvan.Tests;

/// <summary>Settings and operations of the loot that no template uses at present.</summary>
public sealed class SpareLootTests : LootTest
{
    public SpareLootTests() => host.StartArena();

    [Fact]
    public void ACardThatIsBeingLaidOutShowsItsOwnAsset()
    {
        var (chip, weapon, ability) = (Chips.Common[0], Weapons.Default, AbilityBook.All[0]);
        var item = new _Sc_itemData { itemName = "item-key", itemDescription = "item-key-text" };

        string NameOn<T>(Template card, Action<T> choose)
            where T : WorldCard
        {
            var root = card.With(built =>
                {
                    built.Require<T>().debug = true;
                    choose(built.Require<T>());
                })
                .Spawn(Vector2.Zero);
            host.Frames();
            return root.Require<T>()._sc_loadTextLanguageName.textToSet!.Text;
        }

        Assert.Equal(
            new[] { item.itemName, chip.puceName, weapon.weaponName, ability.abilityName, ability.abilityName }.Select(
                key => Texts.Get(key)
            ),
            [
                NameOn<_Sc_itemPopUp>(Cards.Item, card => card._sc_itemData = item),
                NameOn<_Sc_pucePopUp>(Cards.Chip, card => card._sc_puceData = chip),
                NameOn<_Sc_weaponPopUp>(Cards.Weapon, card => card._sc_weaponData = weapon),
                NameOn<_Sc_ctPopUp>(Cards.Ability, card => card._sc_tacticalAbilityData = ability),
                NameOn<_Sc_reloadCtPopUp>(Cards.Reload, card => card._sc_tacticalAbilityData = ability),
            ]
        );
    }

    [Fact]
    public void AChestCanOpenItsRoomsDoorsAndLightUp()
    {
        var doors = host.StartArena(0, "fight-hall").Room._sc_salleDoorTrigger;
        var chest = Chests.LogicOf(Chests.Plain.Spawn(Player.Position + new Vector2(0, 4)));
        (chest.openRoomDoor, chest._triggersalle) = (true, doors);
        chest.lightChest = chest.Entity.AddChild("Light").Off();
        chest.Run(chest.activateLight());
        host.Seconds(1);
        doors.SetDoorActive();
        Press();
        Assert.Equal((false, true), (doors.doorList.Single()[DoorLayout.Blocker].Active, chest.lightChest.Active));
    }

    [Fact]
    public void ALyingChipTakesOnTheChipThatIsPutIntoIt()
    {
        var lying = (_Sc_puceObject)Lay(EffectTags.PucePickUp, priced: true);
        var chip = lying.puceData = Chips.Legendary[0];
        lying.Entity.GetInChildren<_Sc_pucePickUpVisual>()!.changePuceSkin(fromStart: false);
        Assert.Equal(
            (Rarity.Legendary, false, chip.picto),
            (lying.puceRarity, lying.hasPrice, Scene.Find<PickUpCard>()!.icon.Sprite)
        );
    }

    [Fact]
    public void TheOlderChipSlotGivesItsBonusAndTakesItBack()
    {
        var slot = _Sc_pucesBonus.instance.Entity.Add(new _Sc_puce { puceData = Chips.Named("damage") });
        float damage = Player.sc_player_fire.damage;
        slot.onPuceAdded();
        Assert.Equal(damage * 1.25f, Player.sc_player_fire.damage, 0.01f);
        slot.onPuceRemoved();
        Assert.Equal(damage, Player.sc_player_fire.damage, 0.01f);
    }

    [Fact]
    public void ANanitePriceIsTestedChargedAndRecycled()
    {
        var key = Pickups.Key.Placed<_Sc_keyCollider>(item =>
            (item._sc_itemData.crebukPrice, item._sc_itemData.nanitePrice) = (0, 25)
        );
        var sold = key.Spawn(Beside).GetInChildren<PricedPickUp>()!;
        host.Frames(4);
        sold.Sell();
        Wallet.addMoney(0, 23, 0, Multiplier: false);
        Press();
        Assert.Equal(SystemMessage.NoCrebuks, Message);

        key.Spawn(Beside / 2);
        host.Frames(4);
        Recycle();
        host.Seconds(0.5f);
        Assert.Equal(25, Wallet.nanitesCount);
        Press();
        Assert.Equal((0, 1), (_Sc_DataToSave.instance.psymAccumulated, _Sc_KeysInventory.instance.keysNumber));
    }

    [Fact]
    public void TheOlderPurseShowsTheGainOfTheLargerCurrency()
    {
        var root = new Entity().AsScreen();
        var tag = root.Add(new _Sc_priceObject { price = 40, priceTag = root.AddText("") });
        var purse = root.Add(
            new _Sc_MoneyHud
            {
                currentCurrency1 = root.AddText(""),
                currentCurrency2 = root.AddText(""),
                textSpawnPoint = root,
                textToInstantiate = new("Gain", gain => gain.AddText("")),
            }
        );
        Scene.Add(root);
        host.Frames();
        purse.UpdatePurse(3, 9, 1, 2);
        Assert.Equal(["40", "3", "9", "+2"], tag.Entity.GetAllInChildren<Label>().Select(label => label.Text));
    }
}
