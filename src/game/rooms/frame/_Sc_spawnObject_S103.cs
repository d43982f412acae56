namespace Korvan.Game;

/// <summary>The item spawner that the special rooms share.</summary>
public sealed class _Sc_spawnObject_S103 : ItemSpawner<_Sc_objectSpawned_S103>
{
    public bool hasMovement = true;

    /// <summary>Always drops a weapon, of <see cref="setRarity"/>. Any other weapon is epic.</summary>
    public bool forceObject;
    public int setRarity = Rarity.Epic;
    public bool spawnFromStart;

    /// <summary>Rolls over the number of entries, that number included, which favours the last one.</summary>
    public bool biome4Random;

    /// <summary>Rolls the rarity at every draw, from <see cref="setRarityMin"/> to epic.</summary>
    public bool randomRarity;
    public int setRarityMin = Rarity.Epic;
    public bool reward;

    /// <summary>Leaves the item in the scene's root, and so with whatever price it was armed with.</summary>
    public bool unparent;

    /// <summary>The altar that is told of each item, if any.</summary>
    public _Sc_interact_S103? _sc_interactS103;

    /// <summary>The item is laid down still. Every draw sets it.</summary>
    public bool fromShop = true;

    public void launchSpawn(bool fromShop)
    {
        if (randomRarity)
            setRarity = Rng.Rules.Range(setRarityMin, Rarity.Epic + 1);
        this.fromShop = fromShop;
        DrawAndDrop(Wait.Frame);
    }

    public override void spawnItem(Template? template, Entity spawnPoint, _Sc_objectSpawned_S103 entry, string itemName)
    {
        string kind =
            forceObject ? EffectTags.WeaponPickUpObject
            : template == null ? EffectTags.PucePickUp
            : itemName;
        bool isDrawnWeapon = kind == EffectTags.WeaponPickUpObject && !forceObject;
        bool asWare = fromShop && kind != EffectTags.EnergyPickUp;
        if (Place(kind, unparent ? null : spawnPoint, isDrawnWeapon ? Rarity.Epic : setRarity, asWare) is not { } item)
            return;
        entry.setSpawnedObj(fromShop);
        if (hasMovement && item.Get<_Sc_pickUpMovement>() is { } movement)
        {
            movement.fromShop = fromShop;
            movement.spawnMovement(reward && isDrawnWeapon);
        }
        _sc_interactS103?.previousObj = item;
    }

    protected override void OnStart()
    {
        if (spawnFromStart)
            RunAfter(Wait.Frame, () => launchSpawn(fromShop: false));
    }

    protected override _Sc_objectSpawned_S103? Draw() =>
        biome4Random ? ItemEntry.Covering(Items, Rng.Rules.Range(0, Items.Count + 1)) : base.Draw();
}
