namespace Korvan.Tests;

/// <summary>The life of entities, their tree and the searches.</summary>
public sealed class EntityTests : IDisposable
{
    private readonly Host host = new();
    private readonly List<string> journal = [];

    public void Dispose() => host.Dispose();

    [Fact]
    public void CreatedRunsInsideTheSpawnAndStartOnceBeforeTheFirstFrame()
    {
        var template = new Template(
            "root",
            root =>
            {
                root.Add(new HookProbe("a", journal) { WhenCreated = () => Assert.NotNull(root[0].Get<HookProbe>()) });
                root.AddChild().Add(new HookProbe("b", journal, order: -1));
            }
        );

        var root = template.Spawn();
        Heard("a created", "b created", "a enabled", "b enabled");

        root.Active = false;
        host.Frames();
        root.Active = true;
        Heard("a disabled", "b disabled", "a enabled", "b enabled");

        host.Frames();
        Heard("b start", "a start", "b frame", "a frame");

        root.Active = false;
        root.Active = true;
        journal.Clear();
        host.Frames();
        Heard("b frame", "a frame");
    }

    [Fact]
    public void AChildSwitchedOffDuringItsRootsCreationIsCreatedAtItsFirstActivation()
    {
        var root = new Entity();
        root.Add(new HookProbe("root", []) { WhenCreated = () => root[0].Active = false });
        root.AddChild().Add(new HookProbe("child", journal));
        Scene.Add(root);
        Heard();

        root[0].Active = true;
        Heard("child created", "child enabled");
    }

    [Fact]
    public void ReparentingAppendsKeepsTheWorldPoseAndFollowsTheNewParentsActivity()
    {
        var parent = Scene.Add(
            new Entity
            {
                Position = new(10, 0),
                Angle = 90,
                LocalScale = new(-2, 2),
                Active = false,
            }
        );
        parent.AddChild("first");
        var child = host.Spawn(new HookProbe("child", journal), new(3, 4)).Entity;
        child.Angle = -30;
        journal.Clear();

        child.SetParent(parent);

        Assert.Same(child, parent[^1]);
        Assert.Equal((new Vector2(3, 4), 330f, Vector2.One), (child.Position, child.Angle, child.Scale));
        Assert.True(child.Active && !child.ActiveInScene);
        Heard("child disabled");

        parent.LocalScale = Vector2.Zero;
        child.Position = new(1, 1);
        Assert.Equal(parent.Position, child.Position);
    }

    [Fact]
    public void DestructionWaitsForTheEndOfTheFrameAndThenReadsAsNull()
    {
        var root = Scene.Add(new Entity("root") { Tag = "prey" });
        var probe = root.AddChild().Add(new HookProbe("child", journal));
        host.Frames();
        journal.Clear();

        root.Destroy();
        Assert.True(root != null && probe != null);
        host.Frames();

        Heard("child frame", "child disabled", "child destroyed");
        Assert.True(root == null && probe == null);
        Assert.Null(Scene.FindByTag("prey"));
        Assert.Empty(Scene.All<HookProbe>(includeInactive: true));
        Assert.Equal(0, Scene.EntityCount);

        Action[] lateUses =
        [
            () => root!.Active = false,
            () => root!.Position = Vector2.One,
            () => root!.Get<HookProbe>(),
        ];
        foreach (var use in lateUses)
        {
            use();
            Assert.Single(host.TakeErrors());
        }
    }

    [Fact]
    public void ADisabledComponentLosesOnlyItsRepeatingHooks()
    {
        var probe = host.Spawn(new HookProbe("a", journal));
        host.Frames();
        journal.Clear();

        probe.RunAfter(0, () => journal.Add("sequence"));
        probe.Enabled = false;
        host.Frames();
        probe.Enabled = true;

        Heard("a disabled", "sequence", "a enabled");
    }

    [Fact]
    public void ASceneLoadDestroysAllButSurvivorsBeforeCreatingAndCreatesBeforeStarting()
    {
        host.Spawn(new HookProbe("old", journal));
        var survivor = host.Spawn(new HookProbe("survivor", []));
        survivor.Entity.SurvivesLoads = true;
        Scenes.Register(
            "next",
            scene =>
            {
                scene
                    .AddChild()
                    .Add(new HookProbe("x", journal) { WhenCreated = () => Assert.NotNull(Scene.FindByName("y")) });
                scene.AddChild("y").Add(new HookProbe("y", journal));
            }
        );

        var load = Scenes.Load("next");
        load.AllowActivation = false;
        host.Frames(10);
        Assert.Equal(SceneLoad.Ready, load.Progress);
        journal.Clear();
        load.AllowActivation = true;
        host.Frames();

        Heard(
            "old disabled",
            "old destroyed",
            "x created",
            "y created",
            "x enabled",
            "y enabled",
            "x start",
            "y start",
            "x frame",
            "y frame"
        );
        Assert.True(load.IsDone && survivor != null);
    }

    [Fact]
    public void LoadsByAddressCompleteOnALaterFrameAndNotWhileHeld()
    {
        var generating = true;
        Resources.Register("here", "content");
        Resources.HoldLoadsWhile(() => generating);
        Resources.LoadLater<string>("here", found => journal.Add(found!));
        Resources.LoadLater<string>("gone", found => journal.Add(found ?? "missing"));
        host.Frames(3);
        Heard();

        generating = false;
        host.Frames();
        Heard("content", "missing");
    }

    [Fact]
    public void SearchesKeepTheirOrderFollowRetaggingAndSkipInactiveEntities()
    {
        var entities = Enumerable.Range(0, 4).Select(i => Scene.Add(new Entity($"{i}") { Tag = "t" })).ToArray();
        entities[0].Active = false;
        entities[2].Tag = "other";

        Assert.Equal([entities[1], entities[3]], Scene.AllByTag("t"));
        Assert.Equal(3, Scene.AllByTag("t", includeInactive: true).Count);
        Assert.Same(entities[2], Scene.FindByTag("other"));
        Assert.Null(Scene.FindByName("0"));
    }

    [Fact]
    public void AnExceptionEndsItsOwnHookAndIsLoggedWithThePath()
    {
        var root = Scene.Add(new Entity("root"));
        root.AddChild("culprit")
            .Add(new HookProbe("a", []) { EachFrame = () => throw new InvalidOperationException("boom") });
        root.Add(new HookProbe("b", journal));

        var failure = Assert.Throws<LoggedErrorsException>(() => host.Frames());

        Assert.Contains("root/culprit", failure.Message);
        Assert.Contains("b frame", journal);
    }

    private void Heard(params string[] hooks)
    {
        Assert.Equal(hooks, journal);
        journal.Clear();
    }
}
