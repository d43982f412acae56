/*
 * Runs emitters on a Host for measured stretches of time and checks counts, places and
 * allocations. The expected counts follow from the seconds run so far, so changing one wait shifts
 * the sums behind the later asserts of that test.
 */
namespace Korvan.Tests;

/// <summary>The life of particle effects.</summary>
public sealed class EmitterTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void APooledBurstPlaysOnceWhereItWasPlacedAndEndsWithinItsLifetime()
    {
        var emitter = host.Spawn(
            new Emitter
            {
                Sprite = Art.White,
                Burst = 5,
                Delay = 0.1f,
                Lifetime = (0.3f, 0.4f),
                WorldSpace = true,
                SimulationSpeed = 0.5f,
            }
        );
        emitter.Position = new(50, 0);
        emitter.Play();
        host.Seconds(0.7f);
        // 0.7 seconds at half speed are 0.35 simulated; less the delay of 0.1, the particles are
        // 0.25 old, under the shortest lifetime of 0.3.
        Assert.Equal(5, emitter.Count);

        emitter.Position = default;
        var list = new DrawList();
        emitter.Draw(list);
        // The emitter is back at the origin, but world-space particles stay near x = 50, where
        // they were born.
        Assert.Equal(50, list.Quads[0].Points.TopLeft.X, 1f);
        // With the 0.7 above, the waits add up to MaxLifetime * 2 + 0.05 seconds, just past
        // MaxLifetime at half speed.
        host.Seconds(emitter.MaxLifetime * 2 - 0.65f);
        Assert.False(emitter.IsPlaying);
    }

    [Fact]
    public void PauseAndStopReachTheChildren()
    {
        var parent = host.Spawn(new Emitter());
        // The entity between the two has no emitter, so the parent's calls must reach past it.
        var child = parent.Entity.AddChild().AddChild().Add(new Emitter { Rate = 20, Lifetime = 1 });
        host.Seconds(0.52f);
        parent.Pause();
        host.Seconds(2);
        Assert.Equal(10, child.Count);

        parent.Stop();
        host.Seconds(0.3f);
        // Stop ends both the pause and the births. The oldest particle is about 0.8 old here and
        // still alive; 0.8 seconds later even the youngest is past its lifetime of 1.
        Assert.Equal(10, child.Count);
        host.Seconds(0.8f);
        Assert.Equal(0, child.Count);
    }

    [Fact]
    public void RunningEffectsAllocateNothing()
    {
        var effect = Scene.Add(new Entity("effect")).Portal(FxColor.Arcane).Flame(FxColor.Fire).Trail(FxColor.Fire);
        effect.AddRig("creatures/korvan");
        effect.Add(new Animator { Controller = Controllers.FollowBools("walk", "idle") });
        var renderers = effect.GetAllInChildren<Renderer>();
        var list = new DrawList();
        // This first run is not measured, so one-off growth of buffers does not count; 4000 over
        // 600 frames then leaves less than 7 a frame.
        Play();
        Assert.InRange(Allocation.Of(Play), 0, 4000);

        void Play()
        {
            for (var i = 0; i < 600; i++)
            {
                effect.Position += Vector2.UnitX;
                host.Frames();
                list.Reset(default);
                foreach (var renderer in renderers)
                    renderer.Draw(list);
            }
        }
    }
}
