namespace Korvan.Game;

/// <summary>Starts the timers of a hand's portal.</summary>
public sealed class BDT_ActivatePortalTracking : AiAction
{
    public _Sc_TimeInPortal _timeInPortal = null!;

    protected override void Act() => _timeInPortal.canRun = true;
}
