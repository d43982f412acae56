namespace Korvan.Content;

/// <summary>The chests. A spawner may lock any of them with <see cref="_Sc_Chest.setproperties"/>.</summary>
public static class Chests
{
    private const float OpenSeconds = 0.45f;
    private const float Height = 5.4f;

    /// <summary>The share of a speedrun gate's time that the chest beside it allows.</summary>
    private const float SpeedrunShare = 0.8f;

    private static readonly AnimatorController Lid = Controllers.FollowBools("idle", "open");
    private static readonly Vector2[] Fan = [new(0, -1), new(-0.8f, -0.65f), new(0.8f, -0.65f), new(-1, 0), new(1, 0)];

    public static readonly Template Plain = new("Chest", root => Build(root, "chest", "chest-locked", Palette.Gold));

    /// <summary>Holds two items, from the next biome's odds.</summary>
    public static readonly Template Rare = new(
        "Rare chest",
        root =>
        {
            var chest = Build(root, "chest-rare", "chest-rare-locked", Palette.Epic);
            (chest.isRare, chest.lootNumber, chest.chestOpenSound) = (true, 2, Sounds.RareChestOpen);
        }
    );

    public static readonly Template Locked = Plain.With(
        "Locked chest",
        root =>
        {
            LogicOf(root).setproperties(isRare: false, isLocked: true);
            LogicOf(root).lootNumber = 2;
        }
    );

    /// <summary>Holds only epic and legendary gear, and cannot be broken.</summary>
    public static readonly Template Treasure = Rare.With(
        "Treasure chest",
        root =>
        {
            var chest = LogicOf(root);
            (chest.forcedRarity, chest.canBeDestroyed, chest.healthPackChance, chest.keyChance) = (true, false, -1, -1);
        }
    );

    /// <summary>
    /// Two prizes for speed, one for the run so far and one for the boss, with the current biome's limits. They stand so far
    /// apart that nobody is at both at once.
    /// </summary>
    public static readonly Template Speedrun = new(
        "Speedrun chests",
        root =>
        {
            var spawner = new _Sc_ChestSpeedrunSpawn();
            float runGoal = 0;
            foreach (var (biomeGoal, bossGoal) in Balance.Run.BiomeGoals.Zip(Balance.Run.BossGoals))
            {
                runGoal += biomeGoal;
                var pair = root.AddChild("Chests").Off();
                pair.AddAt(AgainstTheClock(runGoal * SpeedrunShare), new(-8.6f, 0));
                pair.AddAt(AgainstTheClock(bossGoal * SpeedrunShare, isBossChest: true), new(8.6f, 0));
                spawner.chestSet.Add(pair);
            }
            root.Add(spawner);
        }
    );

    /// <summary>Opens only within that many seconds of the run's start or, for a boss chest, of the boss fight's.</summary>
    public static Template AgainstTheClock(float seconds, bool isBossChest = false) =>
        new(
            "Timed chest",
            root =>
            {
                var chest = Build(root, "chest-timed", "chest-locked", Palette.Saffron);
                (chest.timerChest, chest.isBossChest, chest.maxTime) = (!isBossChest, isBossChest, seconds);
                chest.canBeDestroyed = false;

                // Between the lift in front of it and the reach of whoever opens the other.
                if (isBossChest)
                    chest.spawnDirections = [new(-0.45f, -0.9f)];
                root[ChestLayout.TimeText].AsTimeLimit(isBossChest ? "chestBossGoal" : "chestRunGoal");
            }
        );

    /// <summary>Starts its room's fight, and blows up unless that is won in time. Set its <see cref="_Sc_Chest.myCombatRoom"/>.</summary>
    public static Template Challenge(float seconds = 50) =>
        new(
            "Challenge chest",
            root =>
            {
                var chest = Build(root, "chest-timed", "chest-timed", Palette.Saffron);
                (chest.S102chest, chest.S102chestTime, chest.canBeDestroyed) = (true, seconds, false);
                (chest.isRare, chest.lootNumber) = (true, 3);
                (chest.Chest102ExploStart, chest.Chest102ExploEnd) = (Sounds.UpgradeCharge, Sounds.ExplosionLarge);

                var visual = root[ChestLayout.Visual];
                var controller = Controllers.FollowBools("idle", "activation", "open").With("activation", "shake");
                controller.State("activation").To("idle", When.True("resetIdle"));
                visual.Require<Animator>().Controller = controller;
                visual.Add<_sc_chestS102animation>();
                AddCountdown(root[ChestLayout.Countdown]);
            }
        );

    public static _Sc_Chest LogicOf(Entity root) => root[ChestLayout.Logic].Require<_Sc_Chest>();

