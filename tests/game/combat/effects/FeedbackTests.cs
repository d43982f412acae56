namespace Korvan.Tests;

/// <summary>Hit stop and warning lines.</summary>
public sealed class FeedbackTests : IDisposable
{
    private readonly FiringRange range = new(new Host());

    private Host Host => range.Host;

    public void Dispose() => Host.Dispose();

    [Fact]
    public void OnlyAHitOnThePilotStopsTime()
    {
        range.Target(20, 0).DealDamage(Hit.Plain(10));
        Assert.Equal(1, Time.Scale);

        FiringRange.FireAtPlayer(new(0, 10));
        Host.Until(() => Time.Scale == 0.005f, seconds: 1);
        // Asked for while one runs, this is dropped.
        _Sc_hitStop.instance.hitStop(5, "", fromHitPlayer: true);
        Host.Frames(12);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void HitStopThatEndsInAPauseLeavesTheGamePaused()
    {
        _Sc_hitStop.instance.hitStop(0.05f, "", fromHitPlayer: true);
        (Pause.instance.gameIsPaused, Time.Scale) = (true, 0);
        Host.Frames(12);
        Assert.Equal((0, false), (Time.Scale, _Sc_hitStop.instance.waiting));
    }

    [Fact]
    public void WarningLineFadesInUpToTheWallAndOutAfterItsAttack()
    {
        var holder = new Entity { Position = new(10, 0) };
        var sign = holder.AsWarningLine();
        Scene.Add(holder);
        sign.activate(true);
        Host.Seconds(0.4f);
        Assert.Equal(0.5f, sign.fadeValue, 0.05f);
        Assert.Equal(Physics.Ray(holder.Position, Vector2.UnitX, 200, Masks.Walls).Point, sign.endLine);

        sign.changeMaterial(timer: true, 0.2f);
        Host.Seconds(0.5f);
        Assert.Equal((BeamLooks.Firing, 0), (sign.line.Look, sign.fadeValue));
        sign.activate(true);
        Assert.Equal(BeamLooks.Aiming, sign.line.Look);
    }

    [Fact]
    public void ScorchMarkBeyondTheCapRemovesTheOldest()
    {
        var marks = _Sc_ExplosionImpactsList.instance;
        for (int i = 0; i < marks.maxImpact; i++)
            Aftermath.Scorch(EffectTags.ImpactExplo, new(i, 0));
        var oldest = marks.impactList[0].Entity;
        Assert.True(oldest.Active);
        Aftermath.Scorch(EffectTags.DeathGroundImpact, default);
        Assert.False(oldest.Active);
    }

    [Fact]
    public void WarningLineLooksThroughItsIgnoredTagForASecond()
    {
        var screen = Scene.Add(new Entity { Position = new(20, 0), Tag = Tags.Chest }.AsArea(2));
        screen.Layer = Layers.LdObject;
        var sign = new Entity { Position = new(10, 0) }.AsWarningLine();
        (sign.hasATagToIgnore, sign.tagToIgnore) = (true, Tags.Chest);
        Scene.Add(sign.Entity);
        sign.activate(true);
        Host.Seconds(0.5f);
        Assert.True(sign.endLine.X > 22);

        sign.activate(false);
        Host.Seconds(0.6f);
        Assert.Equal(Layers.LdObject, screen.Layer);
    }

    [Fact]
    public void BlockedHitStopIsDropped()
    {
        var stop = _Sc_hitStop.instance;
        stop.globalWaitTime = 0.1f;
        stop.waitGlobal();
        stop.hitStop(1, "", fromHitPlayer: true);
        Assert.False(stop.waiting);

        Host.Seconds(0.2f);
        stop.hitStop(1, "", fromHitPlayer: true);
        Assert.True(stop.waiting);
    }
}
