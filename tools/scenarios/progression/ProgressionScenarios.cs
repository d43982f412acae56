namespace Korvan.Tools;

/// <summary>The screens of levelling up, of the end of a run and of choosing a Korvan.</summary>
public static class ProgressionScenarios
{
    /// <summary>A level has just been gained, and the menu has opened by itself.</summary>
    [Scenario("level-up-branches")]
    public static void Branches(Host host)
    {
        host.StartRun()._sc_playerExperience.gainXp(Balance.Experience.FirstLevel);
        host.Until(() => MenuPassif.instance.canBeClose);
    }

    [Scenario("level-up")]
    public static void LevelUp(Host host)
    {
        Branches(host);
        host.Input.Tap("UISubmit");
        host.Seconds(0.8f);
    }

    /// <summary>The pilot has died after 100 kills, with 30 nanites.</summary>
    [Scenario("end-of-run")]
    public static void EndOfRun(Host host)
    {
        var hub = host.StartRun();
        for (int i = 0; i < 100; i++)
        {
            Sc_EndStats.instance.KillCounter(isBoss: false);
            _Sc_KorvansExperience.instance.AddXp(_Sc_KorvansExperience.Kills, 1);
        }
        _Sc_moneyManager.instance.addMoney(420, 30, 0, Multiplier: false);
        Sc_ChipSlots.instance.forceEquipChip(0, Chips.Named("poison"));
        host.Seconds(1);
        hub._sc_piloteHealth.KillChara();
        host.Until(() => Pause.instance.inGameOver, 20);
        host.Seconds(1);
    }

    [Scenario("end-of-run-won")]
    public static void Won(Host host)
    {
        host.StartRun(biome: _Sc_roundManager.LastBiome);
        Pause.instance.EndPause(win: true);
        host.Seconds(1);
    }

    [Scenario("end-of-run-details")]
    public static void Details(Host host)
    {
        EndOfRun(host);
        MenuFin.instance.ShowDetails();
        host.Seconds(0.5f);
    }

    [Scenario("reward-upgrade")]
    public static void RewardCard(Host host)
    {
        EndOfRun(host);
        host.Input.Tap("UISubmit");
        host.Until(() => _Sc_menuRewardComposUp.instance.currentComposUp != null, 20);
        host.Seconds(0.6f);
    }

    [Scenario("reward")]
    public static void Reward(Host host)
    {
        RewardCard(host);
        host.Until(() => _Sc_menuReward.instance.menuState == _Sc_menuReward.Buttons, 20);
        host.Seconds(0.8f);
    }

    /// <summary>The first Korvan is at level 12, with its first four upgrades bought and 30 nanites to spend.</summary>
    [Scenario("robot-selection")]
    public static void RobotSelection(Host host)
    {
        var menu = host.StartMainMenu();
        var save = _Sc_DataToSave.instance;
        (save.levelKorvans[0], save.korvanExperience[0], save.psymAccumulated) = (12, 150, 30);
        Array.Fill(save.composUpKorvan1, true, 0, 4);
        menu.PlayButtonClick();
        host.Seconds(1);
    }

    /// <summary>The focus is on another Korvan than the chosen one.</summary>
    [Scenario("robot-preview")]
    public static void RobotPreview(Host host)
    {
        RobotSelection(host);
        host.Input.Tap(Key.Right);
        host.Seconds(0.5f);
    }

    [Scenario("robot-upgrade")]
    public static void Purchase(Host host)
    {
        RobotSelection(host);
        Upgrade(0).Press();
        Upgrade(4).Press();
        host.Seconds(1.1f);
    }

    /// <summary>The selection screen's button for the upgrade of a number.</summary>
    public static _Sc_OnSelectComposUpButton Upgrade(int number) =>
        _Sc_KorvansComposUpData.instance.composUpbuttonList[number].Require<_Sc_OnSelectComposUpButton>();
}
