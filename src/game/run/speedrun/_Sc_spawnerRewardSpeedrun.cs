using System.Diagnostics.CodeAnalysis;

namespace Korvan.Game;

/// <summary>Sets one free reward on a pedestal, from one of the slots that are its children.</summary>
public sealed class _Sc_spawnerRewardSpeedrun : Component
{
    public bool fromShop = true;

    private Entity? weaponRef;
    private Entity? puceRef;

    private Renderer? weaponMeshRef => MeshOf(weaponRef, PickupLayout.Weapon.Mesh);

    private Renderer? puceMeshRef => MeshOf(puceRef, PickupLayout.Chip.Mesh);

    public void ManualStart()
    {
        ResetSpawn();
        var slots = Entity.GetAllInChildren<_Sc_spawnRewardSpeedrun>(includeInactive: true);
        slots.ForEach(slot => slot.objectWeight = 1);
        if (ItemEntry.Draw(slots) is not { } drawn || drawn.Present(Position, getRarity(), fromShop) is not { } reward)
            return;

        drawn.setSpawnedObj(fromShop);
        drawn._pickUpMovement?.spawnMovement();
        weaponRef = reward is _Sc_weaponObject ? reward.myParent : null;
        puceRef = reward is _Sc_puceObject ? reward.myParent : null;
        onDongeonEnable();
    }

    public void ResetSpawn()
    {
        foreach (var reward in (ReadOnlySpan<Entity?>)[weaponRef, puceRef])
        {
            if (!StillHolds(reward))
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
        weaponMeshRef?.SortingOrder = 1;
        puceMeshRef?.SortingOrder = 1;
    }

    public int getRarity() => _Sc_lootTables.instance.speedrunLootTable[_Sc_roundManager.currentBiome].RollRarity();

    /// <summary>A reward that was taken may be serving elsewhere by now.</summary>
    private bool StillHolds([NotNullWhen(true)] Entity? reward) => reward != null && reward.IsWithin(Entity);

    private Renderer? MeshOf(Entity? reward, ChildPath mesh) =>
        StillHolds(reward) ? reward.Find(mesh)?.Get<Renderer>() : null;
}
