namespace Korvan.Game;

/// <summary>An entry of the shared item spawner.</summary>
public sealed class _Sc_objectSpawned_S103 : ItemEntry
{
    private const float WeaponCheckDelay = 3;

    /// <summary>Makes the item under the entry free to take.</summary>
    public void setSpawnedObj(bool fromShop)
    {
        Settle(still: fromShop);
        if (Item is _Sc_weaponObject && _Sc_roundManager.currentBiome == _Sc_roundManager.LastBiome)
            RunAfter(WeaponCheckDelay, RedrawUnseenWeapon);
    }

    private void RedrawUnseenWeapon()
    {
        if (Item is _Sc_weaponObject weapon && weapon.Entity.GetInChildren<_Sc_weaponVisualManager>() == null)
            weapon.checkActif();
    }
}
