namespace Korvan.Game;

/// <summary>Sets the animation state of one of Azimech's drones.</summary>
public sealed class BDT_AzimechDroneSetState : DriverTask<_Sc_AzimechDroneAnimState>;
