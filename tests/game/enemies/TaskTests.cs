/*
 * Runs single behaviour tree tasks and two loot droppers in an otherwise bare scene and compares
 * what they answer or leave behind. A table pairs the wording of a condition with the expected
 * answer and a factory; Tick puts an owner at the origin, lets the factory build the task around
 * it and ticks that task once as the root of a tree. The droppers are not tree nodes, so their
 * test calls them directly with a pinned random value. The Host must exist first, because the
 * helpers add to the static Scene.
 */
namespace Korvan.Tests;

/// <summary>The general tree tasks and the scripted droppers, on bare objects. The owner stands at the origin and looks right.</summary>
public sealed class TaskTests : IDisposable
{
    /// <summary>
    /// The tasks are factories because this table is static and outlives a single test, while their
    /// entities must go into the current test's scene. The first two rows share a distance and a
    /// limit of 5 and both hold, so the comparison includes the limit in either direction.
    /// </summary>
    private static readonly Dictionary<string, (bool Holds, Func<Entity, Node> Task)> Conditions = new()
    {
        ["exactly at the limit is near"] = (
            true,
            self => new BDT_CheckDistance
            {
                object1 = self,
                object2 = At(5),
                limitDistance = 5,
            }
        ),
        ["exactly at the limit is far"] = (
            true,
            self => new BDT_CheckDistance
            {
                object1 = self,
                object2 = At(5),
                limitDistance = 5,
                shouldBeInferior = false,
            }
        ),
        ["the same spot is not beyond 0"] = (false, self => new BDT_CheckDistanceTrack { self = self, target = At(0) }),
        ["a target to the left"] = (
            false,
            self => new BDT_Compass
            {
                origin = self,
                target = At(-3),
                compassMarker = At(9),
            }
        ),
        ["a run of no attacks"] = (false, _ => new BDT_RandomRepeater()),
        ["a tag that must differ"] = (
            false,
            _ => new BDT_CheckTag { objectTocheck = Solid(9, Tags.Wall), tagToCheck = Tags.Wall }
        ),
        ["a door ahead"] = (true, self => Feeler(self, Tags.Door)),
        ["a chest ahead is not felt for"] = (false, self => Feeler(self, Tags.Chest)),
        ["a wall short of the target"] = (true, self => Look(self, wallAt: 6)),
        ["a wall whose middle is beyond the target"] = (false, self => Look(self, wallAt: 10.5f)),
        ["the player on the first ray to hit"] = (true, self => Fan(self, crate: false)),
        ["the player behind an earlier ray's crate"] = (false, self => Fan(self, crate: true)),
        ["a teleport to nothing"] = (false, _ => new BDT_Teleport()),
    };

    private readonly Host host = new();

    public static TheoryData<string> ConditionNames => [.. Conditions.Keys];

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Success alone counts as holding; a task that fails or is still running after its one tick
    /// answers false.
    /// </summary>
    [Theory, MemberData(nameof(ConditionNames))]
    public void AConditionAnswers(string name) =>
        Assert.Equal(Conditions[name].Holds, Tick(Conditions[name].Task) == NodeStatus.Success);

    /// <summary>
    /// The angle from up is 90 minus the unwrapped angle: 20 gives 70, and 340 gives -250, where
    /// reading it as -20 would give 110.
    /// </summary>
    [Theory]
    [InlineData(20, true, 70)]
    [InlineData(170, true, -80)]
    [InlineData(200, true, -110)]
    [InlineData(340, false, -250)]
    public void AnglesAreReadFrom0To360(float angle, bool level, float fromUp)
    {
        var gun = At(0);
        gun.Angle = angle;
        var (offset, rotation) = (
            new BDT_setPositionOffset { gun = gun, playerTarget = gun },
            new BDT_GetRotation { target = gun }
        );
        Tick(_ => Nodes.Sequence(offset, rotation));
        Assert.Equal(level, offset.useOffset.Value);
        Assert.Equal(fromUp, rotation.rotation.Value, 0.01f);
    }

    [Fact]
    public void ACannonStaysOneStepFromItsOwnerWhileTheOwnerLooksElsewhere()
    {
        var (cannon, target) = (At(0), At(0, 9));
        // The target is straight above, 90 degrees away, so after one tick the cannon has turned
        // by 1 degree and the task is still running.
        Assert.Equal(NodeStatus.Running, Tick(_ => new BDT_RotateTowardsCanon { canon = cannon, target = target }));
        Assert.Equal(1, cannon.Angle, 0.01f);
    }

