namespace Korvan.Game;

/// <summary>Sets Vizav's animation state.</summary>
public sealed class BDT_SetVizavAnimState : DriverTask<_Sc_vizavAnimState>;
