using static Korvan.Content.AbilityParts;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The allies that abilities call: the decoy, the turret and the minions.</summary>
public sealed class Summons : IPoolTable
{
    /// <summary>A gun's wait is fixed when it is made, so every turret fires at this pace.</summary>
    public const float TurretCadence = 0.5f;
    private const float TurretSpeed = 20;
    private const float MinionSeconds = 15;
    private const float BlastRadius = 6.5f;

    public static Template Decoy =>
        new(
            "Decoy",
            root =>
            {
                root.AddChild("Body").AsCircle(2.2f, Tags.Leurre);
                var lure = root.AddHidden("Lure");
                lure.AsCircle(45).Entity.Add<_Sc_leurreCollision>();
                // The portal of a boss's hand has no hurt box, and is lured by its range trigger.
                lure.Add(new _Sc_leurreCollision { targetTag = Tags.Untagged, targetLayer = Layers.IgnoredByRays });
                lure.Beacon(FxColor.Gold.Faded(0.7f), 30, 1.2f);
                root.Shadow(5.5f, Drop);
                root.AddChild("Figure").AsStanding(Device("decoy"), Controllers.Pulses("idle", "hit"));
                root.Puff(FxColor.Dust).Add<_Sc_abilityGetInfo>();
                root.Add<_Sc_leurreVie>();
                root.Add<_Sc_leurreCerveau>();
                root.Add<SetAside>();
            }
        );

    public static Template Minion(Color color, string look) =>
        new(
            "Minion",
            root =>
            {
                var detection = root.AddChild("Detection")
                    .Add(new CircleCollider { IsTrigger = true, Enabled = false });
                var figure = root.AddChild("Figure");
                var rig = figure.AddRig(new RigData(Sheet(look), Motion.Walking).Clip("walk", Move.Walk, 0.22f), 1.2f);
                (rig.Offset, rig.StartClip) = (Floor, "walk");
                figure.Shadow(5, Drop).Glow(color, 10, SortingLayer.Ground).Wake(color, 1.4f, "spark", spacing: 2.5f);
                var agent = root.Add<PathAgent>();
                root.Add<_Sc_abilityGetInfo>();
                root.Add(
                    new _Sc_miniKazeCerveau
                    {
                        explosionPrefab = Blast(color),
                        aoePrefab = Zones.Embers,
                        healPrefab = Zones.Dew,
                    }
                );
                root.Add(
                    new BehaviourTree(v => Hunting(v, detection, () => FaceAlong(figure, agent.Velocity.X)))
                    {
                        TicksItself = true,
                    }
                );
            }
        );

    private static Template Turret =>
        new(
            "Turret",
            root =>
            {
                var mount = root.AddChild("Gun");
                root.Shadow(6, Drop);
                var detection = root.AddChild("Detection");
                detection.Layer = Layers.Sensor;
                var range = detection.Add(new CircleCollider { IsTrigger = true });
                detection.Add(new _Sc_TourelleDetection { laserRange = 80, myLayerMask = Masks.Walls });
                Entity[] mounts = [mount, root.AddChild("Second gun"), root.AddChild("Third gun")];
                var visual = root.AddChild("Visual");
                var look = Device("turret")
                    .Skin("GRIS")
                    .Skin("ROUGE", Sheet("turret-escort"))
                    .Skin("JAUNE", Sheet("turret-venom"))
                    .Skin("BLEU", Sheet("turret-triple"));
                visual.AddChild("Figure").AsStanding(look, Unfolding());
                visual.Add<_Sc_ctTourelleAnimations>();
                mount.AddChild("Barrel", new(1.3f, 0)).AsPicture("turret-barrel").SortOffset = -Drop + 0.1f;

                var guns = mounts.Select((holder, id) => root.Add(Gun(holder, id))).ToArray();
                root.Add<SetAside>();
                root.Add(new PathAgent { KeepInsideGraph = true });
                root.Add<_Sc_abilityGetInfo>();
                root.Add(
                    new _Sc_tourelleCerveau
                    {
                        timeBeforeAction = 0.4f,
                        spawnPoint = guns[0].spawnPoint,
                        spawnPointUp = guns[0].spawnPointUp,
                        spawnPointUp2 = guns[0].spawnPointUp2,
                        spawnPointDown = guns[0].spawnPointDown,
                        spawnPointDown2 = guns[0].spawnPointDown2,
                    }
                );
                root.Add(new BehaviourTree(v => Guarding(v, range, mounts)) { TicksItself = true });
            }
        );

