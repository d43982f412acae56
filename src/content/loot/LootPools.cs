/*
 * Ties the tags of the loot to the templates and effects behind them. Register is the way in and
 * fills the catalog group by group: pickups with their rarity glows, coins with their sparkles and
 * sums, chest effects, and finally the pop-up cards. Pickups and coins go in as templates with a
 * count, while brief flourishes go through Burst, which registers a bare recipe under its tag.
 * Appearance gets no tag here and ends through its own Expiry.
 */
namespace Korvan.Content;

/// <summary>The pools of pickups, coins and cards, and their effects.</summary>
public sealed class LootPools : IPoolTable
{
    /// <summary>More of one kind than a whole dungeon's shops, chests and drops leave lying.</summary>
    public const int MostOfAKind = 48;

    /// <summary>The flash in which a chest or a machine produces an item. It removes itself.</summary>
    public static readonly Template Appearance = new(
        "Item appears",
        root =>
        {
            // Raised by Lift, 2.4 units, so that the flash surrounds the floating item and not the
            // spot on the floor beneath it.
            root.Shifted(above => above.Impact(FxColor.Gold, 7).Glint(FxColor.Gold, 7), offset: PickupParts.Lift);
            root.Add(new Expiry { Seconds = 1 });
        }
    );

    public void Register(PoolCatalog pools)
    {
        RegisterPickups(pools);
        RegisterCoins(pools);
        RegisterChestEffects(pools);

        // Three tags share one card template, so a change to Cards.Item shows in all three. The
        // cast is needed because a collection expression has no type of its own for foreach to go
        // by.
        foreach (
            var tag in (string[])[PoolTags.ItemPopUpPooler, PoolTags.ItemHeartPopUpPooler, PoolTags.ItemPsymPopUpPooler]
        )
            pools.Object(tag, Cards.Item);
        pools.Object(PoolTags.PucePopUpPooler, Cards.Chip);
        pools.Object(PoolTags.WeaponPopUpPooler, Cards.Weapon);
        pools.Object(PoolTags.CtPopUpPooler, Cards.Ability);
        pools.Object(PoolTags.CtReloadPopUpPooler, Cards.Reload);
    }

    /// <summary>
    /// Pickups and the glows of chips and weapons are registered with MostOfAKind, since many of
    /// them can lie about at once; the holograms and the pickup flourish are registered without a
    /// count.
    /// </summary>
    private static void RegisterPickups(PoolCatalog pools)
    {
        pools.Effect(EffectTags.HealthPickUp, Pickups.HealthPack, MostOfAKind);
        pools.Effect(EffectTags.EnergyPickUp, Pickups.EnergyPack, MostOfAKind);
        pools.Effect(EffectTags.KeyPickUp, Pickups.Key, MostOfAKind);
        pools.Effect(EffectTags.PucePickUp, Pickups.Chip, MostOfAKind);
        pools.Effect(EffectTags.WeaponPickUpObject, Pickups.Weapon, MostOfAKind);
        Burst(pools, EffectTags.PickUpFx, root => root.Flare(FxColor.Gold, 11).Glint(FxColor.Gold, 8));

        (string Chip, string Hologram, string Weapon)[] glows =
        [
            (EffectTags.CommonPuceVisual, EffectTags.HoloPuceVisualCommon, EffectTags.CommonWeaponVisual),
            (EffectTags.EpicPuceVisual, EffectTags.HoloPuceVisualEpic, EffectTags.EpicWeaponVisual),
            (EffectTags.LegendaryPuceVisual, EffectTags.HoloPuceVisualLegendary, EffectTags.LegendaryWeaponVisual),
        ];
        // The row's index is used as the rarity, so the rows must stay in the order common, epic,
        // legendary. Row 2, for example, gets a light of 1.35 + 0.2 * 2 = 1.75 and motes at a rate
        // of 10. Each pass has its own variables, so the recipes keep the right rarity even if
        // they run after the loop.
        foreach (var (rarity, (chip, hologram, weapon)) in glows.Index())
        {
            pools.Effect(
                chip,
                new Template(chip, root => root.RarityGlow(rarity).Add<_Sc_puceVisualManager>()),
                MostOfAKind
            );
            // A hologram gets a plain aura in the rarity's colour in place of RarityGlow, so it
            // has neither the spotlight nor the rising motes.
            pools.Effect(
                hologram,
                new Template(hologram, root => root.Aura(PickupParts.ColorOf(rarity), 7).Add<_Sc_puceVisualManager>())
            );
            pools.Effect(
                weapon,
                new Template(
                    weapon,
                    root =>
                    {
                        // The default weapon supplies the picture the template is built with, so
                        // its pickUpVisual must be set; the exclamation mark only silences the
                        // compiler and checks nothing.
                        root.AddChild("Weapon").AsFloating(Weapons.Default.pickUpVisual!, 1.25f);
                        root.RarityGlow(rarity).Add<_Sc_weaponVisualManager>();
                    }
                ),
                MostOfAKind
            );
        }
    }

