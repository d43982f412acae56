namespace Korvan.Game;

public sealed partial class _Sc_Chest
{
    private const float LootLead = 0.3f;

    public int lootNumber;

    // Thresholds on one roll of 0 to 100, tested in this order.
    public float healthPackChance;
    public float weaponChance;
    public float keyChance;
    public float tacticalAbilityChance;
    public float composUpChance;

    // The pools that the loot comes from.
    public string healthPackName = EffectTags.HealthPickUp;
    public string energyPackName = EffectTags.EnergyPickUp;
    public string pucePackName = EffectTags.PucePickUp;
    public string ctPackName = EffectTags.CTPickUp;
    public string keyName = EffectTags.KeyPickUp;
    public string weaponName = EffectTags.WeaponPickUpObject;

    /// <summary>Gives epic or legendary loot at even odds, whatever the loot table says.</summary>
    public bool forcedRarity;
    public List<Vector2> spawnDirections = [];
    public Template? spawnFxVisual;
    public float fxTime;
    public float openTime;
    public float lootIntervalTime;
    public float spawnOpenFxDelay = 1;

    private int rarityTypeToSend;

    private Vector2 SpawnPoint => Root[ChestLayout.SpawnPoint].Position;

    public void setRarity()
    {
        int row = _Sc_roundManager.currentBiome + (isRare || timerChest ? 1 : 0);
        rarityTypeToSend = forcedRarity
            ? Rng.Rules.Range(Rarity.Epic, Rarity.Legendary + 1)
            : _Sc_lootTables.instance.biomeLootTable[row].RollRarity();
    }

    private IEnumerator<Wait> ThrowLoot()
    {
        RunAfter(spawnOpenFxDelay, () => Effects.PlayAt(EffectTags.ChestOpenFx, Entity));
        yield return Wait.Seconds(openTime - (lootIntervalTime + LootLead));
        for (int slot = 0; slot < Math.Min(lootNumber, spawnDirections.Count); slot++)
        {
            yield return Wait.Seconds(lootIntervalTime);
            if (RollItem() is { } pool)
                Run(ThrowItem(pool, spawnDirections[slot]));
        }
    }

    private string? RollItem()
    {
        var pilot = Sc_Cerveau.instance._sc_piloteHealth;
        return Roll.From0To100.Draw() switch
        {
            var roll when roll <= healthPackChance && pilot.CurrentHealth < pilot.maxhealth => healthPackName,
            var roll when roll <= weaponChance => weaponName,
            var roll when roll <= keyChance => keyName,
            var roll when roll <= tacticalAbilityChance => ctPackName,
            var roll when roll <= composUpChance => pucePackName,
            _ => null,
        };
    }

    private IEnumerator<Wait> ThrowItem(string pool, Vector2 direction)
    {
        spawnFxVisual?.Spawn(SpawnPoint);
        yield return Wait.Seconds(fxTime);
        setRarity();
        Loot.Place(pool, SpawnPoint, rarityTypeToSend, fromChest: true)
            ?.Get<_Sc_pickUpMovement>()
            ?.chestMovement(direction);
    }
}
