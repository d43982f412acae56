namespace Korvan.Game;

/// <summary>Sets a wasp's animation state.</summary>
public sealed class BDT_waspSetState : DriverTask<_Sc_WaspAnimator>;