    private static void RegisterCoins(PoolCatalog pools)
    {
        // The prefills differ by currency, from 24 nanites to 80 crebuks. The resting variants
        // have no tag here, because the urn and the room payout are handed their templates
        // directly.
        pools.Effect(EffectTags.CrebukPickUp, Coins.Crebuk, prefill: 80);
        pools.Effect(EffectTags.NanitePickUp, Coins.Nanite, prefill: 24);
        pools.Effect(EffectTags.FeraillePickUp, Coins.Scrap, prefill: 32);
        pools.Effect(EffectTags.PsymRemainPickUp, Coins.Orb, prefill: 60);
        Burst(pools, EffectTags.CrebukSpawnFx, root => root.Sparks(Palette.Crebuk, 6, 6));
        Burst(pools, EffectTags.NaniteSpawnFx, root => root.Sparks(Palette.Nanite, 6, 6));
        Burst(pools, EffectTags.FerailleSpawnFx, root => root.Sparks(Palette.Scrap, 6, 6));
        Burst(pools, EffectTags.MoneyPick, root => root.Ring(Palette.Crebuk, 6, 0.2f).Sparks(Palette.Crebuk, 7, 3));
        Burst(pools, EffectTags.NanitePickUpFx, root => root.Glint(Palette.Ivory, 4));
        Burst(pools, EffectTags.FeraillePickUpFx, root => root.Glint(Palette.Scrap, 4));
        Burst(
            pools,
            EffectTags.PsymRemainPickUpFx,
            root => root.Ring(Palette.Energy, 4.5f, 0.25f).Glint(Palette.Energy, 3)
        );
        // The strings must match the icon names, because MoneyTexts.Of builds the path from them,
        // as in icons/crebuk.
        pools.Object(PoolTags.TextCrebukPooler, MoneyTexts.Of("crebuk"));
        pools.Object(PoolTags.TextNanitePooler, MoneyTexts.Of("nanite"));
        pools.Object(PoolTags.TextFeraillePooler, MoneyTexts.Of("scrap"));
    }

    private static void RegisterChestEffects(PoolCatalog pools)
    {
        Burst(
            pools,
            EffectTags.ChestHitFx,
            root => root.Shifted(lid => lid.Debris(Palette.Bronze, 6, 3), offset: PickupParts.Lift)
        );
        Burst(pools, EffectTags.ExploImpact, root => root.Shockwave(FxColor.Dust, 14).Scorch(9));
        Burst(
            pools,
            EffectTags.ChestDeathFx,
            root => root.Puff(FxColor.Dust, 12).Debris(Palette.Bronze, 16, 12).Debris(Palette.Brass, 12, 5)
        );
        // The light flash belongs to the root at floor level, while the pillar and the sparks are
        // shifted up by Lift to rise from the lid.
        Burst(
            pools,
            EffectTags.ChestOpenFx,
            root =>
                root.LightFlash(FxColor.Gold)
                    .Shifted(lid => lid.Pillar(FxColor.Gold, 6).Sparks(FxColor.Gold, 14, 14), offset: PickupParts.Lift)
        );
        // Charge and smoke are both given 2.5 seconds so that they run side by side; change the
        // two together.
        Burst(
            pools,
            EffectTags.ChestS102ExploStart,
            root => root.Charge(FxColor.Fire, 18, seconds: 2.5f).Smoke(FxColor.Smoke, 6, seconds: 2.5f)
        );
        Burst(
            pools,
            EffectTags.ChestS102ExploFx,
            root => root.Explosion(FxColor.Fire, 26).Debris(FxColor.Clay, 22, 12).Scorch(16)
        );
    }

    /// <summary>
    /// Passes no count, so these effects rely on the catalog's default.
    /// </summary>
    private static void Burst(PoolCatalog pools, string tag, Func<Entity, Entity> recipes) =>
        pools.Effect(tag, root => recipes(root));
}
