namespace Korvan.Game;

/// <summary>The driver of a machine whose states may give way to others by themselves.</summary>
public abstract class MachineDriver(params string[] parameters) : StateDriver(parameters)
{
    private Sequence followUp;

    /// <summary>Also calls off whatever was to follow the state before.</summary>
    public virtual void setstate(int state)
    {
        Stop(followUp);
        setState(state);
    }

    public void setAnimatorParameters() => setanimator();

    public void setAllParametersToFalse() => setAllFalse();

    /// <summary>Lowers every bool of the animator.</summary>
    public void resetBooleans()
    {
        setAllFalse();
        setstate(State);
    }

    protected void Show(string state) => setstate(Array.IndexOf([.. Parameters], state));

    protected void Show(string state, float seconds, string then)
    {
        Show(state);
        FollowWith(then, seconds);
    }

    protected void FollowWith(string state, float seconds) => followUp = RunAfter(seconds, () => setState(state));
}
