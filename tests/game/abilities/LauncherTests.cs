namespace Korvan.Tests;

/// <summary>The launcher's cooldown, uses and passives.</summary>
public sealed class LauncherTests : AbilityTest
{
    private readonly AbilityRange range;

    public LauncherTests() => range = new AbilityRange(host);

    private _Sc_tacticalAbilityLauncher Launcher => range.Launcher;

    [Fact]
    public void ItWaitsOutItsCooldownAndGoesWithItsLastUse()
    {
        var held = range.Equip("grenade");
        held.abilityNumberOfUse = 2;
        range.Launch();
        host.Seconds(held.abilityCooldown - 0.3f);
        range.Launch();
        Assert.Equal((1, 1), (held.abilityNumberOfUse, Sounds.AbilityNotReady.Heard()));

        host.Seconds(0.4f);
        range.Launch();
        Assert.Null(Launcher._sc_tacticalAbility);
        Assert.Equal(8, AbilityBook.Named("grenade").abilityNumberOfUse);
    }

    [Fact]
    public void PassivesHalveAndBankTheCooldown()
    {
        Passive.Set(Passive.A033);
        var held = range.Equip("grenade");
        range.Launch();
        host.Seconds(held.abilityCooldown / 2);
        Assert.True(Launcher.isReady);

        Launcher.resetCooldown();
        range.Launch();
        Assert.Equal((true, 6), (Launcher.isReady, held.abilityNumberOfUse));
    }

    [Fact]
    public void PassivesAnswerALaunchWithAShotAndEnergyAndAHitWithAUse()
    {
        Passive.Set(Passive.A041);
        Passive.Set(Passive.E013);
        Passive.Set(Passive.S030);
        var enemy = range.Arena.AddEnemy(Roster.Cantor, new(20, 0), awake: false);
        (Pause.instance.inCombat, _Sc_energieRobot.currentEnergy) = (true, 0);
        var held = range.Equip("dome");
        int uses = held.abilityNumberOfUse;

        range.Launch();
        Assert.True(_Sc_energieRobot.currentEnergy > 0);
        host.Until(() => enemy.currentHealth < enemy.MaxHealth, seconds: 1);

        Pilot.DealDamage(new());
        Assert.Equal(uses, held.abilityNumberOfUse);
        Assert.NotNull(Scene.Find<_Sc_ctTextLifetime>());
    }

    [Theory]
    [InlineData("repair-kit", 0)]
    [InlineData("lockpick", 0)]
    [InlineData("scythe", 1)]
    [InlineData("moons", 1)]
    [InlineData("pulse", 1)]
    [InlineData("black-hole", 2)]
    [InlineData("sapper-dash", 2)]
    public void OnlyALaunchThatIsNotRefusedSpendsAUse(string id, int spentByTwoLaunches)
    {
        var held = range.Equip(id);
        range.Launch();
        Launcher.AbilityReady();
        range.Launch();
        Assert.Equal(spentByTwoLaunches, AbilityBook.Named(id).abilityNumberOfUse - held.abilityNumberOfUse);
    }

    [Fact]
    public void TheWavesOfOrbitingShotsDoNotKeepAPulseFromStarting()
    {
        Sc_ChipSlots.instance.forceEquipChip(0, Chips.Named("orbit"));
        Sc_ChipSlots.instance.forceEquipChip(1, Chips.Named("pulsar"));
        host.Input.Tap("Attack");
        host.Until(() => range.Player.Entity.GetInChildren<_Sc_impulsion>() != null, seconds: 2);
        var held = range.Equip("pulse");
        int uses = held.abilityNumberOfUse;

        range.Launch();
        Assert.Equal(uses - 1, held.abilityNumberOfUse);
    }

    [Fact]
    public void TwoEffectsOnTheLastUseStopTheCountAtZero()
    {
        var body = range.Arena.AddEnemy(Roster.Cantor, new(20, 0), awake: false);
        var held = range.Equip("repair-kit");
        var heal = Launcher.gunWitchScript.Require<_Sc_healLaunch>();
        (heal._myCharHealth, heal._otherCharHealth, heal.healValue) = (body, body, 5);
        (body.currentHealth, Pilot.CurrentHealth, held.abilityNumberOfUse) = (1, 1, 1);

        range.Launch();

        Assert.Equal((6, 2, 0), (body.currentHealth, Pilot.CurrentHealth, held.abilityNumberOfUse));
    }

    [Fact]
    public void ASwapLeavesTheOldCopyWithItsUses()
    {
        var first = range.Equip("grenade");
        range.Launch();
        Passive.Set(Passive.A014);
        var pickup = Lay(Rarity.Epic);
        var offered = pickup.instantiatedAbility;
        Assert.Equal(2 * pickup._sc_tacticalAbility.abilityNumberOfUse, offered.abilityNumberOfUse);

        range.Tap("Interact");
        Assert.Equal((offered, first), (Launcher._sc_tacticalAbility, pickup.instantiatedAbility));
        range.Tap("Interact");
        Assert.Equal((first, 7), (Launcher._sc_tacticalAbility, first.abilityNumberOfUse));
    }

    [Fact]
    public void APurchaseNeedsTheMoneyAndNoDialogue()
    {
        var wallet = _Sc_moneyManager.instance;
        int price = Lay(Rarity.Common, fromShop: true).Price.Crebuks;
        wallet.crebuksCount = price - 1;
        range.Tap("Interact");
        Assert.Null(Launcher._sc_tacticalAbility);

        wallet.crebuksCount = price;
        _Sc_dialogueOnPnj.OfPilot.inDialogue = true;
        _Sc_popUpLists.instance.selected!.Interact();
        Assert.Equal((price, null), (wallet.crebuksCount, Launcher._sc_tacticalAbility));

        _Sc_dialogueOnPnj.OfPilot.inDialogue = false;
        range.Tap("Interact");
        Assert.Equal((0, true), (wallet.crebuksCount, Launcher._sc_tacticalAbility != null));
    }

    [Fact]
    public void ARecycledPickupPaysAndForgetsItsRarity()
    {
        var wallet = _Sc_moneyManager.instance;
        int before = wallet.crebuksCount;
        var pickup = Lay(Rarity.Legendary);
        range.Player.RecycleButtonDown();
        Assert.Equal(before + wallet.recycleValue, wallet.crebuksCount);

        Assert.Same(pickup, Lay(Rarity.Common));
        Assert.Equal(Rarity.Common, pickup.instantiatedAbility.rarity);
    }

    private _Sc_tacticalAbilityObject Lay(int rarity, bool fromShop = false)
    {
        var pickup = Loot.Place(EffectTags.CTPickUp, range.Player.Position, rarity, fromShop)!
            .Require<_Sc_tacticalAbilityObject>();
        host.Until(() => _Sc_popUpLists.instance.selected == pickup);
        return pickup;
    }
}
