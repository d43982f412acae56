namespace Korvan.Game;

/// <summary>Sets Akrux's animation state.</summary>
public sealed class BDT_AkruxSetState : DriverTask<_Sc_AkruxAnimState>;
