namespace Korvan.Content;

/// <summary>What the player needs in order to collect, buy and open things, and to profit from chips and upgrades.</summary>
public static class LootReach
{
    /// <summary>Lets a body reach coins, pickups, chests and machines, through the circle that is on only while it is active.</summary>
    public static void AddLootReach(this Entity body)
    {
        var reach = body[BodyLayout.SecondCircle];
        reach.Add(MoneyTexts.Display());
        reach.Add<_Sc_triggerMoney>();
        reach.Add(new _Sc_triggerPsymRemain { pickUpSound = Sounds.OrbPickup });
        reach.Add(new _Sc_heartPickUp { popUpOffset = Cards.Offset });
        reach.Add(new _Sc_keyPickUp { popUpOffset = Cards.Offset });
        reach.Add(new _Sc_psymPickUp { popUpOffset = Cards.Offset });
        reach.Add(new _Sc_pucePickUp { popUpOffset = Cards.Offset, pickUpSound = Sounds.ChipPickup });
        reach.Add(new _Sc_weaponPickUp { popUpOffset = Cards.Offset, pickUpSound = Sounds.WeaponPickup });
        reach.Add(new _Sc_tacticalAbilityPickUp { popUpOffset = Cards.Offset, pickUpSound = Sounds.AbilityPickup });
        reach.Add<_Sc_chestInteract>();
        reach.Add<_Sc_distributeurInteract>();
    }

    /// <summary>Gives a Korvan the accumulators of its two attacks.</summary>
    public static void AddUpgradeBonuses(this Entity korvan)
    {
        korvan.Add(new _Sc_ComposUpBonus { isMainAttack = true });
        korvan.Add(new _Sc_ComposUpBonus { isMainAttack = false });
    }
}
