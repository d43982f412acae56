namespace Korvan.Game;

/// <summary>Sets Dedavu's animation state.</summary>
public sealed class BDT_SetDedavuState : DriverTask<_Sc_DedavuAnimState>;
