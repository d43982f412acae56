namespace Korvan.Tests;

/// <summary>Parameters, transitions, clips and their events.</summary>
public sealed class AnimatorTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void KeepsParametersWhileDisabledAndResetsOnDeactivation()
    {
        var animator = host.Spawn(new Animator { Controller = Controllers.FollowBools("idle", "open", "Death") });
        animator.Enabled = false;
        animator.SetBool("unknown", true);
        animator.SetBool("idle", true);
        animator.SetBool("Death", true);
        host.Frames(2);
        Assert.False(animator.GetBool("unknown"));
        Assert.Equal("idle", animator.StateName());

        animator.Enabled = true;
        host.Frames(2);
        Assert.Equal("Death", animator.StateName());

        animator.Enabled = false;
        animator.Entity.Active = false;
        animator.Entity.Active = true;
        animator.Enabled = true;
        host.Frames(2);
        Assert.Equal("idle", animator.StateName());
        Assert.False(animator.GetBool("Death"));
    }

    [Fact]
    public void APulsedClipFinishesWritesOnlyItsKeysAndRaisesEachEventOnce()
    {
        var animator = host.Spawn(new Animator(), new Vector2(3, 4));
        var events = new List<string>();
        var clip = new Clip()
            .Scale(animator.Entity, (0, 1), (0.5f, 2))
            .Event(0.5f, () => events.Add("end"))
            .Event(0, () => events.Add("start"));
        animator.Controller = Controllers.Pulses("idle", "gain").With("gain", clip);
        animator.SetBool("gain", true);
        host.Seconds(0.1f);
        animator.SetBool("gain", false);
        host.Seconds(0.2f);
        Assert.True(animator.IsIn("gain"));

        host.Seconds(0.5f);
        Assert.True(animator.IsIn("idle"));
        Assert.Equal(["start", "end"], events);
        Assert.Equal((new Vector2(2), new Vector2(3, 4)), (animator.Entity.LocalScale, animator.Position));
    }

    [Fact]
    public void TwoTriggersOfOneFrameAreBothTakenAndBehavioursHearEachState()
    {
        var heard = new List<string>();
        var controller = Controllers.FollowTriggers("rest", "a", "b");
        controller.State("a").With(() => new Listener(heard));
        var animator = host.Spawn(new Animator { Controller = controller });
        animator.SetTrigger("a");
        animator.SetTrigger("b");
        host.Frames(5);
        Assert.Equal("b", animator.StateName());
        Assert.Equal(["enter", "exit"], heard);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void APanelOpensInAFrozenGameOnlyOnRealTime(bool realTime, float opened)
    {
        var alpha = -1f;
        var animator = host.Spawn(new Animator { RealTime = realTime });
        animator.Controller = Controllers.Panel(animator.Entity, value => alpha = value, close: null);
        Time.Scale = 0;
        animator.SetBool("open", true);
        host.Seconds(0.3f);
        Assert.Equal(opened, alpha);

        animator.SetBool("open", false);
        host.Seconds(0.3f);
        Assert.Equal(realTime, animator.IsIn("hidden"));
    }

    /// <summary>Writes down what a state's behaviour is told.</summary>
    private sealed class Listener(List<string> heard) : StateBehaviour
    {
        public override void OnEnter(Animator animator) => heard.Add("enter");

        public override void OnExit(Animator animator) => heard.Add("exit");
    }
}
