namespace Korvan.Game;

/// <summary>The animation states of the hand that swings Vored's greatsword.</summary>
public sealed class _Sc_dharuMainRotation() : BossDriver("ATK01P2 startup", "ATK01P2 active", "ATK01P2 recover");
