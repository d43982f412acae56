namespace Korvan.Game;

/// <summary>The animation states of one of the hands in Vizav's trail.</summary>
public sealed class _Sc_zavuvizHandAnimState() : BossDriver("spawn", "idle", "death", "idlePortal");
