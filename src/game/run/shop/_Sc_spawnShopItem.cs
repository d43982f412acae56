/*
 * Fills one shop slot with a priced pickup. launchSpawn draws an entry at once, or runs Restock,
 * which plays its effects and then calls launchSpawn again without the delay. Present lays the
 * pickup under the drawn entry and, unless it is a weapon, gives it this slot through setSawnShop.
 */
namespace Korvan.Game;

/// <summary>A shop slot: it draws one of its entries by weight and puts that pickup on sale.</summary>
public sealed class _Sc_spawnShopItem : Component
{
    private static readonly Vector2 RestockEffectOffset = new(0, 3);

    public _Sc_simpleAudioEvent? passiveSpawnSoundStart;
    public _Sc_simpleAudioEvent? passiveSpawnSound;

    private List<_Sc_shopItemObject> shopItems => Entity.GetAllInChildren<_Sc_shopItemObject>();

    public void launchSpawn(bool hasDelay, bool fromPassiveReceived, bool immediate = false)
    {
        if (hasDelay)
            Run(Restock(fromPassiveReceived));
        else if (ItemEntry.Draw(shopItems) is { } entry)
            Present(entry);
    }

    /// <summary>Shops sell from the next biome's row.</summary>
    public int getRarity() => _Sc_lootTables.instance.biomeLootTable[_Sc_roundManager.currentBiome + 1].RollRarity();

    protected override void OnStart() => launchSpawn(hasDelay: false, fromPassiveReceived: false);

    /// <summary>
    /// The new item comes after 0.6 s, or after 1.35 s when fromPassive adds its 0.75 s.
    /// </summary>
    private IEnumerator<Wait> Restock(bool fromPassive)
    {
        if (fromPassive)
        {
            passiveSpawnSoundStart.PlayFlat();
            yield return Wait.Seconds(0.75f);
            passiveSpawnSound.PlayFlat();
        }
        yield return Wait.Seconds(0.3f);
        Effects.Play(EffectTags.SpawnShopFx, Position + RestockEffectOffset);
        yield return Wait.Seconds(0.3f);
        launchSpawn(hasDelay: false, fromPassiveReceived: false);
    }

    private void Present(_Sc_shopItemObject entry)
    {
        if (entry.Present(Position, getRarity(), fromShop: true) is not { } item)
            return;

        // Must follow entry.Present: the price goes to the pickup in the entry's last child, which
        // is the new one only once it has been laid there.
        entry.setObjHasPrice();

        // A weapon never restocks its slot.
        if (item is not _Sc_weaponObject)
            item.setSawnShop(this);
    }
}
