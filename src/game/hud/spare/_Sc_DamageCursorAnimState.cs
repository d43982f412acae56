namespace Korvan.Game;

/// <summary>Animates a damage cursor, for clips that ask for it.</summary>
public sealed class _Sc_DamageCursorAnimState() : TimedStateDriver("idle", "hit");
