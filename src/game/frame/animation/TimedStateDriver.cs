namespace Korvan.Game;

/// <summary>A state driver whose states may move on to another by themselves. A new state cancels the pending move.</summary>
public abstract class TimedStateDriver(params string[] parameters) : StateDriver(parameters)
{
    public override void setState(int state)
    {
        StopAll();
        base.setState(state);
        if (FollowUp(State) is var (next, seconds))
            backToIdle(next, seconds);
    }

    public void backToIdle(int nextState, float time) => RunAfter(time, () => setState(nextState));

    protected virtual (int State, float Seconds)? FollowUp(int state) => null;
}
