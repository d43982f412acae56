namespace Korvan.Game;

/// <summary>Sinks a row of the spikes that guard the prize.</summary>
public sealed class _Sc_S202PiquesAnimations() : MachineDriver("active", "idleOff")
{
    public void setIdle() => resetBooleans();

    public void setActive() => Show("active", 2.5f, then: "idleOff");
}
