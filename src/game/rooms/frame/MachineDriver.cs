namespace Korvan.Game;

/// <summary>The driver of a machine whose states may give way to others by themselves.</summary>
public abstract class MachineDriver(params string[] parameters) : TimedStateDriver(parameters)
{
    public virtual void setstate(int state) => setState(state);

    public void setAnimatorParameters() => setanimator();

    public void setAllParametersToFalse() => setAllFalse();

    /// <summary>Lowers every bool of the animator.</summary>
    public void resetBooleans()
    {
        setAllFalse();
        setstate(State);
    }

    protected void Show(string state) => setstate(NumberOf(state));

    protected void Show(string state, float seconds, string then)
    {
        Show(state);
        backToIdle(NumberOf(then), seconds);
    }
}
