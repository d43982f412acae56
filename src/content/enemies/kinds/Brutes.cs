using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The heavy kinds: chargers and golems.</summary>
public static class Brutes
{
    /// <summary>The share of a slam's clip after which the body meets the ground.</summary>
    public const float SlamLanding = 0.6f;

    private const float GolemLeap = 0.8f;

    /// <summary>The Zodavido: marks a lane, charges down it and sticks in the wall, with or without a burst of shrapnel.</summary>
    public static Enemy Tusker(string name, bool shrapnel = false) =>
        Charger(name)
            .Tree(brain =>
                Sequence(brain.CloseIn(40), Charge(brain, 0.8f, shrapnel), Dazed(brain), brain.Wander(0.8f))
            );

    /// <summary>Turns and charges a second time before it tires.</summary>
    public static Enemy RampagingTusker(string name) =>
        Charger(name)
            .With(body => body.Death.isFromB3 = true)
            .Tree(brain =>
                Sequence(
                    brain.CloseIn(44),
                    Charge(brain, 0.75f, shrapnel: true),
                    Succeed(Charge(brain, 0.6f, shrapnel: true)),
                    Dazed(brain),
                    brain.Wander(0.8f)
                )
            );

    /// <summary>Slams whoever is near, and throws back at the others a shot for each hit that it has taken.</summary>
    public static Enemy Golem(string name) =>
        GolemBody(name)
            .Gun(new(5, 24, 26) { Sound = Sounds.EnemyHeavyShot })
            .Gun(new(5, 24, 20) { Turn = 12 })
            .Gun(new(5, 24, 15) { Turn = -12 })
            .Tree(brain =>
            {
                var store = brain.Body.Root[EnemyLayout.GolemHitCounter].Require<_Sc_GolemAttacksCounter>();
                store.attackTable = brain.Body.Guns.ConvertAll(gun => new _Sc_GolemAttacksCounter.Attack(gun));
                store.resetAttks();
                brain.OnDeath(new BDT_GoldemAttkSettings { _golemAttk = store, reset = true });
                return GolemFight(
                    brain,
                    Sequence(
                        brain.Tell(0.6f),
                        brain.Drive(GolemRelease),
                        new BDT_GoldemAttkSettings
                        {
                            _golemAttk = store,
                            attack = true,
                            reset = true,
                        },
                        Delay(0.3f)
                    )
                );
            });

    /// <summary>Pays its hits back in lasers.</summary>
    public static Enemy LaserGolem(string name) =>
        GolemBody(name)
            .With(body => body.AddLaser())
            .Tree(brain =>
            {
                var store = brain.Body.Root[EnemyLayout.GolemHitCounter].Require<_Sc_GolemAttacksCounter>();
                (store.mode, store.oneLaserCap, store.maxLaserToCast) = (1, 4, 4);
                var lasers = brain.Variables.Int("lasers");
                brain.OnDeath(new BDT_GoldemAttkSettings { _golemAttk = store, reset = true });
                return GolemFight(
                    brain,
                    Sequence(
                        new BDT_GoldemAttkSettings
                        {
                            _golemCounter = store,
                            countLaser = true,
                            laserToShoot = lasers,
                        },
                        Repeat(lasers, brain.Laser(0.35f))
                    )
                );
            });

    private const int GolemSlamStart = 3,
        GolemSlam = 4,
        GolemSlamEnd = 5,
        GolemGatherStart = 6,
        GolemGather = 7,
        GolemRelease = 8,
        GolemReleaseEnd = 9;

    private static Enemy Charger(string name) =>
        Enemy
            .Walker(name, 75, 11)
            .Rig(8, 6)
            .Timing(0.75f, loop: Move.Dash)
            .MadeOf(Substance.Stone)
            .Gun(Volley.Ring(SlowShotSpeed) with { Step = 38, Turn = 180, Tune = gun => gun.isZodavido = true })
            .With(body =>
            {
                body.Death.isZodavido = body.Stun.isZodavido = body.State.isZodavido = true;
                body.HurtBox.Require<_Sc_Pushback>().canBePushback = false;
                body.AddAimLine(EnemyLayout.Sockets);
                body.Root.Ensure(EnemyLayout.ZodavidoEffects, "Effects");
                var horn = body.Root.Ensure(EnemyLayout.ZodavidoBumpSensor, "Horn");
                horn.Layer = Layers.Sensor;
                horn.Add(new CircleCollider { Radius = 0.6f, IsTrigger = true });
                horn.Add(
                    new _Sc_collisionZodavido
                    {
                        tag1 = Tags.Wall,
                        tag2 = Tags.Door,
                        tag3 = Tags.Hole,
                    }
                );
            });

