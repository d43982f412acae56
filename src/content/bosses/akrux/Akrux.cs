/*
 * Declares a walking mini-boss and its room, and builds the behaviour tree of its fight. Kinds
 * describes the body and its four guns, AddParts hangs components and clips on it, and Fight joins
 * the branches made by PlantTurret, ChargedShell and Burst. A round plants a turret if the check
 * allows it, makes one of two attacks and walks to a new spot. The methods that return nodes run
 * while the tree is built; what has to happen during play belongs in nodes or in the lambdas given
 * to them.
 */
using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The gunner of the Star Engine: a walking observatory that plants laser turrets and fires across their beams.</summary>
public sealed class Akrux : IEnemyTable, IRoomTable
{
    public const string Name = "akrux";
    public const string Map = "engine/miniboss-akrux";

    /// <summary>
    /// Positions in the body's list of guns, so they must keep the order of the Gun calls in Kinds.
    /// A gun inserted before another shifts what Fire shoots.
    /// </summary>
    private const int Mortar = 0,
        FlankMortars = 1,
        Barrels = 2,
        Fan = 3;
    private const float WindUpSeconds = 0.7f;
    /// <summary>
    /// The heat, the tell and the aimed lane of the shell share this length. AimedLane holds the
    /// lane still for its last 0.45 s, so it follows the target for 1.1 - 0.45 = 0.65 s; a value
    /// below 0.45 would make that delay negative.
    /// </summary>
    private const float ShellSeconds = 1.1f;

    // Near enough for the player to keep ahead of the beam on foot.
    private const float TurretDistance = 13;

    private static readonly Volley Shell = new(1, Speed: 36)
    {
        Size = 2.8f,
        Bounces = 1,
        Range = 130,
        Sound = Sounds.ShellShot,
        Tune = gun => (gun.bulletOndestruction, gun.bulletsOnDestroyChance, gun.sizeMultiplierSpread) = (true, 100, 1),
    };

    /// <summary>
    /// The moves pair with the driver's states by position, which is why WindUp and Recover are
    /// listed once for each weapon. The flank gun copies Shell, so it keeps its speed, range and
    /// Tune; it has no sound because it fires right after the mortar.
    /// </summary>
    public IEnumerable<Enemy> Kinds =>
        [
            Enemy
                .Walker(Name, Balance.Bosses.MiniBossHealth, SlowSpeed + 2)
                .Rig(16, 16, Motion.Heavy, sheet: "creatures/boss-akrux")
                .Timing(WindUpSeconds)
                .MadeOf(Substance.Metal)
                .AsMiniBoss(BossId.Akrux)
                .Driven<_Sc_AkruxAnimState, BDT_AkruxSetState>(
                    Move.Idle,
                    Move.Walk,
                    Move.Slam,
                    Move.WindUp,
                    Move.Cast,
                    Move.Shoot,
                    Move.Recover,
                    Move.WindUp,
                    Move.Shake,
                    Move.Recover,
                    Move.Stun,
                    Move.Spawn,
                    Move.Still
                )
                .Gun(Shell)
                .Gun(Shell with { Shots = 2, Step = 70, Bounces = 0, Size = 2, Sound = null })
                .Gun(
                    new(1, Speed: 44)
                    {
                        Bursts = 24,
                        BurstDelay = 0.09f,
                        Scatter = 6,
                        Sound = Sounds.EnemyRapidShot,
                    }
                )
                .Gun(new(4, 30, SlowShotSpeed) { Bursts = 3, BurstDelay = 0.8f })
                .With(AddParts)
                .WholeTree(Fight),
        ];

    public void Register(RoomCatalog rooms) => rooms.Furnish(Map, room => room.AddBoss(Name));

    private static void AddParts(EnemyBody body)
    {
        body.Root.Add<_Sc_BossSateliteLists>();
        body.Root.Add<_Sc_AkruxTurretCoolDown>();
        body.Aim.Add(new PointBlank(body));
        body.Rig.Data!.Clip(
                new RigClip("patateLoop", Move.Cast, 0.5f) { Strength = 0.5f }
                    .Turn("cannon", (0, -20))
                    .Scale("cannon", (0, 1.05f), (0.5f, 1.15f), (1, 1.05f))
            )
            .Clip(
                new RigClip("patateTir", Move.Shoot, 0.35f) { Strength = 1.5f }.Turn(
                    "cannon",
                    (0, -20),
                    (0.3f, 12),
                    (1, 0)
                )
            )
            .Clip(
                new RigClip("rafaleLoop", Move.Shake, 0.18f) { Strength = 0.4f }.Shift(
                    "gun",
                    (0, 0, 0),
                    (0.2f, -0.9f, 0),
                    (1, 0, 0)
                )
            );
    }