    [Theory]
    [InlineData(0, 0, true, false)]
    [InlineData(100, 99, true, true)]
    [InlineData(100, 100, true, false)]
    [InlineData(30, 31, false, false)]
    public void ScriptedDroppersKeepTheirOwnComparisons(int chance, int roll, bool pack, bool chip)
    {
        var point = At(0);
        var packs = new Template("Pack", entity => entity.Add(new _Sc_CurrencyLoot { lifeTime = 1 }));
        var chips = new Template("Chip", entity => entity.Tag = Tags.Chest);
        // Aims at the middle of one of 101 equal slots, for rolls from 0 to 100: roll 99 pins 99.5
        // / 101. With chance and roll both 100 the pack drops and the chip does not, so one
        // dropper accepts a roll equal to the chance and the other needs it lower.
        Rng.Rules.Pinned = (roll + 0.5f) / 101;
        new _Sc_DropCurrency
        {
            // A chance of -1 lies below the lowest roll, 0, so the second currency stays out even
            // where equality passes.
            cahnceToGeCurrency1 = chance,
            cahnceToGeCurrency2 = -1,
            minCurrency1 = 4,
            maxCurrency1 = 5,
            currency1Pack = packs,
            spawnpoint1 = point,
        }.spawnCurrencies();
        new _Sc_DropLoot
        {
            // The entry with 0 reuses the pack template, so picking it would add another pack and
            // fail the amounts below.
            isRandom = true,
            cahnceToGetPuce = chance,
            puceTable = [new("never", packs, 0), new("chip", chips, 3)],
            spawnPoint = point,
        }.spawnDrop();

        Assert.Equal(pack ? [4] : [], Scene.All<_Sc_CurrencyLoot>().Select(dropped => dropped.currency1ToGive));
        Assert.Equal(chip, Scene.AllByTag(Tags.Chest).Count == 1);
        host.Seconds(1.2f);
        Assert.Empty(Scene.All<_Sc_CurrencyLoot>());
    }

    private static Entity At(float x, float y = 0) => Scene.Add(new Entity("Point") { Position = new(x, y) });

    private static Entity Solid(float x, string tag, float y = 0, int layer = Layers.LdObject)
    {
        var solid = new Entity("Solid")
        {
            Position = new(x, y),
            Tag = tag,
            Layer = layer,
        };
        solid.Add(new BoxCollider { Size = new(3) });
        return Scene.Add(solid);
    }

    private static BDT_CollisionDetector Feeler(Entity self, string tag)
    {
        Solid(5, tag);
        return new()
        {
            spawnPoint = self,
            laserRange = 10,
            myLayerMask = LayerMask.All,
        };
    }

    /// <summary>
    /// The target is at 10. A wall at 6 spans 4.5 to 7.5 and counts; one at 10.5 spans 9 to 12, so
    /// its face is nearer than the target but its middle is not, and it must not count.
    /// </summary>
    private static BDT_IsPlayerBehindWall Look(Entity self, float wallAt)
    {
        Solid(wallAt, Tags.Wall);
        return new()
        {
            spawnPoint = self,
            spawnPointL = self,
            spawnPointR = self,
            target = At(10),
            laserRange = 20,
            myLayerMask = LayerMask.All,
            tagToDetect = Tags.Wall,
        };
    }

    /// <summary>
    /// The first ray starts at height 6 and passes above the player, whose box reaches 1.5, so the
    /// second ray finds the player. A crate at height 6 stops the first ray, and that hit settles
    /// the answer.
    /// </summary>
    private static BDT_playersInRange Fan(Entity self, bool crate)
    {
        Solid(8, Tags.Player, layer: Layers.Player);
        if (crate)
            Solid(8, Tags.Chest, y: 6);
        return new()
        {
            spawnPoints = [At(0, 6), self],
            laserRange = 20,
            myLayerMask = LayerMask.All,
        };
    }

    private static NodeStatus Tick(Func<Entity, Node> task)
    {
        var owner = At(0);
        var root = task(owner);
        var tree = owner.Add(new BehaviourTree(_ => root));
        tree.Tick();
        return tree.Status;
    }
}
