namespace Korvan.Game;

/// <summary>Akrux's animation states.</summary>
[Unbuilt]
public sealed class _Sc_AkruxAnimState : StateDriver;
