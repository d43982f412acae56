/*
 * Builds small enemies through a chain on `Enemy` that sets health, speed, rig and guns, then
 * hands over lambdas for the body and the behaviour tree. What a `With` step adds to the body root
 * is fetched by the tree through `Require`, so it has to be there first. The tree steps talk to
 * each other through the brain's shared values: one step writes `Spot`, and the walk, dash or leap
 * after it reads it. Clean-ups go through `Finally`, so that a stun or death in mid-attack still
 * restores the hurt box. `Magpie` supplies a whole tree with its own guards for escape, death and
 * status.
 */
using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The small, quick kinds.</summary>
public static class Vermin
{
    /// <summary>Darts about over floor and holes alike, and stings in passing.</summary>
    public static Enemy Wasp(string name, int stings = 1, float stingSpeed = 30)
    {
        // The position of `Move.WindUp` in the move list given to `Driven` below, counted from
        // zero. `Drive` passes this number straight to the driver, while `Stand` and `Walk` look
        // their move up in the list, so reordering the list means changing this too.
        const int Sting = 3;
        // The spokes end 14 out (18 - 4) while the wall ray is given the full 18, which leaves a
        // margin of 4 between a dart's end and a wall that the ray just misses.
        const float Step = 18,
            ShortOfWall = 4;
        return Enemy
            .Flyer(name, 28, 24)
            .Rig(5, 7, Motion.Hovering)
            .MadeOf(Substance.Metal)
            .Driven<_Sc_WaspAnimator, BDT_waspSetState>(Move.Idle, Move.Walk, Move.Stun, Move.WindUp)
            .Gun(
                new(stings, 18, stingSpeed)
                {
                    Size = 0.9f,
                    Range = 60,
                    Sound = Sounds.EnemyRapidShot,
                }
            )
            .Tree(brain =>
            {
                // Eight spokes lie 45 degrees apart, so the even indices 0, 2, 4 and 6 used below
                // are the right, up, left and down ones. Another count would break that mapping.
                var ways = brain.Body.Compass(8, Step - ShortOfWall);

                // Its darts are shorter where there is little room.
                var dart = new BDT_RandomMoveDirection
                {
                    directionTable = ways,
                    hasRandomRange = true,
                    testLaserRange = 200,
                    spawnPointR = ways[0].spawnPoint,
                    spawnPointU = ways[2].spawnPoint,
                    spawnPointL = ways[4].spawnPoint,
                    spawnPointD = ways[6].spawnPoint,
                    maxDistance = Step,
                    offsetSpawnpoint = ShortOfWall,
                    spawnpoints = ways.ConvertAll(way => way.destination),
                    laserRange = Step,
                    myLayerMask = Masks.Walls,
                    tagToDetect = Tags.Wall,
                    canWalkback = false,
                    finalDestination = brain.Spot,
                };
                // `Succeed` swallows a failed pick: if no spot 13 clear of the player turns up
                // within 0.12 seconds, that dart is skipped and the sequence goes on. `CloseIn` is
                // not wrapped, so without a line to the target the run fails there and no sting is
                // wound up.
                return Sequence(
                    Repeat(2, Succeed(brain.SpotClearOfPlayer(dart, 13), brain.WalkToSpot(0.7f)), brain.Pause(0.15f)),
                    brain.KeepAway(14),
                    brain.CloseIn(28),
                    Stop(),
                    brain.Drive(Sting),
                    brain.Tell(WindUp),
                    brain.Fire(0),
                    brain.Pause(0.3f)
                );
            });
    }

