namespace Korvan.Game;

/// <summary>Sets a sniper's animation state.</summary>
public sealed class BDT_SniperSetState : DriverTask<_Sc_SniperAnimator>;
