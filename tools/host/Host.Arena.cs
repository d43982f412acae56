/*
 * Sets up a bare arena for trials, and targets to stand in it. StartArena starts the services,
 * chooses hero and biome, loads a scene that BuildArena fills, and then does by hand what is left
 * before play: path grid, lights, HUD and input. SpawnDummy puts an enemy together from its
 * components and enters it in the target lists. It reaches these through the running game's
 * instances, so a game must have been started first.
 */
namespace Korvan.Tools;

public sealed partial class Host
{
    private const string ArenaScene = "Arena";
    /// <summary>
    /// Sets the hurt box, and with it the height of the health bar, the drop of the rig and the
    /// spread of the shot anchors.
    /// </summary>
    private const float DummyRadius = 3;

    /// <summary>
    /// Indexed by biome, so StartArena takes 0 to 3 and throws on anything else.
    /// </summary>
    private static readonly string[] ArenaPlans = ["court/boss", "foundry/boss", "archive/boss", "engine/boss"];

    /// <summary>
    /// The biome scene without a dungeon and without the arrival: the pilot has input at once, at the origin,
    /// which is the middle of one large, empty, walled room.
    /// </summary>
    public Sc_Cerveau StartArena(int hero = Sc_BotsDictionnary.FirstHeroId, int biome = 0)
    {
        StartServices();
        Sc_BotsDictionnary.Choose(hero);
        _Sc_roundManager.currentBiome = biome;
        var plan = RoomPlans.Load(ArenaPlans[biome]);
        // Registered under its name first, since the next line loads it by that name.
        Scenes.Register(ArenaScene, scene => BuildArena(scene, plan));
        Scenes.LoadNow(ArenaScene);
        Frames(2);

        // Sized to this plan's map before the scan, once the room is in the scene. The casts drop
        // a fraction of a cell: 40.5 cells become 40.
        PathGrid.Resize(
            Vector2.Zero,
            (int)(plan.Map.Size.X / PathGrid.UsualCellSize),
            (int)(plan.Map.Size.Y / PathGrid.UsualCellSize)
        );
        PathGrid.Scan();
        _Sc_globalLightManager.instance.setValues(biome);
        _Sc_HudManagerAnim.instance.OpenHud();
        _Sc_HudManagerAnim.instance.EnableHudElements();
        _Sc_roundManager.instance._spawnRock.Entity.Active = _Sc_roundManager.instance._spawnRock_biome3.Entity.Active =
            false;
        _Sc_energieRobotHud.instance.setRobotIcon();
        _Sc_roundManager.instance.gameHasStarted = true;
        _Sc_roundManager.instance.giveBackInput();
        Frames(2);
        return Sc_Cerveau.instance;
    }

    /// <summary>A target that takes every status, but neither moves nor attacks. It starts at its <c>MaxHealth</c>.</summary>
    /// <param name="position">Its middle.</param>
    /// <param name="health">Before the game's multiplier.</param>
    /// <param name="spawner">Makes it one of the enemies of that spawner's room.</param>
    public _Sc_CharaHealthOpti SpawnDummy(Vector2 position, float health = 1000, Entity? spawner = null)
    {
        var dummy = new Entity("Dummy") { Position = position };
        var rig = dummy.Ensure(EnemyLayout.Skeleton).AddRig("creatures/cantor");
        // Lowers the rig by 4 units, one more than the radius, so its origin lies just under the
        // hurt box.
        rig.Offset = new(0, -DummyRadius - 1);
        var hurtBox = dummy.Ensure(EnemyLayout.HurtBox, "Hurt box");
        (hurtBox.Tag, hurtBox.Layer) = (Tags.Enemy, Layers.EnemyTrigger);
        hurtBox.Add(new CircleCollider { Radius = DummyRadius, IsTrigger = true });
        dummy.Ensure(EnemyLayout.HealthBar).AsHealthBar().Entity.LocalPosition = new(0, 2 * DummyRadius);
        dummy.Ensure(EnemyLayout.DamageNumbers).AsDamageNumbers();

        var life = dummy.Add(
            new _Sc_CharaHealthOpti { maxhealth = health, maxDotStack = Balance.Enemies.PoisonStacks }
        );
        dummy.Add(new _Sc_EnemyState { canBeCharmed = false, gun = dummy.Ensure(EnemyLayout.Sockets) });
        dummy.Add<_Sc_StunState>();
        dummy.Add(new _Sc_hitEnnemyFeedback { shakePower = 0.6f });
        // Marked as spawned from the start, so code that waits for this flag, as Arena.AddEnemy
        // does, would not wait for a dummy.
        dummy.Add(new _Sc_enemySpawnSteps { spawnerParent = spawner, spawningIsDone = true });
        life.AddShotAnchors(dummy.AddChild("Anchors"), DummyRadius);
        dummy.Add(new InSight(Seen.Enemy, () => rig.Renderer.Silhouette));
        Scene.Add(dummy);
        // Set after the dummy has joined the scene, so these values stand over whatever its
        // components set on being added.
        hurtBox.Active = rig.Enabled = rig.Renderer.Enabled = true;

        // No spawner brings the dummy in, so it is entered here in both target lists; without
        // this, whatever picks its targets from them would pass it by.
        Sc_Cerveau.instance._sc_PotentialLaserTargets.UpadateTargetLis(dummy, add: true);
        _Sc_voraceTargets.instance.addTarget(life, add: true);
        // Two frames go by before the caller gets the dummy, so a trial does not begin in the
        // frame of its creation.
        Frames(2);
        return life;
    }

    private static void BuildArena(Entity scene, RoomPlan plan)
    {
        BiomeScene.Build(scene);
        scene.GetInChildren<_Sc_setDungeonBounds>(includeInactive: true)!.Enabled = false;
        // Scenery and solids both get an empty list of doorways, so that what is seen and what
        // blocks agree on a wall without openings.
        var room = scene.AddChild(RoomScenery.Build(plan, []));
        room.AddChild(RoomSolids.Build(plan, []));
        Calm.AddTo(room);
    }
}
