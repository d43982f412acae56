namespace Korvan.Game;

/// <summary>A prototype foe's slow, stun and push. Whichever ends first sets the status back.</summary>
public sealed class FoeStatus : Component
{
    private readonly HashSet<Status> running = [];

    /// <summary>What was done to the foe last.</summary>
    public enum Status
    {
        Neutral,
        Slowed,
        Stunned,
        Pushed,
    }

    public Status currentStatus { get; private set; }

    public bool IsSlowed => running.Contains(Status.Slowed);

    public bool IsStunned => running.Contains(Status.Stunned);

    public bool IsPushed => running.Contains(Status.Pushed);

    public void Slow(float time) => Begin(Status.Slowed, time);

    public void Stun(float time) => Begin(Status.Stunned, time);

    public void Push(float time) => Begin(Status.Pushed, time);

    private void Begin(Status status, float time)
    {
        if (!running.Add(status))
            return;
        currentStatus = status;
        RunAfter(
            time,
            () =>
            {
                running.Remove(status);
                currentStatus = Status.Neutral;
            }
        );
    }
}
