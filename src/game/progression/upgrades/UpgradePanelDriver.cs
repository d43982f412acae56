namespace Korvan.Game;

/// <summary>Opens a panel of the upgrade menu; opening it again replays the opening.</summary>
public abstract class UpgradePanelDriver(string openingState, float openSeconds)
    : TimedStateDriver("hide", "open", "idle")
{
    public const int Hide = 0;
    public const int Open = 1;
    public const int Idle = 2;

    public override void setState(int state)
    {
        if (state == Open && State == Open)
            _animator?.Play(openingState);
        base.setState(state);
    }

    protected override (int, float)? FollowUp(int state) => state == Open ? (Idle, openSeconds) : null;
}
