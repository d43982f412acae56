namespace Korvan.Game;

/// <summary>Sets the state of the enemy's animation driver.</summary>
public abstract class DriverTask<TDriver> : AiAction
    where TDriver : StateDriver
{
    public int state;

    protected override void Act() => Owner.GetInChildren<TDriver>(includeInactive: true)!.setState(state);
}
