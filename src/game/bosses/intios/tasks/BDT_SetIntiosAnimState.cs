namespace Korvan.Game;

/// <summary>Sets Intios's animation state.</summary>
public sealed class BDT_SetIntiosAnimState : DriverTask<_Sc_intiosAnimState>;
