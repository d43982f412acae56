namespace Korvan.Content;

/// <summary>The machines and benches that stand in rooms. Each stands on its own position and is used from any side.</summary>
public static class Stations
{
    public static readonly Template VendingMachine = Vending(
        Pickups.HealthPack.Placed<_Sc_HealthPack>(),
        "item-health-pack",
        Balance.Prices.HealthPack
    );

    public static readonly Template GreatVendingMachine = Vending(
        Pickups.GreatHealthPack,
        "item-great-health-pack",
        Balance.Prices.GreatHealthPack
    );

    public static readonly Template ReloadBench = new(
        "Reload bench",
        root =>
        {
            var bench = root.AddBody(
                new RigData("loot/reload-bench", Motion.Grounded).Clip("active", Move.Shoot, 0.5f),
                9,
                Palette.Energy
            );
            root.AddInteraction(9)
                .Add(
                    new _Sc_interact_ctRecharcge
                    {
                        skeletonChildAnimator = bench.Animated(Controllers.Pulses("idle", "active")),
                        titleBubble = root.AddTitleBubble("stationReload"),
                        popUpOffset = new(0, 8),
                        popUpOffset2 = new(0, 8),
                    }
                );
        }
    );

    public static readonly Template UpgradeBench = new(
        "Upgrade bench",
        root =>
        {
            root.AddBody(new RigData("loot/upgrade-bench", Motion.Grounded), 8, Palette.Saffron);
            var bench = root.AddInteraction(8).Add<_Sc_interact_weaponUpgrade>();
            (bench.crebukCost1, bench.succesRate1) = Balance.Prices.SlotTries[0];
            (bench.crebukCost2, bench.succesRate2) = Balance.Prices.SlotTries[1];
            (bench.crebukCost3, bench.succesRate3) = Balance.Prices.SlotTries[2];
            (bench.crebukCost4, bench.succesRate4) = Balance.Prices.SlotTries[3];
            root.AddTitleBubble("stationUpgrade");
        }
    );

    /// <summary>A machine that sells one <paramref name="ware"/>, which must arm itself.</summary>
    public static Template Vending(Template ware, string nameKey, int price) =>
        new(
            "Vending machine",
            root =>
            {
                var cabinet = root.AddBody(
                    new RigData("loot/vending-machine", Motion.Grounded)
                        .Clip("working", Move.Shake)
                        .Clip(new RigClip("spent", Move.Still, 1).Fade("core", (0, 0), (1, 0))),
                    7,
                    Palette.CobaltLight
                );
                var machine = root.AddInteraction(7);
                machine.Tag = Tags.Distributeur;
                machine.AddTitleBubble(nameKey);

                // On its brow, clear of the lamps on the wall behind it.
                var tag = machine
                    .AddChild("Price", new(0, 10.4f))
                    .AsWorldCanvas()
                    .AddChild("Tag")
                    .GivingWay(Manners.Label);
                machine.Add(
                    new _Sc_distributeur
                    {
                        spawnPoint = machine.AddChild("Spawn point", new(0, -4)),
                        objToSpawn = ware,
                        spawnFxVisual = LootPools.Appearance,
                        fxTime = 0.15f,
                        activationAnimTime = 0.8f,
                        myAnimator = cabinet.Animated(Controllers.FollowInt("state", "idle", "working", "spent")),
                        crebukPrice = price,
                        nanitePrice = Balance.Prices.Nanites,
                        _sc_crebukPriceText = tag.AsPriceTag().AsPriceLabel(isOnMachine: true),
                        _sc_nanitePriceText = tag.AddText("", TextStyles.Hud)
                            .At(Anchor.Top, 0, 44)
                            .AsPriceLabel(isNanite: true, isOnMachine: true),
                    }
                );
            }
        );

    private static Entity AddBody(this Entity root, RigData look, float width, Color light)
    {
        var body = root.AddChild("Body")
            .Shadow(width * 1.3f)
            .Glow(light.WithAlpha(0.35f), width * 2.2f, SortingLayer.Ground);
        (body.Tag, body.Layer) = (Tags.Wall, Layers.LdObject);
        body.Add(new BoxCollider { Size = new(width, 3.6f), Offset = new(0, 1.6f) });
        InSight.MarkLandmark(body.AddRig(look));
        return body;
    }

    /// <summary>Reaches little further than the body, so that nobody stands at two neighbours of a shop at once.</summary>
    private static Entity AddInteraction(this Entity root, float width)
    {
        var reach = root.AddChild("Interaction");
        reach.Layer = Layers.Sensor;
        reach.Add(
            new BoxCollider
            {
                Size = new(width + 1, 11),
                Offset = new(0, 1),
                IsTrigger = true,
            }
        );
        return reach;
    }

    private static UiGroup AddTitleBubble(this Entity root, string key)
    {
        var bubble = root.AddChild("Title", new(0, -2.2f)).AsWorldCanvas();

        // It lies where a customer stands, and this layer goes behind the hero.
        bubble.Require<Canvas>().SortingLayer = SortingLayer.Readouts;
        bubble.AddCaption(key).GivingWay(Manners.Label);
        return bubble.Add(new UiGroup());
    }
}
