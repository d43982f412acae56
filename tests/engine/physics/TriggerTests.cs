/*
 * Lets Ear and Lingerer write what they hear into Heard, then compares that list with the expected
 * order of enters, stays and exits. AssertHeard also clears the list, so each call covers what has
 * happened since the last one. Where the order of exits is left open, the tests sort them before
 * comparing.
 */
namespace Korvan.Tests;

/// <summary>When contacts begin and end, and who hears of them.</summary>
public sealed class TriggerTests : PhysicsFixture
{
    [Fact]
    public void StillPairsAreHeardByBothSidesAndTheirBodiesButNotWithinOneBody()
    {
        var root = Put("root", 0, 0, new Body(), Ear());
        root.AddChild("hand").Add(Sensor()).Entity.Add(Ear());
        // Overlaps the hand by half a unit, but both belong to root's body, so neither hears the
        // other.
        root.AddChild("foot", new(-1.5f, 0)).Add(Sensor());
        var wall = Put("wall", 1.5f, 0, Box(2, 2), Ear(), new Lingerer(Heard));
        Put("solid", 3, 0, Box(2, 2));

        Steps();
        // Root hears its child's contact because it holds the Body, while wall is told of the hand
        // itself. The wall also overlaps solid, but neither of those is a trigger, so nothing is
        // heard.
        AssertHeard("hand+wall", "root+wall", "wall+hand");
        Steps(2);
        // The step of the enter brought no stay; stays begin with the step after it.
        AssertHeard("wall=hand", "wall=hand");
        wall.Position = new(50, 0);
        Steps(2);
        Assert.Equal(["hand-wall", "root-wall", "wall-hand"], Heard.Order());
    }

    [Fact]
    public void ChangesOfLayerMatrixAndScaleBeginAndEndContacts()
    {
        Physics.SetLayersMeet(0, 31, false);
        var a = Put("a", 0, 0, Sensor(), Ear());
        var b = Put("b", 1.5f, 0, Sensor());
        (Action Change, string Heard)[] script =
        [
            (() => { }, "a+b"),
            (() => b.Layer = 31, "a-b"),
            (() => Physics.SetLayersMeet(31, 0), "a+b"),
            (() => a.LocalScale = new(0.2f), "a-b"),
            (() => a.LocalScale = new(-5, 1), "a+b"),
            (() => b.LocalScale = Vector2.Zero, "a-b"),
        ];
        foreach (var (change, heard) in script)
        {
            change();
            Steps();
            AssertHeard(heard);
        }
    }

    [Fact]
    public void SwitchingGivesAnExitAtOnceAndAFreshEnterButResizingDoesNot()
    {
        var sensor = Sensor();
        var a = Put("a", 0, 0, sensor, Ear());
        Put("b", 1, 0, Sensor(), Ear());
        Steps();
        AssertHeard("a+b", "b+a");

        sensor.Radius = 3;
        Steps();
        // The larger radius keeps the contact alive, so there is neither an exit nor a second
        // enter.
        AssertHeard();

        sensor.Enabled = false;
        // No step runs in between: switching off sends the exits at once, while the enters after
        // switching on wait for the next step.
        AssertHeard("a-b", "b-a");
        sensor.Enabled = true;
        Steps();
        AssertHeard("a+b", "b+a");
        a.Active = false;
        AssertHeard("a-b", "b-a");
    }

    [Fact]
    public void AllContactsOfAStepArriveBeforeTheExitsThatAHandlerCauses()
    {
        // The handler captures shot before it is assigned, which works because no contact is
        // reported until Steps runs.
        Entity shot = null!;
        shot = Put("shot", 0, 0, Sensor(), Ear(entered: _ => shot.Active = false));
        Put("a", 1, 0, Box(1, 1));
        Put("b", -1, 0, Box(1, 1));
        Steps(2);
        // The first enter already switches the shot off, yet b's enter still arrives before any
        // exit.
        Assert.Equal(["shot+a", "shot+b"], Heard[..2]);
        Assert.Equal(["shot-a", "shot-b"], Heard[2..].Order());
    }

    [Fact]
    public void ADestroyedColliderIsStillReadableInItsExit()
    {
        var item = Put("item", 0, 0, new Body());
        item.AddChild("reach").Add(Sensor()).Entity.Tag = "pickup";
        string? seen = null;
        Put(
            "player",
            0,
            0,
            Sensor(),
            Ear(left: other => seen = other.Entity.Parent!.Get<Body>() != null ? other.Entity.Tag : "gone")
        );
        Steps();
        item.Destroy();
        // Destroy takes effect with the next step, so nothing is heard yet, and the handler can
        // then still read the tag, the parent and its Body.
        Assert.Null(seen);
        Steps();
        Assert.Equal("pickup", seen);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(30)]
    public void AFastShotMeetsThinThingsInTheOrderItPassesThem(int framesPerSecond)
    {
        // Put in before the wall although it lies behind it, so the order of creation cannot give
        // the right answer by chance.
        Put("enemy", 42, 0, Sensor(0.3f));
        Put("wall", 41, 0, new EdgeCollider { Points = [new(0, -5), new(0, 5)] });
        Put("shot", 0, 0, Sensor(0.1f), Ear(), new Body { Velocity = new(300, 0) });
        // The shot covers 5 units in a tick of 1/60 second and 10 in one of 1/30, far more than
        // its own width of 0.2, so it must be swept to meet either target.
        for (int i = 0; i < 20; i++)
            Host.World.Tick(1f / framesPerSecond);
        Assert.Equal(["shot+wall", "shot+enemy"], Heard[..2]);
        Assert.Equal(["shot-enemy", "shot-wall"], Heard[2..].Order());
    }

    [Fact]
    public void TeleportsAndFreshActivationsAreNotSwept()
    {
        Put("wall", 0, 0, Box(1, 10));
        var shot = Put("shot", -3, 0, Sensor(), Ear());
        // Each jump starts where the last one ended and lands on the other side of the wall, so a
        // sweep would be heard.
        Action[] jumps =
        [
            () => shot.Position = new(100, 0),
            () => shot.Position = new(-3, 0),
            () => Physics.Teleport(shot, new(3, 0)),
            () => (shot.Active, shot.Active, shot.Position) = (false, true, new(-3, 0)),
        ];
        Steps();
        foreach (var jump in jumps)
        {
            jump();
            Steps(2);
            AssertHeard();
        }

        // 6 units by plain Position are swept and meet the wall, whereas the jumps of 103 units
        // above counted as teleports.
        shot.Position = new(3, 0);
        Steps(2);
        AssertHeard("shot+wall", "shot-wall");
    }
}
