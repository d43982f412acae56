/*
 * Checks which offer a spawner lays out, at what rarity and without a price. Spawners are added to
 * an arena that the constructor starts, launchSpawn is called directly, and two frames pass before
 * the result is read from the children or Items.
 */
namespace Korvan.Tests;

/// <summary>The items that special rooms lay out.</summary>
public sealed class ItemSpawnerTests : IDisposable
{
    private readonly Host host = new();

    public ItemSpawnerTests() => host.StartArena();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Rolls are the positions 0 to 3 in entryByRoll. Weights 1, 1, 2 give entry 0 for roll 0,
    /// entry 1 for roll 1 and entry 2 for rolls 2 and 3. With biome4Random set, the last entry also
    /// takes rolls beyond the weights, so 1, 1, 1 sends roll 3 to entry 2 and all zeros send each
    /// roll there.
    /// </summary>
    [Theory]
    [InlineData(false, new[] { 1, 1, 2 }, new[] { 0, 1, 2, 2 })]
    [InlineData(false, new[] { 0, 3, 1 }, new[] { 1, 1, 1, 2 })]
    [InlineData(true, new[] { 1, 1, 1 }, new[] { 0, 1, 2, 2 })]
    [InlineData(true, new[] { 0, 0, 0 }, new[] { 2, 2, 2, 2 })]
    public void EveryDrawFollowsTheAuthoredWeights(bool overEntries, int[] weights, int[] entryByRoll)
    {
        var spawner = Add([.. weights.Select(Offer.Key.Times)]);
        spawner.biome4Random = overEntries;

        foreach (var (roll, entry) in entryByRoll.Index())
        {
            // The spawner is reused for each roll and its children pile up, so only the increase
            // counts.
            int before = spawner.Entity[entry].ChildCount;
            Rng.Rules.Script(roll);
            spawner.launchSpawn(fromShop: true);
            host.Frames(2);
            Assert.Equal(before + 1, spawner.Entity[entry].ChildCount);
        }
    }

    [Fact]
    public void EveryKindLiesFreeAndOnlyAForcedWeaponTakesTheRarity()
    {
        PricedPickUp Drop(Offer offer, bool forced = false)
        {
            var spawner = Add(offer);
            (spawner.setRarity, spawner.forceObject) = (Rarity.Legendary, forced);
            spawner.launchSpawn(fromShop: true);
            host.Frames(2);
            return spawner.Items[0].Item!;
        }

        Assert.All([Offer.Health, Offer.Energy, Offer.Key, Offer.Ability], offer => Assert.False(Drop(offer).hasPrice));
        Assert.Equal(Rarity.Legendary, ((_Sc_puceObject)Drop(Offer.Chip)).puceRarity);
        // An unforced weapon comes out Epic although setRarity says Legendary; forcing turns even
        // a key offer into a Legendary weapon.
        Assert.Equal(Rarity.Epic, ((_Sc_weaponObject)Drop(Offer.Weapon)).weaponRarity);
        Assert.Equal(Rarity.Legendary, ((_Sc_weaponObject)Drop(Offer.Key, forced: true)).weaponRarity);
        Assert.Null(Drop(Offer.Key.Times(0)));
        Assert.Null(Drop(Offer.Key with { Kind = EffectTags.HitEnemy }));
    }

    private static _Sc_spawnObject_S103 Add(params Offer[] offers) =>
        Scene.Add(new Entity("Set piece")).AddItemSpawner(new(30, 0), offers);
}
