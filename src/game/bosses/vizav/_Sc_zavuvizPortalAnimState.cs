namespace Korvan.Game;

/// <summary>The animation states of a hand's portal.</summary>
[Unbuilt]
public sealed class _Sc_zavuvizPortalAnimState : StateDriver;
