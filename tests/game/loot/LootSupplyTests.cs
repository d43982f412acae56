namespace Korvan.Tests;

/// <summary>What a dungeon pays out.</summary>
public sealed class LootSupplyTests(ITestOutputHelper output) : LootTest
{
    [Fact]
    public void TheRewardRoomsChestsJudgeTheTimesAtWhichThePlayerArrives()
    {
        var boss = RunScenarios.BossBeaten(host);
        _Sc_Chronometre.currentTime = Balance.Run.BiomeGoals[0];
        boss.Enter(boss.Plan[Marker.Lift][0]);
        _Sc_experiencGaugeHud.instance.Empty();
        host.Seconds(5);

        var chests = _Sc_RewardRoom.instance.m_Room!.chestSpot.GetAllInChildren<_Sc_Chest>();
        Assert.Equal([(false, true), (true, false)], chests.Select(chest => (chest.isBossChest, chest.toolate)));

        // Whoever stood at both would lose the one by leaving the other.
        float reach = Player.KorvanBody[BodyLayout.SecondCircle].Require<CircleCollider>().Radius;
        Rect[] zones = [.. chests.Select(chest => chest.Require<Collider>().Bounds.Grown(reach))];
        Assert.False(zones[0].Overlaps(zones[1]));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void ADungeonPaysForAPurchaseAndLeavesThePickupPoolsHalfFree(int biome)
    {
        host.StartRun(biome)._sc_piloteHealth.godMode = true;
        // A level-up would pause the game for its menu.
        Player._sc_playerExperience.requiredXp = 1e6f;
        foreach (var room in Scene.All<_Sc_TriggerSalleEnemies>().Except([_Sc_roundManager.instance._BossRoomScript!]))
        {
            host.MovePlayer(room.Position);
            host.Seconds(1);
            if (Pause.instance.inCombat)
                host.WinFight(room);
            foreach (var chest in Scene.All<_Sc_Chest>())
                chest.openChest(forceOpen: true);
            host.Seconds(2);
        }

        var lying = Scene.All<PickUp>().CountBy(pickup => pickup.GetType().Name).ToList();
        output.WriteLine($"{Wallet.crebuksCount} crebuks; {string.Join(", ", lying)}");
        Assert.All(lying, kind => Assert.InRange(kind.Value, 1, LootPools.MostOfAKind / 2));
        Assert.InRange(Wallet.crebuksCount, Balance.Prices.ChipByRarity[Rarity.Common], 1000);
    }
}
