namespace Korvan.Game;

/// <summary>Sets one free reward on a pedestal, from one of the slots that are its children.</summary>
public sealed class _Sc_spawnerRewardSpeedrun : Component
{
    public bool fromShop = true;
    public Entity? weaponRef;
    public Entity? puceRef;

    public void ManualStart()
    {
        ResetSpawn();
        var slots = Entity.GetAllInChildren<_Sc_spawnRewardSpeedrun>(includeInactive: true);
        slots.ForEach(slot => slot.objectWeight = 1);
        var reward = ItemSlot.Draw(slots)?.Present(Position, getRarity(), fromShop, priced: false);
        weaponRef = reward is _Sc_weaponObject ? reward.myParent : null;
        puceRef = reward is _Sc_puceObject ? reward.myParent : null;
        onDongeonEnable();
    }

    public void ResetSpawn()
    {
        foreach (var reward in (ReadOnlySpan<Entity?>)[weaponRef, puceRef])
        {
            // A reward that was taken may be serving elsewhere by now.
            if (reward == null || !reward.IsWithin(Entity))
                continue;
            reward.SetParent(null);
            reward.Active = false;
        }
        weaponRef = puceRef = null;
    }

    public void onDongeonEnable() => RunAfter(Wait.Real(0.5f), RaiseReward);

    /// <summary>Draws the reward over its pedestal.</summary>
    public void RaiseReward()
    {
        if (weaponRef != null && weaponRef.IsWithin(Entity))
            weaponRef.Find(PickupLayout.Weapon.Mesh)?.Get<Renderer>()?.SortingOrder = 1;
        if (puceRef != null && puceRef.IsWithin(Entity))
            puceRef.Find(PickupLayout.Chip.Mesh)?.Get<Renderer>()?.SortingOrder = 1;
    }

    public int getRarity() => _Sc_lootTables.instance.speedrunLootTable[_Sc_roundManager.currentBiome].RollRarity();
}
