namespace Korvan.Tests;

/// <summary>The life of a pooled effect.</summary>
public sealed class EffectGroupTests
{
    private const string Tag = "testEffect";

    [Fact]
    public void GroupLivesAsLongAsItsLongestEmitterAndComesBackAsItWas()
    {
        using var host = new Host();
        new PoolCatalog().Effect(
            Tag,
            new Template(
                Tag,
                root =>
                {
                    root.Add(new _Sc_ParticleManager { sizeMultiplier = 3 });
                    root.AddChild().Add(new Emitter { Burst = 4, Lifetime = 0.5f });
                    root.AddChild().Add(new Emitter { Burst = 4, Lifetime = (0.2f, 1.2f) });
                    root.AddChild()
                        .Add<Light>()
                        .Entity.Add(new _Sc_LightIntensityCurve { totalTime = 1, intensityCurve = Curve.Constant(7) });
                }
            )
        );

        var effect = Effects.Play(Tag, default, isSlow: true)!;
        var emitter = effect[0].Require<Emitter>();
        effect.LocalScale = new(5);
        host.Frames(2);
        Assert.Equal((4, 0.7f, new Vector2(3)), (emitter.Count, emitter.SimulationSpeed, effect[0].LocalScale));

        Assert.Equal(7, effect[2].Require<Light>().Intensity);

        host.Seconds(1.1f);
        Assert.True(effect.Active);
        host.Seconds(0.15f);
        Assert.Equal((false, 1f, Vector2.One), (effect.Active, emitter.SimulationSpeed, effect.LocalScale));

        Assert.False(effect[2].Active);

        Assert.Same(effect, Effects.Play(Tag, default));
        host.Frames(2);
        Assert.Equal((4, new Vector2(3)), (emitter.Count, effect[0].LocalScale));
    }
}
