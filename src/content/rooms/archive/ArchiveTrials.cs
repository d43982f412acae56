namespace Korvan.Content;

/// <summary>The Rime Archive's three fights for a prize.</summary>
public sealed class ArchiveTrials : IRoomTable
{
    public void Register(RoomCatalog rooms)
    {
        rooms.Furnish("archive/special-s303", LegendaryChest);
        rooms.Furnish("archive/special-s305", DefendedOrb);
        rooms.Furnish("archive/special-s306", HealingCoil);
    }

    private static void LegendaryChest(Room room)
    {
        const float Width = 12;
        var open = new RigClip("end", Move.Bounce, 0.45f)
            .Shift("cover", (0, 0, 0), (0.5f, 0, 3), (1, 0, 2))
            .Scale("cover", (0, 1, 1), (1, 0.92f, 0.6f))
            .Without("bonds");
        var look = SetPieces.Look("reliquary").Clip("activation", Move.Shake).Clip(open);

        var root = room.AddSetPiece("Legendary chest");
        var chest = root.AddFigure(
            look,
            Width,
            Palette.Legendary,
            Controllers.FollowBools("idle", "activation", "end")
        );
        var trial = root.AddTerminal(
            new _Sc_interactS303
            {
                triggerSalle = room.Fight,
                ldoAnimator = chest.Require<Animator>(),
                fxParent = root.AddChild("Gong", new(0, 9.5f)),
                fxParent2 = root.AddChild("Lid", new(0, 3)),
                rewardSpawnPoints = [root.AddChild("Reward", new(0, -5))],
                startSound = Sounds.Gong,
                endSound = Sounds.Unlock,
                spawnSound = Sounds.RareChestOpen,
            },
            Width
        );
        (room.Fight.isS303, room.Fight._sc_interactS303) = (true, trial);
        root.AddSign(
            new(0, -11),
            "signLegendaryChest",
            ["rooms/fight", "plus"],
            ["rooms/crown"],
            () => trial.canInteract
        );
    }

    private static void DefendedOrb(Room room)
    {
        const float Width = 6;
        var look = SetPieces
            .Look("orb-cradle")
            .Clip(Drooping(new RigClip("breaking", Move.Bounce, 0.4f), from: 0))
            .Clip(Drooping(new RigClip("broken", Move.Still, 1), from: 1));

        var root = room.AddSetPiece("Defended orb");
        var cradle = root.AddFigure(
            look,
            Width,
            Palette.Energy,
            Controllers.FollowInt("state", "idle", "breaking", "broken")
        );

        // Enemies charge only at what they can see.
        cradle.FindChild("Foot")!.Layer = Layers.Prop;
        cradle.Add<SortingGroup>();
        var orb = cradle.AddChild("Orb", new(0, 7)).Glow(Palette.Energy.WithAlpha(0.35f), 13);
        orb.AddRig(PickupParts.Floating("rooms/orb")).Renderer.Veil = Veils.Prop;
        // At the foot, since shots and the hero's gun cross at the height of the orb.
        var bar = root.AddChild("Health bar", new(0, -1.8f));
        var trial = root.AddTerminal(
            new _Sc_interactS305
            {
                triggerSalle = room.Fight,
                ldoAnimator = cradle.Require<Animator>(),
                fxParent = root.AddChild("Effects", orb.LocalPosition),
                rewardSpawnPoints = AddRewardPoints(root),
                startSound = Sounds.Barrier,
                endRewardSound = Sounds.AltarBlessing,
                endLoseSound = Sounds.Failure,
                spawnSound = Sounds.ItemDrop,
                hitSound = Sounds.CrystalHit,
            },
            Width
        );
        var health = root.AddChild("Health");
        health.AddChild("Target", new(0, 2)).AsZone(radius: 5.5f, tag: Tags.S305Target);
        trial.health = health.Add(
            new _Sc_Health_S305
            {
                skeleton = orb,
                _sc_enemyHealthBar = bar.AsHealthBar(7),
                _sc_interactS305 = trial,
            }
        );
        trial.health._sc_enemyHealthBar.gauge.healthGauge.Color = Palette.Energy;
        trial.healthHudAnim = AddFading(bar);
        (room.Fight.isS305, room.Fight._sc_interactS305) = (true, trial);

        // Every other enemy is a charger that goes for the orb; the rest keep the player busy.
        foreach (var spawner in room.Spawners.Where((_, index) => index % 2 == 0))
            (spawner.enemyTable, spawner.isCapped, spawner.isS305) = (Roster.Only(Roster.Tusker), false, true);
        root.AddFloorSeal("ward");
        root.AddSign(new(0, 16), "signDefendedOrb", ["shield"], ThreeGifts, () => trial.canInteract);
    }

    private static void HealingCoil(Room room)
    {
        const float Width = 8;
        var look = SetPieces
            .Look("coil")
            .Clip("starting", Move.Shake)
            .Clip("running", Move.Cast)
            .Clip(new RigClip("stopping", Move.Shake, 1).Scale("heart-float", (0, 1.2f), (1, 0)))
            .Clip(SetPieces.Resting("stopped", "heart-float", "windings"));
        var states = Controllers.FollowInt("state", "idle", "starting", "running", "stopping", "stopped");

        var root = room.AddSetPiece("Healing coil");
        var tip = root.AddChild("Tip", new(0, 11.5f));
        var trial = root.AddTerminal(
            new _Sc_interactS306
            {
                triggerSalle = room.Fight,
                ldoAnimator = root.AddFigure(look, Width, Palette.Mint, states).Require<Animator>(),
                fxParent = tip,
                idleFxParent = tip.AddChild("Sparks")
                    .Lightning(FxColor.Heal, 10, EffectRecipes.Forever)
                    .Heal(FxColor.Heal, 12, EffectRecipes.Forever),
                rewardSpawnPoints = AddRewardPoints(root),
                startSound1 = Sounds.MachineStart,
                startSound2 = Sounds.ShockBurst,
                endSound = Sounds.MachineStop,
                spawnSound = Sounds.ItemDrop,
                elecSound = Sounds.Lightning,
            },
            Width
        );
        (room.Fight.isS306, room.Fight._sc_interactS306) = (true, trial);
        foreach (var spawner in room.Spawners)
            (spawner.isS306, spawner.S306Target) = (true, tip);
        root.AddSign(
            new(0, -11),
            "signLinkedEnemies",
            ["rooms/fight", "map/power-up"],
            ThreeGifts,
            () => trial.canInteract
        );
    }

    private static string[] ThreeGifts => ["rooms/gift", "rooms/gift", "rooms/gift"];

    private static List<Entity> AddRewardPoints(Entity root) =>
        [.. Enumerable.Range(-1, 3).Select(column => root.AddChild("Reward", new(9 * column, -3)))];

    private static RigClip Drooping(RigClip clip, float from) =>
        clip.Turn("left-prong", (0, 55 * from), (1, 55)).Turn("right-prong", (0, -70 * from), (1, -70));

    private static Animator AddFading(Entity bar)
    {
        var group = bar.Add(new UiGroup { Alpha = 0 });
        Clip Fades(params (float Time, float Value)[] keys) => new Clip().Float(alpha => group.Alpha = alpha, keys);
        var states = Controllers
            .FollowInt("state", "hidden", "appearing", "shown")
            .With("hidden", Fades((0, 0)))
            .With("appearing", Fades((0.75f, 0), (1.1f, 1)))
            .With("shown", Fades((0, 1)));
        return bar.Animated(states);
    }
}