    private static _Sc_Chest Build(Entity root, string look, string lockedLook, Color glow)
    {
        var solid = root.AddChild("Solid").Shadow(9, drop: 0.2f);
        (solid.Tag, solid.Layer) = (Tags.Chest, Layers.LdObject);
        solid.Add(new BoxCollider { Size = new(6.4f, 3.4f), Offset = new(0, 1.5f) });
        solid.AddChild(RoomSolids.Lee(new(-3.4f, 0, 6.8f, Height)));

        var logic = root.Ensure(ChestLayout.Logic, "Chest");
        (logic.Tag, logic.Layer) = (Tags.Chest, Layers.Sensor);
        logic.Add(
            new BoxCollider
            {
                Size = new(10, Height + 5.5f),
                Offset = new(0, Height / 2 + 0.25f),
                IsTrigger = true,
            }
        );
        root.Ensure(ChestLayout.SpawnPoint, "Spawn point").LocalPosition = new(0, -0.5f);
        root.Ensure(ChestLayout.TimeText, "Time limit");

        AddLook(root, look, glow);
        root.Ensure(ChestLayout.CountdownText, "Time left");

        var chest = logic.Add(
            new _Sc_Chest
            {
                chestSkelData = RigOf(look),
                chestLockedSkelData = RigOf(lockedLook),
                lootNumber = 1,
                healthPackChance = 12,
                weaponChance = 34,
                keyChance = 42,
                tacticalAbilityChance = 58,
                composUpChance = 100,
                spawnDirections = [.. Fan],
                spawnFxVisual = LootPools.Appearance,
                fxTime = 0.1f,
                openTime = 0.65f,
                lootIntervalTime = 0.3f,
                spawnOpenFxDelay = 0.15f,
                cantOpenColor = Palette.Heart,
                keyFeedbackPrefab = FloatingTexts.Key,
                chestOpenSound = Sounds.ChestOpen,
                chestOpenLockedSound = Sounds.RareChestOpen,
                keyUsedSound = Sounds.Unlock,
                chestExploSound = Sounds.ExplosionSmall,
                ferailleSpawnSound = Sounds.ScrapBurst,
            }
        );
        ChestGold.AddTo(root[ChestLayout.Visual], chest, glow);
        return chest;
    }

    private static void AddLook(Entity root, string look, Color glow)
    {
        var visual = root.Ensure(ChestLayout.Visual, "Visual");
        var chest = visual.AddRig(RigOf(look));
        chest.Renderer.SortOffset = Scenery.PropDepth;
        InSight.MarkLandmark(chest);
        visual.Animated(Lid);
        LightShaft.FallOn(visual, Palette.SaffronLight, width: 12, strength: 0.8f);
        root.Ensure(ChestLayout.Closed, "Shine")
            .Glow(glow.WithAlpha(0.4f), 15, SortingLayer.Ground)
            .Shifted(shine => shine.Glint(glow, 7, EffectRecipes.Forever), offset: new(0, 3));
        var padlock = root.Ensure(ChestLayout.Lock, "Lock");
        padlock.LocalPosition = new(0, 2.8f);
        padlock.Add(
            new SpriteRenderer
            {
                Sprite = Art.Sprite("icons/padlock"),
                Size = new(3.4f),
                SortOffset = -3,
            }
        );
        padlock.Active = false;
    }

    private static RigData RigOf(string look) =>
        new RigData($"loot/{look}", Motion.Grounded)
            .Clip("idle", Move.Still)
            .Clip(
                new RigClip("open", Move.Bounce, OpenSeconds)
                    .Shift("lid", (0, 0, 0), (0.5f, 0, 2.8f), (1, 0, 1.9f))
                    .Scale("lid", (0, 1, 1), (1, 0.9f, 0.6f))
            );

    private static void AsTimeLimit(this Entity tag, string key)
    {
        tag.Add(new StepsAside(new(0, 8.3f), new(0, -3.2f), new(0, 14.5f)));
        tag.AsWorldCanvas().Require<Canvas>().SortingLayer = SortingLayer.Background;
        tag.AsSliced("ui/chamfer", 12).Tinted(Palette.Ink.WithAlpha(0.8f)).Sized(236, 76).GivingWay(Manners.Label);
        tag.AsText("", TextStyles.Hud with { Size = 34 }).Aligned(Anchor.Bottom);
        tag.AddLocalised(key, TextStyles.Caption with { Color = Palette.Highlight }, 216).At(Anchor.Top, 0, -6);
    }

    /// <summary>Makes an object a countdown's display. Its first child holds the text.</summary>
    public static void AddCountdown(Entity countdown)
    {
        countdown.LocalPosition = new(0, 9);
        var clock = countdown[0].Add(new Label { Style = TextStyles.World with { Size = 2 } });
        countdown
            .AddChild("Word", new(0, 1.9f))
            .Add(new Label { Style = TextStyles.World with { Size = 1.15f, Capitals = true, Tracking = 0.07f } })
            .Localised("countdownTimeLeft");
        Clip Tinted(Color color, bool loop = false) =>
            new Clip(0.5f, loop).Tint(tint => clock.Color = tint, (0, color)).Scale(clock.Entity, (0, 1.4f), (0.3f, 1));
        var controller = Controllers
            .FollowBools("idle", "start", "low", "win", "lose")
            .With("start", Tinted(Palette.Text))
            .With("low", Tinted(Palette.Saffron, loop: true))
            .With("win", Tinted(Palette.Mint))
            .With("lose", Tinted(Palette.Heart));
        countdown.Animated(controller);
        countdown.Add<_Sc_chest102TimerAnimator>();
    }
}
