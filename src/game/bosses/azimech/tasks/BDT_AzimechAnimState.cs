namespace Korvan.Game;

/// <summary>Sets Azimech's animation state.</summary>
public sealed class BDT_AzimechAnimState : DriverTask<_Sc_azimechAnimstate>;
