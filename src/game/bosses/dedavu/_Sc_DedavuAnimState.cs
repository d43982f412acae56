namespace Korvan.Game;

/// <summary>Dedavu's animation states.</summary>
[Unbuilt]
public sealed class _Sc_DedavuAnimState : StateDriver;
