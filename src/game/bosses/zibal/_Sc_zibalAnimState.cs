namespace Korvan.Game;

/// <summary>Zibal's animation states.</summary>
[Unbuilt]
public sealed class _Sc_zibalAnimState : StateDriver;
