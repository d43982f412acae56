namespace Korvan.Game;

/// <summary>One of the rewards that a pedestal may present: a chip or a weapon.</summary>
public sealed class _Sc_spawnRewardSpeedrun : ItemSlot;
