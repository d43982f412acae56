namespace Korvan.Tests;

/// <summary>Sequences, waits and delayed calls.</summary>
public sealed class SequenceTests : IDisposable
{
    private readonly Host host = new();
    private readonly List<string> journal = [];
    private readonly Stepper owner;

    public SequenceTests() => owner = host.Spawn(new Stepper());

    public void Dispose() => host.Dispose();

    [Fact]
    public void RunsAtOnceAndResumesAfterTheFrameHooksInStartingOrder()
    {
        var probe = host.Spawn(new HookProbe("p", journal));
        probe.EachFrame = () =>
        {
            probe.EachFrame = null;
            owner.Run(Steps("a", Wait.Seconds(-1)));
            owner.Run(Steps("b", Wait.Frame));
        };
        journal.Clear();

        host.Frames(2);

        Assert.Equal(["p start", "p frame", "a begins", "b begins", "p frame", "a ends", "b ends"], journal);
    }

    [Fact]
    public void DeactivationEndsASequenceForGoodButItsCurrentStepFinishes()
    {
        var sequence = owner.Run(SwitchOff());
        owner.Run(Steps("never", Wait.Frame));
        owner.Entity.Active = true;
        host.Frames(2);

        Assert.Equal(["after switching off"], journal);
        Assert.False(sequence.IsRunning);

        IEnumerator<Wait> SwitchOff()
        {
            owner.Entity.Active = false;
            journal.Add("after switching off");
            yield return Wait.Frame;
            journal.Add("resumed");
        }
    }

    [Fact]
    public void StoppingTouchesOnlyItsTargetAndLeavesDelayedCalls()
    {
        var neighbour = owner.Entity.Add(new Stepper());
        owner.RunAfter(0, () => journal.Add("stopped with all"));
        owner.CallLater(0.1f, () => journal.Add("call"));
        neighbour.RunAfter(0, () => journal.Add("kept"));
        neighbour.RunAfter(0, () => journal.Add("stopped alone")).Stop();
        neighbour.CallLater(0, () => journal.Add("cancelled"));

        owner.StopAll();
        neighbour.CancelCalls();
        host.Frames();
        owner.Entity.Active = false;
        host.Frames(5);

        Assert.Equal(["kept", "call"], journal);
    }

    [Fact]
    public void AtTimeScaleZeroOnlyRealWaitsGoOn()
    {
        owner.RunAfter(Wait.Seconds(0.1f), () => journal.Add("game"));
        owner.RunAfter(Wait.Real(0.5f), () => journal.Add("real"));
        Time.Scale = 0;
        host.Seconds(1);
        Assert.Equal(["real"], journal);
        Assert.Equal(0, owner.Steps);

        Time.Scale = 1;
        host.Seconds(1);
        Assert.Equal(["real", "game"], journal);
        Assert.Equal(50, owner.Steps);
    }

    [Fact]
    public void AStalledFrameIsClamped()
    {
        host.World.Tick(5);
        Assert.InRange(Time.Now, 0.01f, 0.1f);
    }

    private IEnumerator<Wait> Steps(string label, Wait wait)
    {
        journal.Add($"{label} begins");
        yield return wait;
        journal.Add($"{label} ends");
    }

    /// <summary>Counts its fixed steps.</summary>
    private sealed class Stepper : Component
    {
        public int Steps { get; private set; }

        protected override void OnStep() => Steps++;
    }
}
