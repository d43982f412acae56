namespace Korvan.Game;

/// <summary>A reward room's two gates, and the spawners of the rewards behind them.</summary>
public sealed class _Sc_RewardRoomRefs : Component
{
    public _Sc_OpenSpeedRunDoor bossDoor = null!;
    public _Sc_OpenSpeedRunDoor biomeDoor = null!;
    public _Sc_spawnerRewardSpeedrun _spawnRewardBoss = null!;
    public _Sc_spawnerRewardSpeedrun _spawnRewardBiome = null!;
    public Entity chestSpot = null!;
    public Template chestsPref = null!;

    private Entity? chests;

    /// <summary>Timed chests judge the clock as they appear, so they must wait for the player.</summary>
    public void PlaceChests() => chests ??= chestsPref.Spawn(chestSpot.Position, 0, chestSpot);

    public void RemoveChests()
    {
        chests?.Destroy();
        chests = null;
    }
}
