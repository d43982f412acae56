namespace Korvan.Game;

/// <summary>Sets a loot goblin's animation state.</summary>
public sealed class BDT_LutinAnimState : DriverTask<_Sc_S207LutinAnimState>;
