namespace Korvan.Game;

/// <summary>Drives the bomb's animator: 0 as it drops, 1 as it lies.</summary>
public sealed class _Sc_BombAnimState() : StateDriver("start", "idle");
