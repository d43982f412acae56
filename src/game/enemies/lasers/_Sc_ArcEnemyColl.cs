namespace Korvan.Game;

/// <summary>The hit box of an arc of lightning.</summary>
public sealed class _Sc_ArcEnemyColl : PlayerHazard;
