namespace Korvan.Game;

/// <summary>Lights the shrine's lamps. Steps count from 1.</summary>
public sealed class _Sc_s206LdoAnimState()
    : MachineDriver("active1", "idle1", "active2", "idle2", "active3", "idle3", "valide1", "valide2", "valide3")
{
    public void setActive(int step) => Show($"active{step}", 0.25f, then: $"idle{step}");

    public void setValide(int step) => Show($"valide{step}");
}
