namespace Korvan.Game;

/// <summary>The animation states of one of Intios's pillars.</summary>
public sealed class _Sc_intiosPillierAnimState() : BossDriver("spawn", "idle", "death");
