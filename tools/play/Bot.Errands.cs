/*
 * Finds what the bot can do in its room and wraps each thing as an errand: where to go, whether it
 * is still worth it, and the job to do there. RoomErrands gathers them, Errands ranks them and
 * Pursue walks to one, calling its Work until it returns true. Most go through Press, which taps
 * the interact key once. TendBuild works apart from the errands and sees to the shield and the
 * menus.
 */
namespace Korvan.Tools;

internal sealed partial class Bot
{
    /// <summary>
    /// Keeps a menu that did not open, or that left its points unspent, from being tapped again at
    /// each step.
    /// </summary>
    private const float MenuRetrySeconds = 2;

    /// <summary>As far as a grenade flies. From any nearer it bounces back.</summary>
    private const float ThrowingDistance = 26;
    private const float DroppingDistance = 3;
    /// <summary>
    /// How far from the chosen spot it may stand and still shoot or throw at the wall.
    /// </summary>
    private const float StandingSlack = 3;
    /// <summary>
    /// The least time between two throws, and how long a wall errand stays open after one.
    /// </summary>
    private const float FuseSeconds = 3;
    /// <summary>
    /// An ability found for free must be worth a tenth more than the held one, and one with a price
    /// twice as much. Against a held worth of 40, that is more than 44 or more than 80.
    /// </summary>
    private const float GainWorthSwapping = 1.1f;
    private const float GainWorthPaying = 2;

    /// <summary>About as many as it gets round to before a better ability turns up.</summary>
    private const int MostUses = 8;

    /// <summary>
    /// Cleared at each press of the interact key.
    /// </summary>
    private bool triedUpgrade;
    private float nextMenuTry;

    private static bool IsHurt => Player._sc_piloteHealth.CurrentHealth < Player._sc_piloteHealth.maxhealth;

    private static _Sc_tacticalAbility? HeldAbility => Player._sc_tacticalAbilityLauncher._sc_tacticalAbility;

    private static bool GunExplodes => Player.sc_player_fire.explodeChance > 0;

    /// <summary>Its last explosive is kept for a cracked wall.</summary>
    private static bool IsSavingAbility =>
        !InTutorial && Explodes(HeldAbility) && UsesOf(HeldAbility!) == 1 && Scene.Find<_Sc_destroyWall>() != null;

    /// <summary>
    /// The index of the first empty slot, or -1 when there is none.
    /// </summary>
    private static int FreeSlot => Sc_ChipSlots.instance.PucesList.IndexOf(null);

    /// <summary>
    /// The list can have more slots than the gun allows. As FreeSlot is the first empty one, an
    /// index at or past the gun's number means that the gun is full.
    /// </summary>
    private static bool WantsToEquip =>
        Sc_ChipSlots.instance.puceInventoryList.Count > 0 && FreeSlot >= 0 && FreeSlot < Weapon.puceSlotNumber;

    /// <summary>Between fights, raises a shield when it is low on hearts, and opens the menu in which a skill point or a chip is waiting.</summary>
    private bool TendBuild()
    {
        // The menu delay holds back the shield as well, since it is tested before both.
        if (Time.Now < nextMenuTry || Player.PlayerStunned || (Pause.instance.inCombat && !InTutorial))
            return false;
        // In the tutorial the shield is raised only in the room that teaches it; elsewhere it
        // takes two hearts or fewer and no shield left.
        if (
            Player.sc_switch.IsPilot
            && Player._sc_energieRobot is { inShieldAction: false } gauge
            && _Sc_energieRobot.currentEnergy >= gauge.shieldCost
            && (
                InTutorial
                    ? gauge.onBoardingUnlockShieldRoom == Fight
                    : Player._sc_piloteHealth is { CurrentHealth: <= 2, currentShield: 0 }
            )
        )
            hands.Hold("Shield");
        // Skill points go before chips, so one call opens at most one menu.
        var menu =
            _Sc_playerPassiveStats.availableSkillPoints > 0 ? "LevelUp"
            : WantsToEquip ? "Options"
            : null;
        if (menu == null)
            return false;
        nextMenuTry = Time.Now + MenuRetrySeconds;
        hands.Tap(menu);
        // True only when a menu was tapped; raising the shield alone still gives false.
        return true;
    }

    private IEnumerable<T> InRoom<T>()
        where T : Component => Scene.All<T>().Where(thing => Surroundings.Contains(thing.Position));

    private IEnumerable<Errand> RoomErrands()
    {
        // In a real fight only things to interact with are offered; loot and shopping wait until
        // it is over.
        if (Pause.instance.inCombat && !InTutorial)
            return InRoom<_Sc_interactScript>().Select(Use);
        // The order here does not matter, because Errands sorts these by distance. Cracked walls
        // are sought a little beyond the bounds, as they may stand at the edge of the room.
        return
        [
            .. InRoom<_Sc_moneyPickUp>().Select(Collect),
            .. InRoom<_Sc_psymRemainsPickUp>().Select(Collect),
            .. InRoom<_Sc_Chest>()
                .Where(chest => !chest.isLocked || _Sc_KeysInventory.instance.keysNumber > 0)
                .Select(Open),
            .. Pickups().Where(Wants).Select(Take),
            .. InRoom<_Sc_distributeur>().Select(BuyFrom),
            .. InRoom<_Sc_OpenSpeedRunDoor>().Select(Open),
            .. Scene.All<_Sc_destroyWall>().Where(wall => Surroundings.Grown(10).Contains(wall.Position)).Select(Blast),
            .. InRoom<_Sc_interactScript>().Select(Use),
        ];
    }

