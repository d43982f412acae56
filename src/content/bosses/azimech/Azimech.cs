/*
 * Declares a flying mini-boss, its drones and its room, and builds the tree of its fight. Guns
 * come from two places, first the Gun calls in Kinds and then AddParts, and the attack branches
 * pick them by number. Fight draws one of four attacks a round, then moves her to a new spot.
 * Register readies the room's summoner, which the swarm attack relies on.
 */
using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The hive of the Star Engine: a moth queen who fills her room with orbs, nets, waves and drones.</summary>
public sealed class Azimech : IEnemyTable, IRoomTable
{
    public const string Name = "azimech";
    public const string Map = "engine/miniboss-azimech";

    /// <summary>
    /// Orb and FlankOrbs are the guns of Kinds; Net is the first that AddParts adds, and the four
    /// rings follow as 3 to 6. A new gun anywhere but at the end means renumbering these and
    /// WaveGuns.
    /// </summary>
    private const int Orb = 0,
        FlankOrbs = 1,
        Net = 2;
    private const int SwarmSize = 4;
    private const float WindUpSeconds = 0.7f;

    // Four rings of five, which make one of twenty.
    private static readonly int[] WaveGuns = [3, 4, 5, 6];

    private static readonly Volley SideFiring = new(1, Speed: 26)
    {
        Sound = Sounds.BossOrbLaunch,
        Tune = gun => (gun.isAzimechOrb, gun.sideBullets, gun.sizeMultiplierSpread) = (true, true, 1),
    };

    public IEnumerable<Enemy> Kinds =>
        [
            Enemy
                .Flyer(Name, Balance.Bosses.MiniBossHealth, RegularSpeed)
                .Rig(13, 19, Motion.Hovering, 0.92f, "creatures/boss-azimech")
                .Timing(WindUpSeconds)
                .MadeOf(Substance.Crystal)
                .AsMiniBoss(BossId.Azimech)
                .Driven<_Sc_azimechAnimstate, BDT_AzimechAnimState>(
                    Move.Idle,
                    Move.Cast,
                    Move.WindUp,
                    Move.Cast,
                    Move.Shoot,
                    Move.Recover,
                    Move.WindUp,
                    Move.Shake,
                    Move.Recover,
                    Move.WindUp,
                    Move.Cast,
                    Move.Recover,
                    Move.Stun
                )
                .Gun(SideFiring)
                .Gun(SideFiring with { Shots = 2, Step = 150, Sound = null })
                .With(AddParts)
                .WholeTree(Fight),
            AzimechBrood.Drone,
        ];

    public void Register(RoomCatalog rooms) =>
        rooms.Furnish(
            Map,
            room =>
            {
                room.AddBoss(Name);
                // The summoner finds the drone by name, so this must be the name under which the
                // drone in Kinds is declared.
                var hive = room.Entity[RoomLayout.MinionSummoner].Require<_Sc_SpawnMinions>();
                (hive.minionName, hive.maxMinions) = (AzimechBrood.DroneName, SwarmSize);
            }
        );

    private static void AddParts(EnemyBody body)
    {
        body.Root.Add<_Sc_BossSateliteLists>();
        body.Aim.Add(new PointBlank(body));
        var links = body.Root.Add<_Sc_StoredEnemyProjToLink>();
        // This volley is built for each body and not kept in a static field, because its Tune
        // captures the link component of that body.
        body.AddGun(
            new(3, 24, 20)
            {
                Sound = Sounds.EnemyMagicShot,
                Tune = gun => (gun.isAzimechChainedDrone, gun.storeForchain, gun._linkinScript) = (true, true, links),
            }
        );
        foreach (var ring in Volley.Rings(WaveGuns.Length, SlowShotSpeed))
            body.AddGun(ring with { Range = 70 });
    }

    private static Node Fight(Brain brain)
    {
        // Calls for drones are cancelled before the living ones are cleared, so that none can
        // arrive after the clearing. Both steps must be registered before MiniBossFight builds the
        // tree.
        brain.OnDeath(new BDT_CallMinions { isCancel = true });
        brain.OnDeath(new BDT_clearSatelites { isAzimech = true, idToSend = _Sc_BossSateliteLists.Minions });
        // A net attack casts two nets, or three at half health or less. CastNet is called twice so
        // that each place in the tree has nodes of its own.
        var round = Sequence(
            OneOf(
                ("orbs", Orbs(brain)),
                ("net", Sequence(Repeat(2, CastNet(brain)), brain.WhenWounded(CastNet(brain)))),
                ("swarm", Swarm(brain)),
                ("wave", Waves(brain))
            ),
            brain.PickStageSpot(30),
            brain.WalkToSpot(limit: 1.4f),
            brain.Pause(0.2f)
        );
        return brain.MiniBossFight(Sounds.AzimechShriek, brain.Drive("launch"), round, brain.Drive("death"));
    }

    private static Node Orbs(Brain brain) =>
        Sequence(
            brain.Hold("projSideStartup", 0.4f),
            Repeat(
                2,
                brain.Drive("projSideLoop"),
                brain.Tell(0.9f, Sounds.BossOrbCharge),
                brain.Drive("projSideLaunch"),
                brain.Fire(Orb),
                brain.WhenWounded(brain.Fire(FlankOrbs)),
                Delay(0.5f)
            ),
            brain.Hold("projSideRecover", 0.6f)
        );

    /// <summary>
    /// Linking has to come after the shots, since it works on those that the net gun has stored.
    /// The short delay gives them time to leave.
    /// </summary>
    private static Node CastNet(Brain brain) =>
        Sequence(
            brain.Drive("launch"),
            brain.Tell(WindUpSeconds),
            brain.Fire(Net),
            Delay(0.05f),
            new BDT_CallProjToChain(),
            brain.Pause(0.6f)
        );

    /// <summary>
    /// The check comes first, so a refused swarm costs no wind-up. Its failure fails OneOf and with
    /// it the round, which skips the walk; the loop in BossFight then waits 0.1 s and starts a new
    /// round.
    /// </summary>
    private static Node Swarm(Brain brain) =>
        Sequence(
            new BDT_CallMinions { isCheck = true },
            Sound(Sounds.EnemyScreech),
            brain.Hold("essaimStartup", WindUpSeconds),
            Sound(Sounds.EnemySummon),
            new BDT_CallMinions(),
            brain.Hold("essaimLoop", 1.3f),
            brain.Hold("essaimRecover", 0.6f)
        );

    private static Node Waves(Brain brain)
    {
        const float Gathering = 0.9f;
        // A local function, so that both repeats get fresh nodes. Each wave fires all four rings
        // at once, 0.7 s apart: three waves take 2.1 s, and the two more of a wounded boss bring
        // it to 3.5 s.
        Node Wave() => Sequence(brain.Fire(WaveGuns), Shake(0.5f), Delay(0.7f));
        return Sequence(
            brain.Drive("vagueStartup"),
            Sound(Sounds.RuneCharge),
            Showing(
                brain.Body.Marker.AddChild("Gathering").Off().Charge(FxColor.Hostile, 30, Gathering),
                Delay(Gathering)
            ),
            brain.Drive("vagueCharge"),
            Repeat(3, Wave()),
            brain.WhenWounded(Repeat(2, Wave())),
            brain.Hold("vagueRecover", 0.7f)
        );
    }
}
