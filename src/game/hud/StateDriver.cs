namespace Korvan.Game;

/// <summary>Drives an animator that has one bool for each state; a state may move on to another by itself.</summary>
/// <param name="flags">The bools, by state number.</param>
public abstract class StateDriver(params string[] flags) : WidgetDriver
{
    /// <summary>The state last set, or -1.</summary>
    public int State { get; private set; } = -1;

    /// <summary>Cancels any pending move. A number without a state sends the present one again.</summary>
    public virtual void setState(int state)
    {
        if (state >= 0 && state < flags.Length)
            State = state;
        StopAll();
        myAnimator.SetOnly(flags.ElementAtOrDefault(State), flags);
        if (FollowUp(State) is var (next, seconds))
            backToIdle(next, seconds);
    }

    public void backToIdle(int nextState, float time) => RunAfter(time, () => setState(nextState));

    protected virtual (int State, float Seconds)? FollowUp(int state) => null;
}
