namespace Korvan.Tests;

/// <summary>A build with every passive in it lasts through the biomes of its run, and no longer.</summary>
public sealed class BuildTests : IDisposable
{
    private readonly Host host = new();

    public BuildTests()
    {
        host.StartServices();
        _Sc_ComposUpList.instance.pickedComposUpIds.AddRange(["1P02", "1S03"]);
        host.StartRun();
        host.Seconds(6);
    }

    private static List<_Sc_passiveAsset> OnOffer => [.. Enumerable.Range(0, 3).SelectMany(PassivePools.Of)];

    public void Dispose() => host.Dispose();

    [Fact]
    public void TheWholeBuildIsTheSameInTheNextBiomeAndIsNotOfferedAgain()
    {
        var learnt = GatherEverything();
        var before = Build();

        GoToTheNextBiome();

        Assert.Equal(103, learnt.Count);
        Assert.Equal(before, Build());
        Assert.Empty(OnOffer);
        Assert.Equal(learnt, Sc_EndStats.instance.ListPassif);
    }

    [Theory]
    [InlineData(Passive.E021, Balance.Energy.Maximum, 0)]
    [InlineData(Passive.S043, 0, 3)]
    public void APassiveGreetsThePilotInTheNextBiome(string code, float energy, int supplies)
    {
        OnLearntSkillDelegate.LearnedSkill(OnOffer.Single(passive => passive.passiveRef == code));

        GoToTheNextBiome();

        var nearby = Scene.All<PricedPickUp>().Count(item => item.Entity.DistanceTo(Sc_Cerveau.instance.Entity) < 30);
        Assert.Equal((energy, supplies), (_Sc_energieRobot.currentEnergy, nearby));
    }

    [Fact]
    public void APointThatWasNotSpentIsAnnouncedAgainInTheNextBiome()
    {
        Sc_Cerveau.instance._sc_playerPassiveStats.gainSkillPoints(1);

        GoToTheNextBiome();

        Assert.True(_Sc_levelUpNotif.instance.Require<Animator>().IsIn("shown"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ANewRunKeepsNothingButTheUpgrades(bool throughTheRewards)
    {
        var (fresh, offers) = (Build(), OnOffer);
        GatherEverything();
        GoToTheNextBiome();
        Sc_Cerveau.instance._sc_piloteHealth.KillChara();
        host.Until(() => Pause.instance.inGameOver, 20);
        var user = new MenuUser(host);
        user.Settle();

        if (throughTheRewards)
        {
            user.Use("endNext");
            host.Until(() => _Sc_menuReward.instance.menuState == _Sc_menuReward.Buttons, 30);
            user.Settle();
        }
        user.Use("endPlayAgain");
        user.Settle();
        host.UntilPlayable();
        host.Seconds(6);

        Assert.Empty(Build().Zip(fresh).Where(pair => pair.First != pair.Second).ToList());
        Assert.Equal(offers, OnOffer);
    }

    private static List<string> Build()
    {
        var hub = Sc_Cerveau.instance;
        var (wallet, chips) = (_Sc_moneyManager.instance, Sc_ChipSlots.instance);
        var (ability, gauge) = (hub._sc_tacticalAbilityLauncher._sc_tacticalAbility, hub._sc_energieRobot);
        Component[] parts =
        [
            hub._sc_piloteHealth,
            hub.sc_player_fire,
            hub.sc_player_fireSecondary,
            hub.sc_korvan_fire,
            hub.sc_korvan_fireSecondary,
        ];
        return
        [
            .. parts.SelectMany(Figures),
            .. Passives.All.Select(passive => $"{passive.passiveRef} {Passive.Has(passive.passiveRef)}"),
            .. hub.PilotBody[PilotLayout.PassiveEffects]
                .Children.ToArray()
                .Select(aura => $"{aura.Name} {aura.Active}"),
            .. chips.PucesList.Concat(chips.puceInventoryList).Select(chip => $"{chip?.puceName}"),
            $"{hub.sc_player_fire.myWeaponData.weaponName} {hub.sc_movement.moveSpeed} {hub.sc_dash.A031Ready}",
            $"{ability?.abilityName} {ability?.abilityNumberOfUse}",
            $"{_Sc_energieRobot.currentEnergy} {gauge.decreaseValue} {gauge.korvanReady} {hub.sc_switch.canSwitch}",
            $"{wallet.crebuksCount} {wallet.ferailleCount} {wallet.S013unlocked}",
            $"{_Sc_KeysInventory.instance.keysNumber} {_Sc_KeysInventory.instance.infiniteKeys}",
            $"{_Sc_playerExperience.CurrentLevel} {_Sc_playerPassiveStats.availableSkillPoints} {_Sc_playerPassiveStats.attackBranchValue}",
        ];
    }

    private static IEnumerable<string> Figures(Component part) =>
        Fields
            .Of(part)
            .Where(field => field.FieldType.IsPrimitive)
            .Select(field => $"{field.Name} {field.GetValue(part)}");

    /// <returns>The passives learnt.</returns>
    private List<_Sc_passiveAsset> GatherEverything()
    {
        var hub = Sc_Cerveau.instance;
        hub.sc_player_fire.myWeaponData = Weapons.All.Last().Copy();
        hub.sc_player_fire.checkWeapon();
        Sc_ChipSlots.instance.forceEquipChip(0, Chips.Named("legacy"));
        Sc_ChipSlots.instance.forceEquipChip(2, Chips.Named("poison"));
        Sc_ChipSlots.instance.addPuceToInventory(Chips.Named("rail"));
        hub._sc_tacticalAbilityLauncher.changeAbility(AbilityBook.Named("hammer").Copy());
        hub._sc_tacticalAbilityLauncher.ctReloadUtilisation(3);
        _Sc_moneyManager.instance.addMoney(700, 9, 4, Multiplier: false);
        hub._sc_energieRobot.E021IncrementEnergy();
        var offered = OnOffer;
        hub._sc_playerPassiveStats.gainSkillPoints(offered.Count + 2);
        foreach (var passive in offered)
        {
            hub._sc_playerPassiveStats.unlockPassive(passive.branch, passive.passiveRef, isForced: false);
            OnLearntSkillDelegate.LearnedSkill(passive);
            host.Seconds(0.15f);
        }
        host.Seconds(6);
        return offered;
    }

    private void GoToTheNextBiome()
    {
        var left = Sc_Cerveau.instance;
        _Sc_roundManager.currentBiome++;
        _Sc_roundManager.instance.GoToNextLevel();
        host.Until(() => Sc_Cerveau.Exists && !ReferenceEquals(Sc_Cerveau.instance, left), 30);
        host.UntilPlayable();
        host.Seconds(6);
    }
}
