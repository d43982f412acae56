namespace Korvan.Tests;

/// <summary>The parts that several bosses share.</summary>
public sealed class BossPartTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void ASalvoWarnsOfEveryBeamEvenAfterACancel()
    {
        host.StartArena();
        var holder = new Entity("Salvo") { Position = new(10, 0) };
        var salvo = holder.AsLaserSalvo(4);
        Scene.Add(holder);
        IEnumerable<bool> Warned() => salvo.lasers.Select(laser => laser.laserLine.Enabled);

        salvo.ManualStart(charaSent: null);
        host.Seconds(1.5f * salvo.delayBetweenRays);
        Assert.Equal([true, true, false, false], Warned());
        salvo.cancelLasers();
        Assert.DoesNotContain(true, Warned());

        salvo.ManualStart(charaSent: null);
        host.Seconds(salvo.startUpShoot);
        Assert.DoesNotContain(false, Warned());
        Assert.Empty(Scene.All<_Sc_LaserShapeEnemy>());
        Assert.Equal([0, 1, 2, 3], salvo.lasers.Select(laser => (int)(laser.laserParent.Angle / 90)));
        host.Until(() => Scene.All<_Sc_LaserShapeEnemy>().Count > 0, seconds: 1);
    }

    [Fact]
    public void TheFirstDrawOfTheFirstAttackCountsAsARepeat()
    {
        var draw = new BDT_RandomAttk { attkList = [7, 8], repetitionMax = 1 };
        var tree = host.Spawn(new BehaviourTree(_ => draw));
        Rng.Rules.Script(0, 0, 1, 1, 1);
        int Next()
        {
            tree.Tick();
            return tree.Status == NodeStatus.Success ? draw.targetValue.Value : 0;
        }

        Assert.Equal([7, 0, 8, 8, 0], new[] { Next(), Next(), Next(), Next(), Next() });
    }

    [Fact]
    public void DestinationsKeepApartUnlessTheAreaIsTooSmall()
    {
        var holder = new Entity("Area");
        var area = holder.AsDestinationArea(reach: new(20, 10), apart: new(8, 3));
        Scene.Add(holder);
        for (int i = 0; i < 20; i++)
        {
            var last = area.lastDestination;
            area.Instantiation(getCenter: false);
            var gap = Vector2.Abs(area.currentObject!.Position - last);
            Assert.True(gap is { X: > 8, Y: > 3 });
        }

        area.offsetX = 100;
        area.Instantiation(getCenter: false);
        Assert.Equal((21, 0), (holder.ChildCount, area.currentTry));
    }

    [Fact]
    public void VizavsSimplerDriverSetsOneBoolAtATimeAndIgnoresOtherNumbers()
    {
        var driver = new _Sc_zavuvizAnimState();
        var animator = driver._animator = host.Spawn(
            new Animator { Controller = Controllers.FollowBools([.. driver.Parameters]) }
        );
        var task = new BDT_ZavuvizSetAnim();
        var tree = host.Spawn(driver).Entity.Add(new BehaviourTree(_ => task));

        foreach (var (state, shown) in ((int, string)[])[(2, "attackShotgun"), (7, "death"), (8, "death")])
        {
            task.state = state;
            tree.Tick();
            Assert.Equal([shown], driver.Parameters.Where(name => animator.GetBool(name)));
        }
    }

    [Fact]
    public void AMoverRestsSlidesAndStartsOver()
    {
        var mover = host.Spawn(
            new _Sc_MoveObject
            {
                movePoint1 = new Entity("Goal") { Position = new(10, 0) },
                speed = 4,
                hasDelay = true,
                delay = 1,
                hasReturn = false,
            }
        );

        foreach (var (seconds, x) in ((float, float)[])[(0.9f, 0), (0.6f, 2), (1, 0)])
        {
            host.Seconds(seconds);
            Assert.Equal(x, mover.Position.X, 0.3f);
        }
    }

    [Fact]
    public void DriversDifferOnAStateThatTheyLack()
    {
        BossDriver pillar = host.Spawn(new _Sc_intiosPillierAnimState()),
            drone = host.Spawn(new _Sc_AzimechDroneAnimState());
        foreach (var driver in (BossDriver[])[pillar, drone])
        {
            driver.SetState(1);
            driver.SetState(3);
        }
        Assert.Equal((1, -1), (pillar.State, drone.State));
    }
}
