namespace Korvan.Game;

/// <summary>One of the rewards that a pedestal may present: a chip or a weapon.</summary>
public sealed class _Sc_spawnRewardSpeedrun : ItemEntry
{
    /// <summary>Makes the reward free to take.</summary>
    public void setSpawnedObj(bool fromShop) => Settle(still: fromShop);
}
