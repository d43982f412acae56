namespace Korvan.Game;

/// <summary>The animation states of one of Virivavo's minions.</summary>
[Unbuilt]
public sealed class _Sc_VirivavoMinionAnimState : StateDriver;
