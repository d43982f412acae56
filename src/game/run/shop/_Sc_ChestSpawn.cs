namespace Korvan.Game;

/// <summary>Decides whether a room's chest is rare and locked, and makes it.</summary>
public sealed class _Sc_ChestSpawn : Component
{
    private const int ChestChild = 1;

    public Template chestPref = null!;
    public Template rareChestPref = null!;

    /// <summary>In percent, for each biome.</summary>
    public List<float> newRareChestChances = [];

    /// <summary>Keep <see cref="isRare"/> and <see cref="isLocked"/> as they are set.</summary>
    public bool forcedParameters;

    /// <summary>A rare chest is locked.</summary>
    public bool canBelocked;

    private bool isRare;
    private bool isLocked;
    private Entity? newChest;

    protected override void OnStart()
    {
        if (!forcedParameters && (Roll.From0To100.AtMost(newRareChestChances[_Sc_roundManager.currentBiome]) || isRare))
            (isRare, isLocked) = (true, canBelocked);
        newChest = (isRare ? rareChestPref : chestPref).Spawn(Position, Entity.Angle, Entity);
        newChest[ChestChild].Require<_Sc_Chest>().setproperties(isRare, isLocked);
    }
}
