using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The duellist of the Star Engine: a crane who never walks, but dashes, thrusts, slashes and throws stars of light.</summary>
public sealed class Zibal : IEnemyTable, IRoomTable, IPoolTable
{
    public const string Name = "zibal";
    public const string Map = "engine/miniboss-zibal";

    private const string Whirl = "zibalWhirl";
    private const string WhirlCuts = "zibalWhirlCuts";
    private const string Cut = "zibalCut";
    private const int CrescentTip = 0,
        CrescentWings = 1,
        Wake = 2,
        Stars = 3,
        Sparks = 4;
    private const float WhirlSize = 30;
    private const float WhirlWarning = 0.75f;
    private const float BladeRadius = 2.6f;
    private const float DashSpeed = 95;
    private const float DashLength = 30;
    private const float ThrustLength = 60;
    private const float ThrowingDistance = 36;

    public IEnumerable<Enemy> Kinds =>
        [
            Enemy
                .Walker(Name, Balance.Bosses.MiniBossHealth, FastSpeed)
                .Rig(9, 18, Motion.Heavy, 0.88f, "creatures/boss-zibal")
                .Timing(0.5f)
                .MadeOf(Substance.Metal)
                .AsMiniBoss(BossId.Zibal)
                .Driven<_Sc_zibalAnimState, BDT_ZibalSetState>(
                    Move.Idle,
                    Move.WindUp,
                    Move.Dash,
                    Move.Attack,
                    Move.Recover,
                    Move.WindUp,
                    Move.Shake,
                    Move.Attack,
                    Move.Dash,
                    Move.Recover,
                    Move.WindUp,
                    Move.Attack,
                    Move.Recover,
                    Move.Jump,
                    Move.Bounce,
                    Move.Cast,
                    Move.Shoot,
                    Move.Recover,
                    Move.Stun,
                    Move.Spawn,
                    Move.Still
                )
                .Gun(new(5, 7, 34) { Sound = Sounds.HeavySlash })
                .Gun(new(2, 44, 31) { Sound = null })
                .Gun(new(2, 180, 13) { Range = 36, Sound = null })
                .Gun(VirivavoPools.Shurikens(3, step: 55, reach: 24))
                .Gun(Volley.Ring(SlowShotSpeed))
                .With(body => AddSwordplay(body.Rig.Data!))
                .WholeTree(Fight),
        ];

    public void Register(RoomCatalog rooms) => rooms.Furnish(Map, room => room.AddBoss(Name));

    public void Register(PoolCatalog pools)
    {
        pools.Effect(Whirl, EnemyPools.Strike("Whirl", WhirlSize, WhirlWarning, WhirlCuts, Sounds.BladeStrike));
        pools.Effect(
            WhirlCuts,
            fx =>
            {
                for (int i = 0; i < 3; i++)
                    fx.AddChild("Cut").Slash(FxColor.Hostile, WhirlSize).LocalAngle = 120 * i;
                fx.Shockwave(FxColor.Hostile, WhirlSize);
            }
        );
        pools.Effect(Cut, fx => fx.Slash(FxColor.Hostile, 24));
    }

    private static void AddSwordplay(RigData figure)
    {
        // The sword is drawn pointing this far above level.
        const float Guard = 48;
        RigClip Levelled(string state, Move move, float reach) =>
            new RigClip(state, move, 0.3f) { Strength = 0.35f }
                .Turn("sword", (0, -Guard))
                .Shift("arm-near", (0, reach, 0))
                .Turn("chest", (0, -4 * reach))
                .Turn("sword", (0, 4 * reach))
                .Turn("leg-near", (0, -28))
                .Turn("leg-far", (0, 24));
        figure
            .Clip("shurikenStartup", Move.Jump, strength: 0.6f)
            .Clip(Levelled("estocCharge", Move.Shake, -1.5f))
            .Clip(Levelled("estocAttack", Move.Attack, 2))
            .Clip(Levelled("estocLoop", Move.Dash, 2))
            .Clip(new RigClip("slashLoop", Move.Attack, 0.4f).Turn("sword", (0, 50), (0.25f, -70), (1, 0)))
            .Clip(new RigClip("dashAttack", Move.Attack, 0.35f).Turn("sword", (0, 0), (1, -360)))
            .Clip(
                new RigClip("shurikenLoop", Move.Shoot, 0.4f)
                    .Turn("arm-far", (0, -80), (0.3f, 60), (1, 0))
                    .Scale("ring", (0.2f, 1), (0.3f, 0), (1, 1))
            );
    }