    private IEnumerable<PricedPickUp> Pickups() =>
        [
            .. InRoom<_Sc_HealthPack>(),
            .. InRoom<_Sc_energiePack>(),
            .. InRoom<_Sc_keyCollider>(),
            .. InRoom<_Sc_puceObject>(),
            .. InRoom<_Sc_weaponObject>(),
            .. InRoom<_Sc_tacticalAbilityObject>(),
        ];

    /// <summary>
    /// Asked when the errand is listed and again as long as it runs, so a pickup is dropped as soon
    /// as the money, the hearts or the held gear no longer speak for it.
    /// </summary>
    private static bool Wants(PricedPickUp pickup)
    {
        // The price matters only for pickups that have one.
        if (
            !pickup.myTrigger.IsRunning
            || pickup.hasPrice && (!_Sc_moneyManager.instance.CanPay(pickup.Price) || Passive.Has(Passive.S011))
        )
            return false;
        var chips = Sc_ChipSlots.instance;
        // Goods with a price are held to stricter rules: a key is bought only when none is held, a
        // chip only when no chip lies in the inventory, and an energy pack only in the tutorial.
        return pickup switch
        {
            _Sc_HealthPack => IsHurt,
            _Sc_energiePack => InTutorial || !pickup.hasPrice && !Player._sc_energieRobot.korvanReady,
            _Sc_keyCollider => !pickup.hasPrice || _Sc_KeysInventory.instance.keysNumber == 0,
            _Sc_puceObject => chips.puceInventoryList.Count < (pickup.hasPrice ? 1 : chips.inventoryLimit),
            _Sc_weaponObject gun => InTutorial
                ? !_Sc_TutorialProgression.instance.unlockedGun
                : Worth(gun.weaponData) > Worth(Weapon),
            _Sc_tacticalAbilityObject offer => Worth(offer.instantiatedAbility)
                > Worth(HeldAbility) * (pickup.hasPrice ? GainWorthPaying : GainWorthSwapping),
            _ => false,
        };
    }

    /// <summary>Damage a second, with something more for each slot and for the tricks of a rarer gun.</summary>
    private static float Worth(_Sc_weaponData weapon)
    {
        int volleys = Math.Max(1, weapon.burstNumber);
        // Seconds from one attack to the next. A burst adds its delays only from two volleys up,
        // and the charge time is counted in frames, hence the division.
        float interval =
            weapon.cdTime
            + (volleys > 1 ? volleys * (weapon.burstDelay + Sc_basicAttack.CooldownPerBurstShot) : 0)
            + (weapon.chargeAtk ? weapon.atkChargeTime / App.FrameRate : 0);
        // Each slot and each step of rarity adds a fifth. With 10 damage, 2 bullets, one volley
        // and an interval of 0.5 the base is 40; 2 slots and rarity 1 make it 64.
        float extras = 1 + 0.2f * (weapon.puceSlotNumber + weapon.weaponRarity);
        return weapon.damage * weapon.bulletNumber * volleys / interval * extras;
    }

    /// <summary>The damage of the uses that are left, and twice that for what also opens secret rooms.</summary>
    private static float Worth(_Sc_tacticalAbility? ability) =>
        ability == null
            ? 0
            : UsesOf(ability) * Balance.Abilities.DamageByRarity[ability.rarity] * (Explodes(ability) ? 2 : 1);

    /// <summary>
    /// The cap keeps a large stock from outweighing a better rarity, and gives endless grenades a
    /// finite worth.
    /// </summary>
    private static int UsesOf(_Sc_tacticalAbility ability) =>
        ability is _Sc_grenadeAbility { infiniteUses: true }
            ? MostUses
            : Math.Min(ability.abilityNumberOfUse, MostUses);

    /// <summary>
    /// A grenade set to send a molotov does not count.
    /// </summary>
    private static bool Explodes(_Sc_tacticalAbility? ability) =>
        ability is _Sc_grenadeAbility { isMolotovToSend: false } or _Sc_bombAbility;

    private static Vector2 CentreOf(Component thing) => thing.Get<Collider>()?.Bounds.Centre ?? thing.Position;

    private static bool IsThere(Component thing) => thing != null && thing.Entity.ActiveInScene;

    // Pooled things come back, so a try is spent on one at a place and not on the object.
    private static object Sighting(Component thing) =>
        (thing, Maths.Round(thing.Position.X / 4), Maths.Round(thing.Position.Y / 4));

    /// <summary>
    /// Has no Work, as walking there is the whole job; the errand closes when the drop is gone.
    /// </summary>
    private static Errand Collect(Component drop) =>
        new(Sighting(drop), "collecting drops", () => drop.Position, () => IsThere(drop)) { Reach = 4 };

