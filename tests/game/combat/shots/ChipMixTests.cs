namespace Korvan.Tests;

public sealed class ChipMixTests
{
    private const int MixesEach = 30;

    public static TheoryData<int> Seeds => [.. Enumerable.Range(1, 10)];

    [Theory]
    [MemberData(nameof(Seeds))]
    public void RandomMixesRunWithoutErrorAndLeaveNothingBehind(int seed)
    {
        using var host = new Host(seed);
        var range = new FiringRange(host);
        range.Hub._sc_piloteHealth.invincibilityStar = true;
        var random = new Random(seed);
        string[] chips = [.. ChipSamples.ByName.Keys];
        for (int mix = 0; mix < MixesEach; mix++)
        {
            while (range.Living.Count() < 4)
                range.Target(random.Next(12, 35) * (random.Next(2) * 2 - 1), random.Next(-18, 18), health: 150);
            var stats = ChipSamples.With(random.GetItems(chips, random.Next(2, 7)));
            for (int i = 0; i < 8; i++)
            {
                var aim = i % 2 == 0 ? range.Living.FirstOrDefault()?.Position.Angle() : null;
                range.Fire(stats, Vector2.Zero, aim ?? random.Next(360)).ChainBullet(false, null);
                FiringRange.FireAtPlayer(Maths.Direction(random.Next(360)) * 22);
                host.Seconds(0.25f);
            }
        }

        foreach (var enemy in range.Living.ToList())
            enemy.KillChara(false);
        host.Seconds(25);

        Assert.Empty(FiringRange.LiveShots.Select(shot => $"{shot} at {shot.Position}, speed {shot.bulletSpeed}"));
        Assert.Empty(range.Hub.Require<_Sc_potentialChainTarget>().targets);
        Assert.Empty(_Sc_enemyProjectileList.instance.enemyProjectiles);
        Assert.Empty(_Sc_LastEffortList.instance.lastEffortBullets);
        Assert.Empty(_Sc_TrailProjectileList.instance.fieldProjs);
        Assert.Empty(_Sc_FlameTrailManager.instance.flameList);
        Assert.Empty(_Sc_RailTargetManager.instance.railTarget);
        Assert.Empty(_Sc_RunesManager.instance.runes);
        Assert.Empty(_Sc_voraceTargets.instance.enemies);
        Assert.Empty(_Sc_BrandedEnemiesLits.instance.ennemies);
    }
}