    public void Register(PoolCatalog pools)
    {
        pools.Effect(EffectTags.TourelleObj, Turret);
        pools.Effect(
            EffectTags.TourelleSpawnFx,
            fx => fx.Pillar(FxColor.Friendly, 5).Shifted(floor => floor.Dust(FxColor.Dust, 8), offset: Floor)
        );
    }

    private static _Sc_attkEnnemy Gun(Entity mount, int id)
    {
        return new()
        {
            attackID = id,
            isAlly = true,
            canHitEnm = true,
            destroyOnEnemy = true,
            destroyOnWall = true,
            cdTime = TurretCadence,
            burstDelay = Balance.Weapons.BurstDelay,
            spawnPoint = Muzzle(),
            spawnPointUp = Muzzle(),
            spawnPointUp2 = Muzzle(),
            spawnPointDown = Muzzle(),
            spawnPointDown2 = Muzzle(),
            shootSound = Sounds.TurretShot,
            useMuzzle = true,
            muzzleFx = EffectTags.Muzzle1,
        };

        Entity Muzzle() => mount.AddChild("Muzzle", new(4.6f, 0));
    }

    private static Node Guarding(TreeVariables v, CircleCollider range, Entity[] mounts)
    {
        var (follows, isMulti, master) = (v.Bool("canFollow"), v.Bool("canMultiTarget"), v.Entity("master"));
        Shared<Entity?>[] targets = [v.Entity("target"), v.Entity("target2"), v.Entity("target3")];
        var radar = new BDT_TourelleRadar
        {
            target = targets[0],
            target2 = targets[1],
            target3 = targets[2],
            canAimMultipleTarget = isMulti,
        };
        return Sequence(
            new BDT_TourelleAttributes
            {
                detectionRadius = range,
                canFollow = follows,
                canMultiTarget = isMulti,
            },
            new BDT_StartUpTourelle(),
            Do(owner => master.Value = owner.Require<_Sc_abilityGetInfo>().player),
            Parallel(
                Succeed(Is(follows), Follow(master, TurretSpeed, within: 10)),
                Forever(radar, Fire(0), Fire(1), Fire(2), Delay(0.03f))
            )
        );

        Node Fire(int gun) =>
            Succeed(
                Exists(targets[gun]),
                Do(() => mounts[gun].Face(targets[gun].Value!.Position)),
                new BDT_ShootSelectFire { attackID = gun }
            );
    }

    private static Node Hunting(TreeVariables v, CircleCollider detection, Action turn)
    {
        var (speed, master, prey) = (v.Float("miniSpeed"), v.Entity("miniMaster"), v.Entity("prey"));
        var chase = Sequence(
            new FindPrey { detection = detection, prey = prey },
            While(new BDT_CheckIfGameObjectIsNull { objectTocheck = prey }, MoveTo(prey, speed, within: 3))
        );
        var heel = Fail(Race(Follow(master, speed, within: 6), Delay(0.25f)));
        return Sequence(
            new BDT_miniKazeAttributes
            {
                colliderDetection = detection,
                miniSpeed = speed,
                miniMaster = master,
            },
            Race(UntilSuccess(Selector(chase, heel)), Delay(MinionSeconds), Forever(Do(turn))),
            new BDT_MinikazeLaunchExplosion(),
            Do(owner =>
            {
                Sounds.ExplosionSmall.PlayAt(owner.Position);
                owner.Destroy();
            }),
            Idle()
        );
    }

    private static void FaceAlong(Entity figure, float speed)
    {
        if (MathF.Abs(speed) > 1)
            figure.LocalScale = new(MathF.Sign(speed), 1);
    }

    private static Template Blast(Color color) =>
        Passing(
            "Minion blast",
            1,
            root =>
            {
                var area = root.Explosion(color, 2 * BlastRadius).AsCircle(BlastRadius);
                root.Add<_Sc_explosion>();
                root.Animated(Controllers.Playing(new Clip().Flag(on => area.Enabled = on, (0, true), (0.1f, false))));
            }
        );
}
