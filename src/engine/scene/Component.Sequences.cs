namespace Korvan.Engine;

public abstract partial class Component
{
    // Scheduled work remembers the epoch in which it began and is dropped once that has passed,
    // so that stopping everything costs one increment.
    internal int SequenceEpoch { get; private set; }

    internal int CallEpoch { get; private set; }

    /// <summary>
    /// Runs a sequence up to its first wait, and resumes it until it ends, is stopped or the entity is deactivated.
    /// On an inactive entity nothing happens.
    /// </summary>
    public Sequence Run(IEnumerator<Wait> steps) =>
        CanRunSequences ? World.Current.Sequences.Run(this, steps) : default;

    /// <summary>The sequence that waits once and then does one thing.</summary>
    public Sequence RunAfter(Wait wait, Action action) =>
        CanRunSequences ? World.Current.Sequences.Schedule(this, wait, action) : default;

    /// <summary>The sequence that waits some game time and then does one thing.</summary>
    public Sequence RunAfter(float seconds, Action action) => RunAfter(Wait.Seconds(seconds), action);

    /// <summary>Stops one sequence. One that has ended, or was never started, is ignored.</summary>
    public void Stop(Sequence sequence) => sequence.Stop();

    /// <summary>Stops this component's sequences. The step under way, if any, runs on to its next wait.</summary>
    public void StopAll() => SequenceEpoch++;

    /// <summary>A delayed call in game time. Unlike a sequence, it outlives deactivation and <see cref="StopAll"/>.</summary>
    public void CallLater(float seconds, Action action) =>
        World.Current.Calls.Schedule(this, Wait.Seconds(seconds), action);

    /// <summary>Cancels this component's delayed calls.</summary>
    public void CancelCalls() => CallEpoch++;

    private bool CanRunSequences => Entity.ActiveInScene && !IsDestroyed;
}
