namespace Korvan.Game;

/// <summary>Lights the shrine's trays. Steps count from 1.</summary>
public sealed class _Sc_s206SocleLdoAnimState()
    : MachineDriver("active1", "idle1", "active2", "idle2", "active3", "idle3")
{
    public void setActive(int step) => Show($"active{step}", 1.35f, then: $"idle{step}");
}
