namespace Korvan.Tests;

/// <summary>The patterns of enemy shots.</summary>
public sealed class EnemyShotTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void StoredShotsHangStillAndThenLeaveOneByOneForThePlayer()
    {
        var hub = host.StartArena();
        var store = host.Spawn(new _Sc_StoredProjectiles());
        _Sc_pistolBullet[] shots = [FiringRange.FireAtPlayer(new(35, 0)), FiringRange.FireAtPlayer(new(-35, 0))];
        foreach (var shot in shots)
        {
            (shot.Entity.Angle, shot.bulletRotatingSpeed) = (90, 300);
            store.addProj(shot, add: true);
        }
        store.transformToHoming();

        host.Seconds(1.5f);
        Assert.Equal([0, 0], shots.Select(shot => shot.bulletSpeed));
        host.Seconds(0.17f);
        Assert.Equal([30 / 1.33f, 0], shots.Select(shot => shot.bulletSpeed));
        host.Seconds(0.8f);
        Assert.All(
            shots,
            shot => Assert.True(!shot.homingActive && Vector2.Distance(shot.Position, hub.Position) < 22)
        );
    }

    [Fact]
    public void AstrolabeSendsItsStoredShotsAfterThePlayer()
    {
        var arena = host.StartArena(0, "fight-hall");
        arena.Player._sc_piloteHealth.invincibilityStar = true;
        arena.AddEnemy("astrolabe", new(20, 0));
        host.Until(
            () =>
                FiringRange.LiveShots.Any(shot =>
                    shot is { hasBeenTransformed: true, homingActive: true, bulletSpeed: > 0 }
                ),
            15
        );
    }

    [Fact]
    public void SnakeShotsFollowEachOtherAndOnlyTheHeadSeeksThePlayer()
    {
        var arena = host.StartArena(0, "fight-hall");
        arena.Enter(new(-15, 0));
        var gun = arena.AddEnemy("cantor-engine", new(35, 0)).Require<_Sc_attkEnnemy>();
        host.Until(() => gun.snakeHeadList.Count == 4);
        var snake = gun.snakeHeadList.ToList();
        var targets = snake.Select(shot => shot.Require<_Sc_pistolBullet>().closestTarget).ToList();
        Assert.Equal(Tags.Player, targets[0]!.Tag);
        Assert.Equal<Entity?>(snake[..^1], targets[1..]);

        snake[1].Require<_Sc_pistolBullet>().DestroyBullet();
        host.Frames(2);
        Assert.Same(snake[0], snake[2].Require<_Sc_pistolBullet>().closestTarget);
    }
}
