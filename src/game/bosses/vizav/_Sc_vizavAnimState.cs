namespace Korvan.Game;

/// <summary>Vizav's animation states.</summary>
[Unbuilt]
public sealed class _Sc_vizavAnimState : StateDriver;