    private static Node Charge(Brain brain, float windUp, bool shrapnel)
    {
        const float LockSeconds = 0.3f;
        var body = brain.Body;
        var horn = body.Root[EnemyLayout.ZodavidoBumpSensor];
        var bump = horn.Require<_Sc_collisionZodavido>();
        // The charge follows the lane as it was locked, not the target.
        var ahead = body.Aim.AddChild("Ahead", new Vector2(10, 0));
        var wall = new BDT_setChargePoint
        {
            spawnPoint = body.Aim,
            playerTarget = ahead,
            destination = brain.Spot,
            laserRange = 250,
            myLayerMask = Masks.Obstacles,
            tagToDetect = Tags.Wall,
            tagToDetect2 = Tags.Door,
            tagToDetect3 = Tags.Hole,
            tagToDetect4 = Tags.Chest,
        };
        var dust = body.Marker.AddChild("Dust", body.Feet).Off().Wake(FxColor.Dust, 4).SpeedLines(FxColor.Dust, 10);
        var snout = body.Aim.AddChild("Snout", new Vector2(body.Look.Radius + 0.3f, 0));
        var rush = Showing(
            dust,
            new BDT_CopyRotation { objectToCopy = body.Aim, targetObject = dust },
            new BDT_setLaserRange { anchor1 = snout, target = horn },
            new BDT_ZodavidoStuck { _scaruColl = bump, setter = true },
            Pose(EnemyStates.AttackLoop),
            Race(
                Dash(brain.Spot, brain.ChargeSpeed, body.Look.Radius + 0.5f, timeout: 1.8f),
                UntilSuccess(new BDT_ZodavidoStuck { _scaruColl = bump })
            )
        );
        return Sequence(
            Stop(),
            Pose(EnemyStates.Shoot),
            Sound(Sounds.EnemyCharge),
            brain.Lane(26, windUp, Delay(windUp - LockSeconds), brain.Locked(Delay(LockSeconds))),
            brain.Locked(
                Selector(wall, brain.PickSpotAhead(60)),
                rush,
                Effect(EnemyPools.Crash, horn),
                brain.Jolt(-0.25f, 0.2f),
                Sound(Sounds.EnemySlam),
                Shake(0.8f),
                shrapnel ? brain.Fire(0) : Succeed(),
                brain.Pause(0.15f)
            )
        );
    }

    private static Node Dazed(Brain brain) =>
        Showing(
            brain.Body.Marker.AddChild("Dazed", brain.Body.Head).Off().Dizzy(FxColor.Gold),
            brain.Locked(Pose(EnemyStates.Recover), Delay(1.2f))
        );

    private static Enemy GolemBody(string name) =>
        Enemy
            .Walker(name, EliteHealth, SlowSpeed)
            .Rig(10, 10.5f, Motion.Heavy)
            .Timing(1)
            .MadeOf(Substance.Stone)
            .Driven<_Sc_GolemAnimState, BDT_setGolemState>(
                Move.Idle,
                Move.Walk,
                Move.Stun,
                Move.WindUp,
                Move.Slam,
                Move.Recover,
                Move.WindUp,
                Move.Cast,
                Move.Shoot,
                Move.Recover
            )
            .With(body =>
            {
                var root = body.Root;
                body.Health.absorbsHits = body.Stun.isZodavido = true;
                body.State.charmResistance = 2;
                body.Rig.Data!.Clip("attack1Loop", Move.Slam, GolemLeap);
                body.HurtBox.Require<_Sc_Pushback>().canBePushback = false;
                root.Ensure(EnemyLayout.GolemAbsorbSign, "Absorbing")
                    .Off()
                    .Shifted(bubble => bubble.Dome(FxColor.Arcane, 21), offset: new(0, 2));
                root.Ensure(EnemyLayout.GolemHitCounter, "Hit counter").Add<_Sc_GolemAttacksCounter>();
                var sign = body.AddSign(root.Ensure(EnemyLayout.GolemWarningSign, "Slam sign"), EnemyPools.SlamSize);
                sign.manualGrow = true;
                root.Require<_Sc_GolemAnimState>()._attkSign = sign;
            });

    private static Node GolemFight(Brain brain, Node payBack)
    {
        var root = brain.Body.Root;
        var slam = Sequence(
            Stop(),
            brain.Drive(GolemSlamStart),
            Sound(Sounds.EnemyGrowl),
            Delay(_Sc_GolemAnimState.SignSeconds - GolemLeap * SlamLanding),
            brain.Drive(GolemSlam),
            Delay(GolemLeap * SlamLanding),
            new BDT_SpawnEnemyHitbox { objectToSpawn = EnemyPools.Slam, target = root[EnemyLayout.GolemWarningSign] },
            Delay(0.5f),
            brain.Drive(GolemSlamEnd),
            Delay(0.5f)
        );
        var gather = Showing(
            root[EnemyLayout.GolemAbsorbSign],
            Stop(),
            brain.Drive(GolemGatherStart),
            Sound(Sounds.EnemyShield),
            Delay(0.5f),
            brain.Drive(GolemGather),
            Delay(0.7f)
        );
        return Selector(
            Sequence(brain.CloseIn(11, limit: 2.5f), slam),
            Sequence(brain.CloseIn(55), gather, payBack, brain.Drive(GolemReleaseEnd), Delay(0.6f))
        );
    }
}
