namespace Korvan.Game;

/// <summary>The animation states of one of Vizav's hands.</summary>
public sealed class _Sc_vizavHandAnimState : Component { }
