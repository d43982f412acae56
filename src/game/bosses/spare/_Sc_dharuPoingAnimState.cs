namespace Korvan.Game;

/// <summary>The animation states of Vored's fist.</summary>
public sealed class _Sc_dharuPoingAnimState() : BossDriver("startup", "idle", "recover");