    /// <summary>The slime: leaps down a marked lane, and splashes a ring of slow shots where it lands.</summary>
    public static Enemy Hopper(string name)
    {
        // `Flight` sets the clip length, the leap's speed, its time limit and its delay, so they
        // change together. `Crouch` has to stay above 0.2, because the lane's first delay is what
        // remains after the 0.2 seconds of held aim.
        const float Leap = 17,
            Crouch = 0.55f,
            Flight = 0.5f;
        return Enemy
            .Walker(name, 45, 9)
            .Rig(6, 5.5f)
            .Timing(Crouch, 0.5f, Move.Recover)
            .MadeOf(Substance.Flesh)
            .Gun(Volley.Ring(14) with { Range = 26, Sound = Sounds.EnemySpit })
            .With(body => body.Rig.Data!.Clip(new RigClip("attackLoop", Move.Jump, Flight)))
            .Tree(brain =>
            {
                var body = brain.Body;
                body.Death.isSlime = true;
                var (offset, size) = (body.HurtBox.Offset, body.HurtBox.Size);
                // The forms are chosen by index: 0 at rest, 1 in the air. The leaping box is 3
                // taller with its centre 1.5 higher, so it grows upwards only and its lower edge
                // stays put.
                var shapes = body.HurtBox.Entity.Add(
                    new _Sc_SetColliderEnemy
                    {
                        formTable =
                        [
                            new("sitting", offset, size),
                            new("leaping", offset + new Vector2(0, 1.5f), size + new Vector2(0, 3)),
                        ],
                    }
                );
                // 17 / 0.5 gives 34, the speed that covers the leap in exactly the flight time. It
                // replaces the brain's default charge speed, and `Dash` reads it from the shared
                // variable.
                brain.ChargeSpeed.Value = Leap / Flight;
                // Runs as the clean-up of the flight, also when a stun or death cuts the leap
                // short. Otherwise the slime would stay airborne, with the tall hurt box.
                void Land()
                {
                    body.Health.isAirborne = false;
                    shapes.setNewParametres(0);
                }
                // The dash counts as arrived within 0.5 of the spot, so it can end slightly early,
                // after about 16.5 / 34 = 0.49 seconds. The parallel delay keeps the slime
                // airborne for the whole flight, in step with the clip.
                var flight = Finally(
                    Land,
                    brain.PickSpotAhead(Leap),
                    new BDT_SetAsAirBorne { setAirborneAs = true },
                    new BDT_CallCollidersettings { _setColliderEnemy = shapes, formId = 1 },
                    Pose(EnemyStates.AttackLoop),
                    Sound(Sounds.EnemyJump),
                    Parallel(Dash(brain.Spot, brain.ChargeSpeed, 0.5f, Flight), Delay(Flight))
                );
                // The aim follows the target for the first 0.35 seconds of the crouch and is held
                // for the last 0.2. It is held again through the flight, whose spot is picked
                // along the aim only at take-off, so the leap goes down the lane that was shown.
                return Sequence(
                    brain.CloseIn(30),
                    Stop(),
                    Pose(EnemyStates.Shoot),
                    Sound(body.WindUpSound),
                    brain.Lane(Leap - 2, Crouch, Delay(Crouch - 0.2f), brain.Locked(Delay(0.2f))),
                    brain.Locked(flight),
                    Pose(EnemyStates.Recover),
                    Effect(EnemyPools.Dust, body.Marker),
                    brain.Jolt(0.3f, -0.3f),
                    brain.Fire(0),
                    Delay(0.5f),
                    brain.Wander(0.9f)
                );
            });
    }

    /// <summary>Runs at the player with its fuse lit, and blows up.</summary>
    public static Enemy Squib(string name, string? sheet = null) =>
        Enemy
            .Walker(name, MinionHealth, 21)
            .Rig(4.5f, 5.5f, sheet: sheet)
            .Timing(WindUp, loop: Move.Shake)
            .With(body => (body.Death.haslaunchObject, body.Death.xpToGive) = (true, Balance.Experience.Light))
            .Tree(brain =>
            {
                var blast = brain.Body.Marker.AddChild("Warning").Off().WarningZone(EnemyPools.BlastSize, WindUp);
                var fuse = brain.Body.Marker.AddChild("Fuse", brain.Body.Head);
                var sparks = brain.Body.Root.Add(
                    new _Sc_ennemylaunchFxLoop { fxTable = [new(EnemyPools.FuseSpark, fuse, interval: 0.12f)] }
                );
                // `Living` copies these steps when it is called, so this has to be registered
                // while the tree is being built. The step then runs before the dying pose.
                brain.OnDeath(new BDT_DesactivateAllChilds { _fxLoop = sparks });
                // The sparks are started only if `canSpawn` is false, so a fight that starts over
                // after a failed `CloseIn` does not light them twice. The closing `Idle` keeps the
                // sequence from finishing, and so from being repeated, after the blast.
                return Sequence(
                    Selector(Check(() => sparks.canSpawn), new BDT_InstantiateEnmFx { callLoop = true }),
                    brain.CloseIn(6),
                    Stop(),
                    Pose(EnemyStates.AttackLoop),
                    Sound(Sounds.EnemyFuse),
                    Showing(blast, Delay(WindUp)),
                    new BDT_suicideEnnemy(),
                    Idle()
                );
            });

