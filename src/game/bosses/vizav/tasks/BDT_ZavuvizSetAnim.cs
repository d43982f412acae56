namespace Korvan.Game;

/// <summary>Sets the animation state of Vizav's simpler figure.</summary>
public sealed class BDT_ZavuvizSetAnim : DriverTask<_Sc_zavuvizAnimState>;
