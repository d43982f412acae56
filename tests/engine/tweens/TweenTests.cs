namespace Korvan.Tests;

/// <summary>Punches, shakes and stopping them.</summary>
public sealed class TweenTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void OverlappingPunchesGiveTheScaleBackAndKeepAFlip()
    {
        var entity = Scene.Add(new Entity("visual") { LocalScale = new(2, 2) });
        entity.PunchScale(Vector2.One, 0.4f);
        host.Frames(4);
        Assert.True(entity.LocalScale.X > 2.5f);

        entity.ShakeScale(0.6f, 0.3f);
        entity.LocalScale *= new Vector2(-1, 1);
        host.Frames();
        Assert.True(entity.LocalScale.X < -2.3f);
        host.Seconds(1);
        Assert.Equal(new Vector2(-2, 2), entity.LocalScale);

        entity.PunchScale(Vector2.One, 0.4f);
        host.Frames(4);
        Assert.True(entity.LocalScale.X < -2.5f);
    }

    [Fact]
    public void NoShakeTurnsAFigureToRubber()
    {
        var entity = Scene.Add(new Entity("figure") { LocalScale = new(-2, 2) });
        entity.ShakeScale(1, strength: 3, vibrato: 30);
        var widest = 0f;
        for (int frame = 0; frame < 55; frame++)
        {
            host.Frames();
            widest = Math.Max(widest, Math.Abs(-2 - entity.LocalScale.X));
        }
        Assert.InRange(widest, 0.1f, 0.25f);
    }

    [Fact]
    public void AShakeDoesNotLeakIntoAFollow()
    {
        var entity = host.Spawn(new Walker()).Entity;
        entity.ShakePosition(0.5f, 5, vibrato: 50, fadeOut: false);
        host.Frames(10);
        Assert.NotEqual(new Vector2(10, 0), entity.Position);
        host.Frames(50);
        Assert.Equal(new Vector2(60, 0), entity.Position);
    }

    [Theory]
    [InlineData("kill", 2, false)]
    [InlineData("complete", 3, true)]
    [InlineData("rewind", 1, false)]
    public void StoppingByTarget(string how, float scale, bool calledBack)
    {
        var entity = Scene.Add(new Entity("icon"));
        var called = false;
        entity.ScaleTo(new(3, 3), 1, Ease.Linear).Then(() => called = true);
        entity.PunchScale(Vector2.One, 2);
        host.Seconds(0.5f);
        Action<object> stop = how switch
        {
            "kill" => Tweens.Kill,
            "complete" => Tweens.Complete,
            _ => Tweens.Rewind,
        };
        stop(entity);
        host.Seconds(1);
        Assert.Equal(scale, entity.LocalScale.X, 0.01f);
        Assert.Equal(calledBack, called);
    }

    [Fact]
    public void TweensEndWithTheirTarget()
    {
        var entity = Scene.Add(new Entity("mine"));
        entity.ShakePosition(1);
        entity.ScaleTo(Vector2.Zero, 1).Then(() => Assert.Fail("called back"));
        host.Frames(2);
        entity.Destroy();
        host.Frames(2);
        Assert.False(Tweens.IsTweening(entity));
        entity.PunchScale(Vector2.One, 1);
        host.Seconds(1.5f);
    }

    /// <summary>Moves its entity a unit every frame.</summary>
    private sealed class Walker : Component
    {
        protected override void OnFrame() => Position += Vector2.UnitX;
    }
}
