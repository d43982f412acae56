namespace Korvan.Game;

/// <summary>Sets a drone's animation state.</summary>
public sealed class BDT_DronSetState : DriverTask<_Sc_DroneAnimator>;
