/*
 * Plays the Ember Foundry's fights to their different endings and checks what they pay. A
 * FoundryRoomScenarios method or a Visit brings the room to its starting point, the test ends the
 * fight by killing or by waiting, and a few seconds then pass so that loot and doors can settle
 * before they are read. Tests with a fight raise requiredXp first, because experience from kills
 * could otherwise open the level-up menu and stop play.
 */
namespace Korvan.Tests;

/// <summary>The Ember Foundry's special rooms that are fought in.</summary>
public sealed class FoundryTrialTests : IDisposable
{
    /// <summary>A level-up would pause the game in its menu.</summary>
    private const float NoLevelUp = 1e6f;

    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void OutlastingTheClockKillsWhatIsLeftAndGivesOneEpicItem()
    {
        var visit = FoundryRoomScenarios.ClockRunning(host);
        var clock = visit.The<_Sc_interact_SalleSpe201>();
        visit.Player._sc_playerExperience.requiredXp = NoLevelUp;
        Assert.False(visit.IsOpen);
        HashSet<int> needle = [];

        // The condition runs on every poll, so it also samples the needle and checks that the text
        // shows no minus sign while the clock runs down.
        host.Until(
            () =>
            {
                needle.Add(clock._s201LdoAnimState.State);
                Assert.DoesNotContain("-", clock.s201Text.Text);
                return !clock.timerOn;
            },
            seconds: 60
        );
        host.Seconds(4);
        visit.Use(clock);
        host.Seconds(2);

        // The needle must have passed through states 1 to 8; Superset allows others as well.
        Assert.Superset(Enumerable.Range(1, 8).ToHashSet(), needle);
        Assert.Equal("00:00:00", clock.s201Text.Text);
        Assert.DoesNotContain(
            visit.Room.enemyTable.SelectMany(wave => wave.ennemyList),
            enemy => enemy.ActiveInScene && enemy.Require<_Sc_CharaHealthOpti>().currentHealth > 0
        );
        Assert.Equal(Rarity.Epic, Assert.Single(visit.Items.OfType<GearPickUp>()).rarityType);
        Assert.True(visit.IsOpen);
    }

    [Fact]
    public void BeatingTheClockStopsItAndGivesOneItem()
    {
        var visit = FoundryRoomScenarios.ClockRunning(host);
        var clock = visit.The<_Sc_interact_SalleSpe201>();
        visit.Player._sc_playerExperience.requiredXp = NoLevelUp;

        FoundryRoomScenarios.KillUntil(host, visit, () => !clock.timerOn);
        host.Seconds(2);

        Assert.True(clock.TimerAnim.myAnimator.IsIn("win"));
        Assert.NotEqual(Rarity.Common, Assert.Single(visit.Items.OfType<GearPickUp>()).rarityType);
        Assert.True(visit.IsOpen);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheStakedHeartAndTheWayToThePrizeGoToAnUnhurtPilot(bool isHit)
    {
        var visit = FoundryRoomScenarios.HeartStaked(host);
        var spikes = visit.The<_Sc_interact_S202>().collBloquant;
        visit.Player._sc_playerExperience.requiredXp = NoLevelUp;
        int full = visit.Health.maxhealth;
        Assert.Equal(full - 1, visit.Health.CurrentHealth);

        // To be hit, the pilot is left idle until the fight ends; otherwise the enemies are killed
        // off.
        if (isHit)
            host.Until(() => visit.Room.fightIsOver, seconds: 60);
        else
            FoundryRoomScenarios.KillUntil(host, visit, () => visit.Room.fightIsOver);
        host.Seconds(5);

        // The stake has already taken one heart. An unhurt pilot gets it back and ends on full;
        // one who was hit ends on full - 1, so the hit costs nothing beyond the stake.
        Assert.Equal(isHit ? full - 1 : full, visit.Health.CurrentHealth);
        Assert.Null(visit.Health.interactS202);
        Assert.Equal(!isHit, FoundryMachineTests.CanWalkThrough(host, visit, spikes));
        Assert.True(visit.IsOpen);
    }

    [Fact]
    public void TheLastHeartCannotBeStaked()
    {
        var visit = new Visit(host, "s202");
        visit.Health.CurrentHealth = 1;

        visit.Use(visit.The<_Sc_interact_S202>());
        host.Seconds(2);

        Assert.Equal(SystemMessage.NoHearts, SystemMessage.instance.activeMessage);
        Assert.Equal(1, visit.Health.CurrentHealth);
        Assert.True(visit.The<_Sc_interact_S202>().canInteract && visit.IsOpen);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheMagpieLeavesItsLootOnlyWhenCaught(bool isCaught)
    {
        var visit = FoundryRoomScenarios.MagpieAbout(host);
        visit.Player._sc_playerExperience.requiredXp = NoLevelUp;
        host.Seconds(1);

        // If the magpie is not caught, nothing is done and the room has to open by itself within
        // 30 seconds.
        if (isCaught)
            visit.Win();
        host.Until(() => visit.IsOpen, seconds: 30);
        host.Seconds(2);

        Assert.Equal(isCaught, visit.Items.OfType<GearPickUp>().Any());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    public void TheScalePaysOnceForTheWavesCleared(int waves)
    {
        var visit = new Visit(host, "s208");
        var (gong, scale) = (visit.The<_Sc_Interact_S208>(), visit.The<_Sc_interactReward_S208>());
        var experience = visit.Player._sc_playerExperience;
        experience.requiredXp = NoLevelUp;
        visit.Health.godMode = true;
        visit.Use(scale);
        Assert.Equal(SystemMessage.CantInteract, SystemMessage.instance.activeMessage);

        for (int wave = 1; wave <= waves; wave++)
        {
            float before = experience.currentXp;
            visit.Use(gong);
            // With a fight just begun, the scale must refuse this use and stay available for
            // later.
            visit.Use(scale);
            Assert.True(scale.canInteract);
            host.Seconds(1.5f);
            Assert.True(Pause.instance.inCombat);
            FoundryRoomScenarios.ClearWave(host, visit);
            // Read as soon as the wave is cleared, before the two seconds in which it is paid out.
            float earned = visit.Room.xpToSend;
            host.Seconds(2);

            Assert.True(visit.IsOpen && earned > 0);
            Assert.Equal(earned, experience.currentXp - before, 0.01f);
            Assert.Equal(wave, gong.socleAnimator.GetInt("state"));
        }
        int crebuks = _Sc_moneyManager.instance.crebuksCount;
        visit.Use(scale);
        visit.Press();
        host.Seconds(6);
        visit.Use(gong);
        host.Seconds(1);

        // The first wave adds no item, only crebuks: 1 wave gives 0 items, 4 waves give 3. The
        // count would also be wrong if the second press had paid again.
        Assert.Equal(waves - 1, scale._sc_spawnObject.Entity.GetAllInChildren<PricedPickUp>().Count);
        Assert.True(_Sc_moneyManager.instance.crebuksCount > crebuks);
        Assert.True(visit.IsOpen && !gong.inCombat);
    }
}
