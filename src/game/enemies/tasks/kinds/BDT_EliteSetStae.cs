namespace Korvan.Game;

/// <summary>Sets an elite soldier's animation state.</summary>
public sealed class BDT_EliteSetStae : DriverTask<_Sc_eliteSoldierAnimState>;
