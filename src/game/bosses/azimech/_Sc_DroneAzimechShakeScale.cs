namespace Korvan.Game;

/// <summary>Makes one of Azimech's drones tremble.</summary>
public sealed class _Sc_DroneAzimechShakeScale : Component
{
    [Unbuilt]
    public void manualStart() { }
}
