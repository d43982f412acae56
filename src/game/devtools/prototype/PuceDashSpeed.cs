namespace Korvan.Game;

/// <summary>The prototype chip that speeds the dash up.</summary>
public sealed class PuceDashSpeed : Component, PuceInterface
{
    public float DashSpeedRatio = 1.2f;
    public Sc_MovementValues sc_MovementValues = null!;

    public void UpdateStats() => sc_MovementValues.actualDashSpeed *= DashSpeedRatio;

    public void DownGradeStats() => sc_MovementValues.actualDashSpeed /= DashSpeedRatio;
}
