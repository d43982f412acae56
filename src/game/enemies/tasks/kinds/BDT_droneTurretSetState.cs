namespace Korvan.Game;

/// <summary>Sets the animation state of a drone's turret.</summary>
public sealed class BDT_droneTurretSetState : DriverTask<_Sc_DroneTourelleAnimState>;
