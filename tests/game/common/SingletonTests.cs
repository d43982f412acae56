namespace Korvan.Tests;

/// <summary>Which copy of a singleton lives.</summary>
public sealed class SingletonTests
{
    [Fact]
    public void DuplicateRemovesItselfAndLeavesTheLiveOneAlone()
    {
        using var host = new Host();
        var first = host.Spawn(new Keeper());
        var second = host.Spawn(new Keeper());
        host.Frames();

        Assert.Same(first, Keeper.instance);
        Assert.True(second.IsDestroyed);
        Assert.Equal((2, 0), (first.HooksRun, second.HooksRun));

        first.Entity.Destroy();
        host.Frames();
        Assert.False(Keeper.Exists);
    }

    [Fact]
    public void SurvivorOutlivesTheNextScenesCopy()
    {
        using var host = new Host();
        Scenes.Register("Services", scene => scene.AddChild().Add(new PlayerXP()));
        Scenes.LoadNow("Services");
        var first = PlayerXP.instance;

        Scenes.LoadNow("Services");
        host.Frames();

        Assert.Same(first, PlayerXP.instance);
        Assert.Single(Scene.Roots.ToArray());
    }

    /// <summary>A singleton that counts its hooks.</summary>
    private sealed class Keeper : Singleton<Keeper>
    {
        public int HooksRun { get; private set; }

        protected override void OnInstanceCreated() => HooksRun++;

        protected override void OnStart() => HooksRun++;

        protected override void OnInstanceDestroyed() => HooksRun++;
    }
}
