namespace Korvan.Game;

/// <summary>The hit box of one beam of a laser orb.</summary>
public sealed class _Sc_DedavuLaserColl : PlayerHazard;
