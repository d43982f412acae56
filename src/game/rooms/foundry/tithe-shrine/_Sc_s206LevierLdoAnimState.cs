namespace Korvan.Game;

/// <summary>Animates the shrine's lever, or the pipe that leads from it.</summary>
public sealed class _Sc_s206LevierLdoAnimState() : MachineDriver("idle", "active", "idleOff")
{
    public void setIdle() => Show("idle");

    public void setActive() => Show("active", 0.75f, then: "idleOff");
}
