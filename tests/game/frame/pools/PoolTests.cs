namespace Korvan.Tests;

/// <summary>Object and effect pools.</summary>
public sealed class PoolTests : IDisposable
{
    private const string Tag = "testPool";
    private static readonly Template Plain = new("copy", root => root.Add(new Probe()));

    private readonly Host host = new();
    private readonly PoolCatalog catalog = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(true, new[] { 0, 1, 0, 1, 0 })]
    [InlineData(false, new[] { 0, 1, -1, -1, -1 })]
    public void FullObjectPoolRotatesOrGivesNothing(bool reuse, int[] expected)
    {
        catalog.Object(Tag, Plain, limit: 2, reuse: reuse);

        var taken = expected.Select(_ => Pools.Place(Tag, default)).ToList();

        Assert.Equal(expected, taken.Select(copy => Pools.Pool(Tag).pooledObjects.IndexOf(copy!)));
    }

    [Theory]
    [InlineData(0, 10)]
    [InlineData(14, 14)]
    public void EffectPoolTakesOverOnlyItsFirstTen(int prefill, int size)
    {
        catalog.Effect(Tag, Plain, prefill);

        var taken = Enumerable.Range(0, size + 11).Select(_ => Effects.Play(Tag, default)).ToList();

        Assert.Equal(size, taken.Distinct().Count());
        Assert.Equal([.. taken[..10], taken[0]], taken[size..]);
    }

    [Fact]
    public void CopiesComeCreatedAndInactiveWhetherPrefilledGrownOrReplaced()
    {
        catalog.Object(Tag, Plain, prefill: 1);
        var pool = Pools.Pool(Tag);
        host.Frames();
        var prefilled = Assert.Single(pool.pooledObjects);

        Assert.Same(prefilled, TakeChecked());
        var grown = TakeChecked();
        prefilled.Destroy();
        host.Frames();
        var replacement = TakeChecked();

        Assert.Equal([replacement, grown], pool.pooledObjects);

        Entity TakeChecked()
        {
            var copy = pool.GetPooledObject()!;
            Assert.False(copy.Active);
            Assert.True(copy.Require<Probe>().IsCreated);
            copy.Active = true;
            return copy;
        }
    }

    [Fact]
    public void ReusedCopyLeavesTheParentAndScaleOfItsLastUse()
    {
        catalog.Effect(Tag, Plain);
        var mirrored = Scene.Add(new Entity { LocalScale = new(-2, 2) });
        var first = Effects.PlayOn(Tag, mirrored)!;
        Assert.Same(mirrored, first.Parent);
        first.Active = mirrored.Active = false;

        Assert.Same(first, Effects.Play(Tag, new(3, 4), 90));

        Assert.True(first.ActiveInScene);
        Assert.Equal((new Vector2(3, 4), 90f, Vector2.One), (first.Position, first.Angle, first.Scale));
    }

    [Fact]
    public void ClaimedEnemyIsSkippedUntilReleased()
    {
        catalog.Enemy(Tag, new Template("enemy", root => root.Add(new _Sc_CharaHealthOpti { Enabled = false })));
        var enemy = Pools.TakeEnemy(Tag)!;
        var health = enemy.Require<_Sc_CharaHealthOpti>();
        Assert.False(health.pickedByRoom);

        Assert.Same(enemy, Pools.TakeEnemy(Tag));
        Assert.NotSame(enemy, Pools.TakeEnemy(Tag));
        health.pickedByRoom = false;
        Assert.Same(enemy, Pools.TakeEnemy(Tag));
    }

    [Fact]
    public void UnknownTagsAreReported()
    {
        Assert.Null(Effects.Play(Tag, default));
        Assert.Null(Effects.Play(Tag, default));
        Assert.Equal(2, host.TakeErrors().Count);
        Assert.Null(Pools.TakeEnemy(Tag));
        Assert.Contains(Tag, Assert.Throws<InvalidOperationException>(() => Pools.Take(Tag)).Message);
    }

    [Fact]
    public void EffectPoolsStayIdleWhileParticlesAreOff()
    {
        host.Spawn(new PlayerXP { DisableParticles = true });
        catalog.Effect(Tag, Plain, prefill: 3);

        Assert.Null(Effects.Play(Tag, default));
        host.Frames();

        Assert.Empty(Effects.Pool(Tag)!.pooledObjects);
    }

    [Fact]
    public void PoolsEndWithTheirScene()
    {
        catalog.Effect(Tag, Plain);
        Scenes.Register("Next", _ => { });
        var old = Effects.Play(Tag, default)!;

        Scenes.LoadNow("Next");

        Assert.True(old.IsDestroyed);
        Assert.True(Effects.Play(Tag, default)!.ActiveInScene);
    }

    /// <summary>Marks a pooled copy.</summary>
    private sealed class Probe : Component;
}
