namespace Korvan.Game;

/// <summary>Sets a golem's animation state.</summary>
public sealed class BDT_setGolemState : DriverTask<_Sc_GolemAnimState>;