    /// <summary>The zombie: shambles at a pace of its own, lunges, and bursts in corruption when it falls.</summary>
    public static Enemy Husk(string name) =>
        Enemy
            .Walker(name, 50, RegularSpeed)
            .Rig(5, 7.5f)
            .Timing(WindUp, 0.5f, Move.Recover, Move.Dash)
            .MadeOf(Substance.Flesh)
            .With(body =>
            {
                body.Spawn.isZombie = body.Death.spawnCorruptedArea = body.Contact.isDot = true;
                (body.State.hasRandomSpeed, body.State.minRandomSpeed, body.State.maxRandomSpeed) = (true, 10, 18);
                var (offset, size) = (body.HurtBox.Offset, body.HurtBox.Size);
                // Shape 0 is upright and shape 1 is the lunge: 2 wider, 1.5 lower, and its centre
                // dropped by half of that so the lower edge stays put. A box of 4 by 6 becomes 6
                // by 4.5. The tree's clean-up goes back to shape 0 even when the lunge is
                // interrupted.
                body.Root.Add(
                    new _Sc_ColliderValuesManager
                    {
                        targetCollider = body.HurtBox,
                        shapeTable =
                        [
                            new(0, offset.Y, size.X, size.Y),
                            new(0, offset.Y - 0.75f, size.X + 2, size.Y - 1.5f),
                        ],
                    }
                );
            })
            .Tree(brain =>
                Sequence(
                    brain.CloseIn(11),
                    Stop(),
                    Pose(EnemyStates.Shoot),
                    Sound(Sounds.EnemyGrowl),
                    brain.Lane(12, WindUp, Delay(0.25f), brain.Locked(Delay(WindUp - 0.25f))),
                    brain.Locked(
                        brain.PickSpotAhead(16),
                        Pose(EnemyStates.AttackLoop),
                        Sound(Sounds.EnemyBite),
                        // It lunges low and long.
                        Finally(
                            () => brain.Body.Root.Require<_Sc_ColliderValuesManager>().setShape(0),
                            new BDT_CallColliderValuesManager { shapeId = 1 },
                            brain.DashToSpot(0.35f)
                        ),
                        Pose(EnemyStates.Recover),
                        Delay(0.7f)
                    )
                )
            );

    /// <summary>The loot goblin: harmless, and gone with its sack unless it is brought down in time.</summary>
    public static Enemy Magpie(string name) =>
        Enemy
            .Walker(name, HeavyHealth, 23)
            .Rig(6, 7)
            .Driven<_Sc_S207LutinAnimState, BDT_LutinAnimState>(Move.Idle, Move.Walk)
            .With(body =>
            {
                body.Health.isNaturalPinata = body.Death.isLutin = body.Feedback.isLutin = true;
                body.State.canBeCharmed = false;
                // It hurts nobody.
                body.Contact.targetTag = "";
                body.Root.Add<_Sc_LutinTimer>();
            })
            .WholeTree(brain =>
            {
                var body = brain.Body;
                // The last branch starts over after a stun. It checks `canRun` first, so a timer
                // that can already run is not set active again.
                var timer = body.Root.Require<_Sc_LutinTimer>();
                // This tree has no `Watching` to turn the aim, so the aim is taken from the
                // movement instead: 135 degrees when moving left, 45 otherwise, which includes
                // standing still.
                var faceAhead = Do(() => body.Aim.Angle = body.Agent.Velocity.X < 0 ? 135 : 45);
                // `LeavesRemains` has to be cleared before `BDT_Flee`. The first guard knows an
                // escape by `alreadyDead` together with that flag being false; with the flag still
                // true, the death would look like a kill and fall through to the branch that drops
                // the loot. `Idle` then holds the branch open.
                var escape = Sequence(
                    Effect(EnemyPools.Blink, body.Marker),
                    Sound(Sounds.EnemyScreech),
                    Do(() => body.Presence.LeavesRemains = body.Feedback.spawnCrebuk = false),
                    new BDT_Flee(),
                    Idle()
                );
                // The escape is a death too, so it has to hold its branch against the one that pays out.
                return Selector(
                    Guard(
                        Selector(
                            new BDT_LutinFlee(),
                            Check(() => body.Death.alreadyDead && !body.Presence.LeavesRemains)
                        ),
                        escape
                    ),
                    Guard(new BDT_checkEnnemyDeath(), Stop(), new BDT_LutinDrop(), Idle()),
                    Guard(new BDT_DetectStatus(), Stop(), brain.Stunned(), Idle()),
                    Sequence(
                        Do(() => body.Presence.LeavesRemains = body.Feedback.spawnCrebuk = true),
                        new BDT_EnemyActionField(),
                        Selector(Check(() => timer.canRun), new BDT_LutinFlee { setActive = true }),
                        Race(Forever(faceAhead), Forever(brain.RunFar(limit: 2), brain.Pause(0.2f)))
                    )
                );
            });
}
