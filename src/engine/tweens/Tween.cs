namespace Korvan.Engine;

/// <summary>A change over time, started through <see cref="Tweens"/>.</summary>
public abstract class Tween
{
    private readonly float duration;
    private Action? completed;
    private bool realTime;
    private float elapsed;

    private protected Tween(object target, float duration) => (Target, this.duration) = (target, duration);

    public bool IsRunning { get; private set; } = true;

    internal object Target { get; }

    /// <summary>Runs on while the game is frozen.</summary>
    public Tween InRealTime()
    {
        realTime = true;
        return this;
    }

    /// <summary>Calls back when the tween reaches its end, but not when it is killed or rewound.</summary>
    public Tween Then(Action call)
    {
        completed += call;
        return this;
    }

    /// <summary>Stops where it is. A punch or shake still gives its target's value back.</summary>
    public void Kill()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        Release();
    }

    /// <summary>Plays from the start again, if it is still running.</summary>
    public void Restart() => elapsed = 0;

    /// <summary>Jumps to the end and calls back.</summary>
    public void Complete()
    {
        if (StopAt(1))
            completed?.Invoke();
    }

    /// <summary>Stops and restores the starting value.</summary>
    public void Rewind() => StopAt(0);

    internal void Advance()
    {
        if (!IsRunning)
            return;
        elapsed += realTime ? Time.RealDelta : Time.Delta;
        if (TargetIsGone)
            Kill();
        else if (elapsed >= duration)
            Complete();
        else
            Show(elapsed / duration);
    }

    private protected abstract void Show(float progress);

    private protected virtual void Release() { }

    private bool TargetIsGone => Target is null or SceneObject { IsDestroyed: true };

    private bool StopAt(float progress)
    {
        var shown = IsRunning && !TargetIsGone;
        if (shown)
            Show(progress);
        Kill();
        return shown;
    }
}
