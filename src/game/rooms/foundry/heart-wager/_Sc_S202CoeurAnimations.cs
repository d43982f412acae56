namespace Korvan.Game;

/// <summary>Animates the heart that is held in pawn.</summary>
public sealed class _Sc_S202CoeurAnimations()
    : MachineDriver("active", "idleOn", "EndWin", "EndLose", "idleWin", "idleLose")
{
    public void setIdle() => resetBooleans();

    public void setIdleOn() => Show("active", 0.35f, then: "idleOn");

    public void setEndWin() => Show("EndWin", 1.5f, then: "idleWin");

    public void setEndLose() => Show("EndLose", 0.75f, then: "idleLose");
}
