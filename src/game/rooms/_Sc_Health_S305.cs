namespace Korvan.Game;

/// <summary>The health of the object that the player defends.</summary>
public sealed class _Sc_Health_S305 : Component
{
    [Unbuilt]
    public void activateHealth() { }

    [Unbuilt]
    public void getDamage() { }
}
