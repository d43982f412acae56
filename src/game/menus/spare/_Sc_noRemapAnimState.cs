namespace Korvan.Game;

/// <summary>Shows for a moment the notice that a control cannot be rebound.</summary>
public sealed class _Sc_noRemapAnimState() : PassingLookDriver("close", "open");
