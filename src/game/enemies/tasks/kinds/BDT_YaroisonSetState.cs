namespace Korvan.Game;

/// <summary>Sets a Yaroison's animation state.</summary>
public sealed class BDT_YaroisonSetState : DriverTask<_Sc_YaroisonBiome3AnimState>;
