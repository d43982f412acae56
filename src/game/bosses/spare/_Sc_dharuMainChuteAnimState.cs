namespace Korvan.Game;

/// <summary>The animation states of Vored's falling hand.</summary>
public sealed class _Sc_dharuMainChuteAnimState() : BossDriver("ATK02P2 active", "ATK02P2 recover");
