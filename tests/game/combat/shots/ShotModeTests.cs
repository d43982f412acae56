namespace Korvan.Tests;

/// <summary>The rarer settings of a shot, and the rarer things that it can meet.</summary>
public sealed class ShotModeTests : IDisposable
{
    private static readonly Vector2 Muzzle = new(8, 0);

    private readonly FiringRange range = new(new Host());

    private Host Host => range.Host;

    public void Dispose() => Host.Dispose();

    [Theory]
    [InlineData(Tags.Target, false, 0, true)]
    [InlineData(Tags.Target, false, 1, false)]
    [InlineData(Tags.BulletWall, false, 0, false)]
    [InlineData(Tags.BulletWall, true, 0, true)]
    [InlineData(Tags.BulletWall, true, 1, false)]
    public void TargetsAndShotWallsEndTheirSidesShotsOnceTheBouncesAreSpent(
        string tag,
        bool hostile,
        int bounces,
        bool ends
    )
    {
        Obstacle(tag, new(20, 0));
        var shot = hostile ? FiringRange.FireAtPlayer(new(28, 0)) : FiringRange.Fire(ChipSamples.Plain, Muzzle);
        shot.bulletBounceNumber = bounces;
        Host.Seconds(0.4f);
        Assert.Equal(ends, shot.isDying);
    }

    [Fact]
    public void ShotThatDiesOnShotsTakesOneWithIt()
    {
        var (theirs, ours) = (FiringRange.FireAtPlayer(new(28, 0)), FiringRange.Fire(ChipSamples.Plain, Muzzle));
        ours.destroyOnBullet = true;
        Host.Seconds(0.4f);
        Assert.True(ours.isDying && theirs.isDying);
    }

    [Fact]
    public void GivenDirectionBouncesWithoutTurningTheShot()
    {
        var shot = FiringRange.Fire(ChipSamples.With("bounce") with { lifeTime = 9 }, Muzzle);
        shot.doesntReverseFlip = true;
        shot.givenDirection = shot.givenDirectionRay = new Vector2(0, 1);
        Host.Until(() => shot.givenDirection.Y < 0);
        Assert.Equal((0, Muzzle.X, false), (shot.Entity.Angle, shot.Position.X, shot.isDying));
    }

    [Theory]
    [InlineData(false, 1.1f)]
    [InlineData(true, 0.1f)]
    public void WallProofShotEndsInTheWallAfterASecondUnlessItCarriesAWallTrigger(bool hasWallTrigger, float seconds)
    {
        Obstacle(Tags.Wall, Muzzle);
        var shot = FiringRange.Fire(ChipSamples.Plain with { lifeTime = 9, speed = 0 }, Muzzle);
        shot.startWallProof();
        if (hasWallTrigger)
            shot.Hull().Add(new _Sc_bulletsWallDestroyTrigger { pistolBullet = shot });
        float start = Time.Now;
        Host.Until(() => shot.isDying);
        Assert.InRange(Time.Now - start, seconds - 0.1f, seconds);
    }

    [Fact]
    public void LargeStolenShotShrinksBeforeItEnds()
    {
        var stolen = FiringRange.FireAtPlayer(new(30, 20));
        stolen.bulletSizeMultiplier = 3;
        stolen.Activation();
        FiringRange.Fire(ChipSamples.Plain with { steal = true, stealChances = 100 }, Muzzle);
        Host.Seconds(0.5f);
        Assert.Equal((Vector2.One, false), (stolen.Entity.LocalScale, stolen.isDying));
        Host.Until(() => stolen.isDying, seconds: 0.3f);
    }

    [Theory]
    [InlineData(0, 9, false)]
    [InlineData(9, 0, false)]
    [InlineData(9, 9, true)]
    public void LastEffortNeedsRoomAtBothEndsOfTheFlight(int capAtStart, int capAtEnd, bool holds)
    {
        _Sc_LastEffortList.instance.cap = capAtStart;
        var shot = FiringRange.Fire(ChipSamples.With("last effort") with { lifeTime = 0.1f }, Muzzle);
        _Sc_LastEffortList.instance.cap = capAtEnd;
        Host.Seconds(0.5f);
        Assert.Equal(holds, !shot.isDying);
    }

    [Fact]
    public void SnakeShurikenFiresAtItsTargetAndForgetsItForTheNextFlight()
    {
        var star = Effects.Place<_Sc_pistolBullet>(VirivavoPools.SnakeShuriken, new(30, 0))!;
        star.GetStats(new() { speed = 1, lifeTime = 0.1f });
        star.Activation(fromPool: false, enemySourceNew: null);
        star.maghShurikenActivation(range.Hub.Entity);
        Host.Until(() => !star.Entity.Active, seconds: 1);
        Assert.Equal(4, FiringRange.LiveShots.Count(shot => shot is { enemyProj: true, Entity.Right.X: < -0.99f }));

        star.Entity.Active = true;
        star.Activation(fromPool: false, enemySourceNew: null);
        star.VirivavoShurikenLaser();
        Assert.True(star.isDying);
    }

    [Fact]
    public void ObjectIsHurtByShotsThatFlyOnAndAStrayShotLosesItsTrigger()
    {
        var health = range.Target(-20, 0);
        health.Entity.AddChild("Shell", new(35, 0)).AsArea(2).Add<_Sc_objectsCollisions>();
        Obstacle(Tags.Untagged, new(30, 0)).Add<_Sc_destroyBullet>();
        var shot = FiringRange.Fire(ChipSamples.Plain, Muzzle);
        var trigger = shot.Hull();
        Host.Until(() => trigger == null, seconds: 1);
        Assert.Equal((10, false), (FiringRange.Lost(health), shot.isDying));
    }

    private static Entity Obstacle(string tag, Vector2 place) =>
        Scene.Add(new Entity("Obstacle") { Position = place, Tag = tag }.AsArea(3));
}