    private static Node Fight(Brain brain)
    {
        // The death steps are copied into the tree while BossFight builds it, so this has to come
        // before the call to MiniBossFight. A step added afterwards would not run.
        brain.OnDeath(new BDT_clearSatelites { isAkrux = true, idToSend = _Sc_BossSateliteLists.Turrets });
        var heat = AddHeat(brain.Body);
        // Succeed lets the round go on to an attack when the turret check fails. PickStageSpot
        // then keeps the draw whose distance from the target is closest to 32: of two spots 20 and
        // 30 away it takes the second, which misses by 2 and not by 12.
        var round = Sequence(
            Succeed(new BDT_CallAkruxTurret { isCheck = true }, Named("turret", PlantTurret(brain))),
            OneOf(("shell", ChargedShell(brain, heat.Mortar)), ("burst", Burst(brain, heat.Barrels))),
            brain.PickStageSpot(32),
            brain.WalkToSpot(limit: 1.6f),
            brain.Pause(0.2f)
        );
        return brain.MiniBossFight(Sounds.AkruxHorn, brain.Drive("spawn"), round, brain.Drive("death"));
    }

    private static Node PlantTurret(Brain brain)
    {
        // Made once with the tree and moved for each turret. The move must follow PickStageSpot,
        // which writes the Spot it reads, and precede the call that uses the site.
        var site = brain.Body.Marker.AddChild("Turret site");
        return Sequence(
            Sound(Sounds.EnemySummon),
            brain.Hold("launch", 0.55f),
            brain.PickStageSpot(TurretDistance),
            Do(() => site.Position = brain.Spot.Value),
            new BDT_CallAkruxTurret { turretDestination = site },
            Effect(EnemyPools.Crash, site),
            Delay(0.4f),
            brain.Pause(1.2f)
        );
    }

    // Heat gathers at the mouth of the weapon that is about to fire. Both change sides when he turns.
    private static (Entity Mortar, Entity Barrels) AddHeat(EnemyBody body)
    {
        Entity Heat(float seconds) =>
            body
                .Marker.AddChild("Heat")
                .Off()
                .Charge(FxColor.Fire, 14, seconds)
                .Glow(FxColor.Fire, 12, SortingLayer.FX);
        Entity Mouth(float x, float y) => body.Marker.AddChild("Mouth", new(x, y));
        // Each heat is charged for as long as its own tell, 1.1 s and 0.7 s. The barrels' heat
        // takes the one canon slot of the state, so the mortar's needs a separate component to
        // swap its mouths.
        var (mortar, barrels, state) = (Heat(ShellSeconds), Heat(WindUpSeconds), body.State);
        (state.changeCanonPosition, state.canon, state.socketRight, state.socketleft) = (
            true,
            barrels,
            Mouth(11.5f, 2),
            Mouth(-11.5f, 2)
        );
        state._arsenalPosition = body.Root.Add(
            new _Sc_SetArsenalPosition { weaponTable = [new("shell", mortar, Mouth(10, 9.5f), Mouth(-10, 9.5f))] }
        );
        return (mortar, barrels);
    }

    /// <summary>
    /// The delay after the shot equals the 0.35 s of the patateTir clip, so the kick plays out
    /// before the recovery. At half health or less the two flank shells join in, which makes three.
    /// </summary>
    private static Node ChargedShell(Brain brain, Entity heat) =>
        Sequence(
            brain.Hold("patateStartup", 0.4f),
            brain.Drive("patateLoop"),
            Showing(heat, Parallel(brain.Tell(ShellSeconds, Sounds.ShellLoad), brain.AimedLane(36, ShellSeconds))),
            brain.Drive("patateTir"),
            brain.Fire(Mortar),
            brain.WhenWounded(brain.Fire(FlankMortars)),
            Shake(1.2f),
            Delay(0.35f),
            brain.Hold("patateRecover", 0.6f)
        );

    // The line along which the burst will start flares just before it does.
    private static Node Sighting(Brain brain)
    {
        const float FlareSeconds = 0.2f;
        var line = brain.Body.AddAimLine(EnemyLayout.AimLine);
        // The cleanup sits in Finally so that the line also goes out when death cuts the branch
        // short. The line shows for the 0.7 s tell and then for a 0.2 s flare.
        return Finally(
            () => line.activate(false),
            new BDT_ActivateLineRenderer { activate = true },
            brain.Tell(WindUpSeconds),
            new BDT_ActivateLineRenderer { time = FlareSeconds },
            Delay(FlareSeconds)
        );
    }

    /// <summary>
    /// Both guns start together. The barrels' 24 bursts, 0.09 s apart, last about 2.1 s and the
    /// fan's three about 1.6 s, so the fan ends first.
    /// </summary>
    private static Node Burst(Brain brain, Entity heat) =>
        Sequence(
            brain.Drive("rafaleStartup"),
            Showing(heat, Sighting(brain)),
            brain.Drive("rafaleLoop"),
            brain.Creeping(1.6f, Parallel(brain.Fire(Barrels), brain.WhenWounded(brain.Fire(Fan)))),
            brain.Hold("rafaleRecover", 0.7f)
        );
}
