namespace Korvan.Game;

/// <summary>The loot goblin's animation states.</summary>
public sealed class _Sc_S207LutinAnimState() : StateDriver("idle", "marche");