    private static Node Fight(Brain brain)
    {
        brain.ChargeSpeed.Value = DashSpeed;
        var round = Sequence(
            OneOf(
                ("dash", Sequence(DashAndWhirl(brain), brain.WhenWounded(DashAndWhirl(brain)))),
                ("thrust", Thrust(brain)),
                ("slash", Sequence(Several(2, 4, Slash(brain)), brain.Hold("slashRecover", 0.6f))),
                ("shurikens", Shurikens(brain))
            ),
            brain.Pause(0.6f)
        );
        return brain.MiniBossFight(Sounds.ZibalChallenge, brain.Drive("spawn"), round, brain.Drive("death"));
    }

    private static Node DashAndWhirl(Brain brain) =>
        Sequence(
            brain.Drive("dashStartup"),
            Sound(Sounds.EnemyCharge),
            brain.AimedLane(DashLength, 0.75f),
            brain.Locked(brain.Drive("dashDeplacement"), Rush(brain, DashLength)),
            brain.StrikeHere(Whirl),
            brain.Hold("dashStartup", WhirlWarning),
            brain.Hold("dashAttack", 0.35f),
            brain.Hold("dashRecover", 0.5f)
        );

    private static Node Thrust(Brain brain) =>
        Sequence(
            Sound(Sounds.BladeSummon),
            brain.Hold("estocStartup", 0.3f),
            brain.Drive("estocCharge"),
            ShowingTheWay(brain, brain.AimedLane(DashLength, 0.9f)),
            brain.Locked(
                Sound(Sounds.BladeStrike),
                brain.Hold("estocAttack", 0.06f),
                brain.Drive("estocLoop"),
                Race(Rush(brain, ThrustLength), Forever(brain.Fire(Wake), Delay(0.1f))),
                Shake(0.8f),
                brain.WhenWounded(brain.Fire(Sparks)),
                brain.Hold("estocRecover", 1)
            )
        );

    private static Node Slash(Brain brain)
    {
        var edge = brain.Body.Aim.AddChild("Edge", new Vector2(3, 0));
        return Sequence(
            brain.Drive("slashStartup"),
            brain.Tell(0.55f),
            brain.Drive("slashLoop"),
            Do(() => Effects.PlayAt(Cut, edge)),
            brain.Fire(CrescentTip, CrescentWings),
            Delay(0.3f)
        );
    }

    // Each star brakes on its way to the player, and fires a cross of beams from there.
    private static Node Shurikens(Brain brain)
    {
        Node Throw() =>
            Sequence(
                brain.Drive("shurikenInvoc"),
                brain.Tell(0.5f, Sounds.BladeSummon),
                brain.Drive("shurikenLoop"),
                brain.Fire(Stars),
                Delay(0.3f)
            );
        var leapAway = Sequence(
            brain.PickStageSpot(ThrowingDistance),
            brain.Drive("shurikenStartup"),
            Sound(Sounds.EnemyJump),
            Delay(0.2f),
            brain.DashToSpot(0.6f),
            Effect(EnemyPools.Dust, brain.Body.Marker),
            brain.Hold("shurikenLanding", 0.4f)
        );
        var crowded = new BDT_CheckDistance
        {
            object1 = brain.Body.Root,
            object2 = brain.Target,
            limitDistance = ThrowingDistance,
        };
        return Sequence(
            Succeed(crowded, leapAway),
            Throw(),
            brain.WhenWounded(Throw()),
            brain.Hold("shurikenRecover", 0.5f),
            brain.Pause(1.2f)
        );
    }

    // The thrust goes further than a lane can be seen.
    private static Node ShowingTheWay(Brain brain, Node steps)
    {
        var line = brain.Body.Marker.AddChild("Thrust line").AsWallLine(brain.Body.Aim);
        line.setSignColo(goRed: true);
        return Finally(() => line.manualStart(active: false), Do(() => line.manualStart(active: true)), steps);
    }

    /// <summary>Dashes along the aim with the sword out, and stops short of whatever is in the way.</summary>
    private static Node Rush(Brain brain, float length)
    {
        var body = brain.Body;
        var obstacle = body.Marker.AddChild("Obstacle");
        void PickEnd() =>
            brain.Spot.Value = body.Aim.ToWorld(
                new(Math.Clamp(body.Aim.DistanceTo(obstacle) - body.Reach, 0, length), 0)
            );
        // A boss's body does not hurt to touch.
        var blade = body
            .Aim.AddChild("Blade", new Vector2(2, 0))
            .Off()
            .Behind(wind => wind.Trail(FxColor.Hostile.Faded(0.6f), 5, 0.25f, core: 0))
            .Wake(FxColor.Arcane, 6);
        blade.AsEdge(new CircleCollider { Radius = BladeRadius }).enemyHealth = body.Health;
        return Showing(
            blade,
            new BDT_BossCharge
            {
                origin = body.Aim,
                laserlayerMask = Masks.Obstacles,
                target = obstacle,
            },
            Do(PickEnd),
            Succeed(Dash(brain.Spot, brain.ChargeSpeed, 1.5f, timeout: 1.2f * length / DashSpeed)),
            Stop()
        );
    }
}