    /// <summary>
    /// In reach means that the list entry of the character now in play names this very chest, so
    /// the key is not spent on another one.
    /// </summary>
    private Errand Open(_Sc_Chest chest) =>
        Press(
            chest,
            "opening a chest",
            () => chest.Position,
            () => !chest.alreadyOpen && chest.health > 0,
            () => Player._sc_chestInteractList[Player.sc_switch.charActif]._sc_ChestToOpen == chest
        );

    /// <summary>
    /// Always wanted, so it ends with the one press or when its time runs out.
    /// </summary>
    private Errand Open(_Sc_OpenSpeedRunDoor gate) =>
        Press(gate, "trying a gate", () => CentreOf(gate), () => true, () => Player._sc_openSpeedRunDoor == gate);

    /// <summary>
    /// Closes when the hearts are full, the machine is out of use or the money falls short.
    /// </summary>
    private Errand BuyFrom(_Sc_distributeur machine) =>
        Press(
            machine,
            "using the vending machine",
            () => CentreOf(machine),
            () => IsHurt && machine.canBeUse && _Sc_moneyManager.instance.crebuksCount >= machine.crebukPrice,
            () => Player._sc_distributeurInteractList[Player.sc_switch.charActif]._sc_distributeur == machine
        );

    /// <summary>Shoots or throws something that explodes at a cracked wall.</summary>
    private Errand Blast(_Sc_destroyWall wall)
    {
        var launcher = Player._sc_tacticalAbilityLauncher;
        // The point of the floor nearest to the wall; the bot stands back from it towards the
        // inside. With a floor that ends at y = 40 and a wall at y = 44 straight beyond it, a
        // throw is made from y = 14 and a drop from y = 37.
        var face = Vector2.Clamp(wall.Position, FloorOf(room!).Min, FloorOf(room!).Max);
        // A grenade that sticks to walls can be used from close by, like a bomb or an explosive
        // gun.
        bool mustThrow = !GunExplodes && HeldAbility is _Sc_grenadeAbility { isStickyWallToSend: false };
        var stand = face + (face - wall.Position).Normalized() * (mustThrow ? ThrowingDistance : DroppingDistance);
        // Negative infinity lets the first throw through at once, and keeps the fuse clause below
        // false until there has been one.
        float thrown = float.NegativeInfinity;
        // The fuse clause keeps the errand open after the last explosive has left the hand, until
        // it has had time to go off.
        return new(
            wall,
            "blasting a wall",
            () => stand,
            () =>
                IsThere(wall)
                && Player.sc_switch.IsPilot
                && (GunExplodes || Explodes(HeldAbility) || Time.Now < thrown + FuseSeconds)
        )
        {
            Work = () =>
            {
                // False makes Pursue go on walking towards the spot.
                if (Vector2.Distance(Here, stand) > StandingSlack)
                    return false;
                hands.Aim(wall.Position);
                // Also lets go of the trigger when the gun does not explode.
                hands.Fire(GunExplodes);
                // Waits out the fuse before the next throw, so that no second explosive is spent
                // on a wall about to break.
                if (!GunExplodes && launcher.isReady && Time.Now > thrown + FuseSeconds)
                {
                    hands.Wait(2);
                    hands.Tap("Ability");
                    thrown = Time.Now;
                }
                return true;
            },
        };
    }

    /// <summary>
    /// The press waits until the pop-up list has this pickup selected, which matters where several
    /// lie close together.
    /// </summary>
    private Errand Take(PricedPickUp pickup) =>
        Press(
            pickup,
            $"{(pickup.hasPrice ? "buying" : "taking")} {pickup.NameKey}",
            () => pickup.myTrigger.Bounds.Centre,
            () => Wants(pickup),
            () => _Sc_popUpLists.instance.selected == pickup
        );

    /// <summary>
    /// A thing without a collider is accepted; only a disabled collider or a set piece that refuses
    /// interaction rules it out.
    /// </summary>
    private Errand Use(_Sc_interactScript thing) =>
        Press(
            thing,
            $"using {thing.Entity.Name}",
            () => CentreOf(thing),
            () => thing is not SetPiece { canInteract: false } && thing.Get<Collider>() is not { Enabled: false },
            () => Player._sc_interactScript == thing
        );

    /// <summary>Walks up to a thing and presses the interact key once.</summary>
    private Errand Press(Component thing, string name, Func<Vector2> place, Func<bool> isWanted, Func<bool> isInReach)
    {
        // Shared by the two lambdas below: the press sets it, and the open test then closes the
        // errand.
        bool pressed = false;
        return new(Sighting(thing), name, place, () => !pressed && IsThere(thing) && isWanted())
        {
            Reach = 6,
            Work = () =>
            {
                if (Player.PlayerStunned || !isInReach())
                    return false;
                // The new fightEnded makes Explore wait LingerSeconds before the next errand, so
                // that what the press brings has time to appear.
                hands.Tap("Interact");
                (triedUpgrade, fightEnded) = (false, Time.Now);
                return pressed = true;
            },
        };
    }
}
