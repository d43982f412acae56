namespace Korvan.Game;

/// <summary>Lights a menu's arrow for a moment.</summary>
public sealed class _Sc_MenuInputArrows() : PassingLookDriver("idle", "select");
