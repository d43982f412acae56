namespace Korvan.Game;

/// <summary>A hazard that a room's trap group switches.</summary>
public interface ITrap
{
    void ActivateTrap(bool activate);

    /// <summary>From now on the trap ignores every switch.</summary>
    void permanentlyStopTraps();
}
