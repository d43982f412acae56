using System.Reflection;

namespace Korvan.Tests;

/// <summary>From a level gained to a passive that lasts the run.</summary>
public sealed class PassiveMenuTests : IDisposable
{
    private readonly Host host = new();

    private static MenuPassif Menu => MenuPassif.instance;
    private static List<_Sc_passiveScriptableObj?> Offers =>
        [.. Menu.passivesButtons.Select(card => card.offer.passiveData)];

    public void Dispose() => host.Dispose();

    [Theory]
    [MemberData(nameof(PauseTests.Devices), MemberType = typeof(PauseTests))]
    public void ALevelOffersThreePassivesAndThePickTakesEffect(InputDevice device)
    {
        ProgressionScenarios.Branches(host);
        var user = new MenuUser(host, device);
        user.Back("passiveLater");
        PauseTests.AssertPlaying();
        user.Tap("LevelUp");
        user.Settle();

        user.Use(Menu.branches[Passive.SurvivalBranch].Group);
        var offers = Offers;
        Assert.Equal(3, offers.Distinct().Count(offer => offer!.branch == Passive.SurvivalBranch));
        user.Tap("UICancel");
        user.Use(Menu.passivesButtons[2].Entity);

        PauseTests.AssertPlaying();
        Assert.True(Passive.Has(offers[2]!.passiveRef));
        Assert.DoesNotContain(offers[2], PassivePools.Of(Passive.SurvivalBranch));
        Assert.Equal(
            (0, Balance.Pilot.Hearts + 1),
            (_Sc_playerPassiveStats.availableSkillPoints, Sc_Cerveau.instance._sc_piloteHealth.maxhealth)
        );
    }

    [Fact]
    public void AnEmptyBranchIsRefusedAndTheMenuCanStillBeLeft()
    {
        ProgressionScenarios.Branches(host);
        PassivePools.Of(Passive.AttackBranch).Clear();
        var user = new MenuUser(host);

        user.Use(Menu.branches[Passive.AttackBranch].Group);
        user.Back();

        PauseTests.AssertPlaying();
        Assert.Equal(1, _Sc_playerPassiveStats.availableSkillPoints);
    }

    [Fact]
    public void ThePlaceholderOfAShortBranchCannotBePicked()
    {
        ProgressionScenarios.Branches(host);
        var pool = PassivePools.Of(Passive.AttackBranch);
        pool.RemoveRange(1, pool.Count - 1);
        var user = new MenuUser(host);
        user.Use(Menu.branches[Passive.AttackBranch].Group);
        Assert.Equal([pool[0], Passives.None, Passives.None], Offers);

        user.Use(Menu.passivesButtons[1].Entity);
        Assert.True(Pause.instance.gameIsPaused);
        user.Use(Menu.passivesButtons[0].Entity);

        PauseTests.AssertPlaying();
    }

    [Fact]
    public void TheWholeBuildIsTheSameInTheNextBiomeAndIsNotOfferedAgain()
    {
        host.StartServices();
        _Sc_ComposUpList.instance.pickedComposUpIds.AddRange(["1P02", "1S03"]);
        var hub = host.StartRun();
        hub.sc_player_fire.myWeaponData = Weapons.All.Last().Copy();
        hub.sc_player_fire.checkWeapon();
        Sc_ChipSlots.instance.forceEquipChip(0, Chips.Named("legacy"));
        Sc_ChipSlots.instance.forceEquipChip(2, Chips.Named("poison"));
        Sc_ChipSlots.instance.addPuceToInventory(Chips.Named("rail"));
        hub._sc_tacticalAbilityLauncher.changeAbility(AbilityBook.Named("hammer").Copy());
        hub._sc_tacticalAbilityLauncher.ctReloadUtilisation(3);
        _Sc_moneyManager.instance.addMoney(700, 9, 4, false);
        hub._sc_energieRobot.E021IncrementEnergy();
        var offered = Enumerable.Range(0, 3).SelectMany(PassivePools.Of).ToList();
        hub._sc_playerPassiveStats.gainSkillPoints(offered.Count + 2);
        foreach (var passive in offered)
        {
            hub._sc_playerPassiveStats.unlockPassive(passive.branch, passive.passiveRef, isForced: false);
            OnLearntSkillDelegate.LearnedSkill(passive);
            host.Seconds(0.15f);
        }
        host.Seconds(6);
        var before = Build();

        _Sc_roundManager.currentBiome++;
        _Sc_roundManager.instance.GoToNextLevel();
        host.Until(() => Sc_Cerveau.Exists && !ReferenceEquals(Sc_Cerveau.instance, hub), 30);
        host.UntilPlayable();
        host.Seconds(6);

        Assert.Equal(103, offered.Count);
        Assert.Equal(before, Build());
        Assert.All(offered, passive => Assert.True(Passive.Has(passive.passiveRef), passive.passiveRef));
        Assert.Empty(Enumerable.Range(0, 3).SelectMany(PassivePools.Of));
        Assert.Equal(offered, Sc_EndStats.instance.ListPassif);
    }

    [Fact]
    public void EveryPassiveAndUpgradeHasItsTexts()
    {
        host.StartServices();
        var upgrades = Heroes.All.SelectMany(hero => hero.ComposUpTirTable).ToList();
        string[] keys =
        [
            .. Passives.All.SelectMany(passive => new[] { passive.passiveName, passive.passiveDescription }),
            .. upgrades.SelectMany(upgrade =>
                new[] { upgrade.ComposUpdata.composUpName, upgrade.ComposUpdata.composUpDescription }
            ),
        ];

        Assert.DoesNotContain(keys, key => !Texts.Has(key));
        Assert.Equal(50, upgrades.DistinctBy(upgrade => upgrade.id).Count());
    }

    private static List<string> Build()
    {
        var hub = Sc_Cerveau.instance;
        var (wallet, chips) = (_Sc_moneyManager.instance, Sc_ChipSlots.instance);
        var (launcher, gauge) = (hub._sc_tacticalAbilityLauncher, hub._sc_energieRobot);
        Component[] parts = [hub._sc_piloteHealth, hub.sc_player_fire, hub.sc_player_fireSecondary, hub.sc_korvan_fire, hub.sc_korvan_fireSecondary];
        return
        [
            .. parts.SelectMany(Figures),
            .. hub.PilotBody[PilotLayout.PassiveEffects].Children.ToArray().Select(aura => $"{aura.Name} {aura.Active}"),
            .. chips.PucesList.Concat(chips.puceInventoryList).Select(chip => $"{chip?.puceName}"),
            $"{hub.sc_player_fire.myWeaponData.weaponName} {hub.sc_movement.moveSpeed} {hub.sc_dash.A031Ready}",
            $"{launcher._sc_tacticalAbility?.abilityName} {launcher.utilisations} {launcher.coolDownDuration}",
            $"{_Sc_energieRobot.currentEnergy} {gauge.decreaseValue} {gauge.korvanReady} {hub.sc_switch.canSwitch}",
            $"{wallet.crebuksCount} {wallet.nanitesCount} {wallet.ferailleCount} {wallet.S013unlocked}",
            $"{_Sc_KeysInventory.instance.keysNumber} {_Sc_KeysInventory.instance.infiniteKeys}",
            $"{_Sc_playerPassiveStats.availableSkillPoints} {_Sc_playerPassiveStats.attackBranchValue}",
        ];
    }

    private static IEnumerable<string> Figures(Component part) =>
        part.GetType()
            .GetFields(BindingFlags.Public | BindingFlags.Instance)
            .Where(field => field.FieldType.IsPrimitive)
            .Select(field => $"{field.Name} {field.GetValue(part)}");
}
