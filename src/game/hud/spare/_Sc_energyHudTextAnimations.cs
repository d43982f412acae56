namespace Korvan.Game;

/// <summary>An earlier driver of the energy text, which only remembers its state.</summary>
public sealed class _Sc_energyHudTextAnimations : WidgetDriver
{
    public int lastStateReceived;

    public void changeAnim(int state) => lastStateReceived = state;
}
