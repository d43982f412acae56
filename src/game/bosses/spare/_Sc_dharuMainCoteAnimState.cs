namespace Korvan.Game;

/// <summary>The animation states of Vored's side hand.</summary>
public sealed class _Sc_dharuMainCoteAnimState() : BossDriver("startup", "idle", "recover");
