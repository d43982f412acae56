/*
 * Builds the attack subtrees that Tree() offers to OneOf. The builders run while the tree is
 * assembled, so the salvos, guns and signs that they hang on body.Marker are made then and used
 * again whenever the node runs. Most attacks warn with a pose or a sound, fire, and end in a
 * recover hold, while ByTemper picks the calm or enraged half at run time. Some timings must agree
 * with the delays that DedavuPools gives to the blast and the laser orb.
 */
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// The attacks that he makes between hops.
public sealed partial class DedavuFight
{
    private const float BigAttackCooldown = 12;
    /// <summary>
    /// The patrol's duration, the planets' lifetime and the cast hold take this one value, so that
    /// they stay in step when it changes.
    /// </summary>
    private const float OrrerySeconds = 5;
    private const float OrrerySignSeconds = 1.1f;

    private Node BounceSpread()
    {
        Node Spit(int bursts) =>
            brain.FireNew(
                new(5, 26, 24)
                {
                    Bursts = bursts,
                    BurstDelay = 0.5f,
                    Bounces = 1,
                    Range = 130,
                }
            );

        // The task without set stands as the guard. The one with set comes before the wind-up, so
        // the cooldown counts from the start of the attack and not from its last shot.
        return Sequence(
            new BDT_DedavuCoolDowns { bounceSpread = true },
            new BDT_DedavuCoolDowns
            {
                set = true,
                bounceSpread = true,
                coolDownTime = BigAttackCooldown,
            },
            Announce(),
            brain.Drive("cast"),
            ByTemper(calm: Spit(3), enraged: Spit(5)),
            brain.Hold("recover", 2 * Recovery)
        );
    }

    // Slow orbs, and then a quick shot after each, which catches up with it and sets it off.
    private Node FragOrbs()
    {
        // Both fans share one Volley's count and spread and one Locked, so the triggers can follow
        // the orbs' lines. Half a second's head start at speed 14 is 7 units, and a trigger gains
        // 44 - 14 = 30 units a second.
        Node Throw(Volley fan, bool enraged) =>
            brain.Locked(
                brain.Drive("spit"),
                brain.FireNew(
                    fan with
                    {
                        Speed = 14,
                        Sound = Sounds.MagmaLaunch,
                        Tune = gun =>
                            (gun.isDedavuFragOrb, gun.isFragOrbP2, gun.destroyOnEnemy) = (true, enraged, false),
                    }
                ),
                Delay(0.5f),
                brain.Hold("startup", WindUp),
                brain.Drive("spit"),
                brain.FireNew(fan with { Speed = 44, Tune = gun => gun.isFragOrbTrigger = true })
            );

        return Sequence(
            new BDT_DedavuCoolDowns { fragdOrb = true },
            new BDT_DedavuCoolDowns
            {
                set = true,
                fragdOrb = true,
                coolDownTime = BigAttackCooldown,
            },
            Announce(),
            ByTemper(calm: Throw(new(2, 70), enraged: false), enraged: Throw(new(5, 55), enraged: true)),
            Delay(Recovery),
            brain.Hold("recover", 2 * Recovery)
        );
    }

    private Node LaserOrb()
    {
        var launch = brain.FireNew(
            new(1, Speed: 7)
            {
                Range = 38,
                Turn = 25,
                Sound = Sounds.MagmaLaunch,
                Tune = gun => (gun.isDedavuLaserOrb, gun.destroyOnEnemy) = (true, false),
            }
        );
        var potShot = Sequence(Announce(), brain.Drive("spit"), brain.FireNew(new(3, 18, 24)), Delay(Recovery));
        // The 1.1 s wait equals delayLaser in DedavuPools.BuildLasers; change both, or the sound
        // drifts from the beams. Calm, he then holds still for 3.5 s; enraged, he fires three pot
        // shots instead.
        return Sequence(
            Announce(),
            brain.Drive("spit"),
            launch,
            Delay(1.1f),
            Sound(Sounds.LaserBeam),
            ByTemper(calm: brain.Hold("cast", 3.5f), enraged: Repeat(3, potShot))
        );
    }

    /// <summary>
    /// The swell and slam holds add up to BlastWarning, 1.2 + 0.2 = 1.4 s, so the sound and the
    /// shake fall on the end of the warning. The calm Succeed() only lets the sequence go on to the
    /// recovery.
    /// </summary>
    private Node Blast() =>
        Sequence(
            brain.Hold("startup", 0.4f),
            brain.PickSpotNearTarget(distance: 10),
            brain.Drive("hop"),
            brain.LeapToSpot(Dedavu.HopSeconds),
            new BDT_DedavuExplo(),
            Sound(Sounds.MagmaCharge),
            brain.Hold("swell", DedavuPools.BlastWarning - 0.2f),
            brain.Hold("slam", 0.2f),
            Sound(Sounds.FireBlast),
            Shake(2),
            ByTemper(calm: Succeed(), enraged: brain.FireNew(Volley.Ring(20), Volley.Ring(20, turn: 36))),
            Delay(Recovery),
            brain.Hold("recover", Recovery)
        );

    private Node LaserSalvo()
    {
        Node Beams(int beams, bool bounces)
        {
            // Beams is called once for either temper, so two salvo objects exist, and Repeat fires
            // the chosen one twice.
            var salvo = body.Marker.AddChild("Salvo").AsLaserSalvo(beams);
            (salvo.canBounce, salvo.hasRandomPosition, salvo.minHeight, salvo.maxHeight) = (bounces, true, -5, 5);
            return Salvo(salvo);
        }

        return Sequence(
            Sound(Sounds.LaserCharge),
            brain.Hold("startup", WindUp),
            brain.Drive("cast"),
            Repeat(2, ByTemper(calm: Beams(8, bounces: false), enraged: Beams(6, bounces: true))),
            brain.Hold("recover", Recovery)
        );
    }

    // Rings of planets that wheel around him, and breathe in and out through each other.
    private Node Orrery()
    {
        var wheel = body.Marker.AddChild("Orrery");
        wheel.Add(new _Sc_RotateParticles { speed = 26, canSpin = false });
        var signs = body.Marker.AddChild("Orrery's signs").Add<_Sc_DedavuROtateOrbsSignAnimator>();
        var patrol = wheel.Add(
            new _Sc_TimeBasedPatrolling
            {
                spinStartUp = 0.3f,
                delaySwitchDir = 1.5f,
                duration = OrrerySeconds,
            }
        );
        // Neighbours in this list head opposite ways, which makes them cross. These calls fill
        // patrol.patrolTable, so they must come before the Sequence below, which copies the
        // sockets out of it for the clean-up.
        _Sc_attkEnnemy[] rings =
        [
            AddPlanets(patrol, signs, radius: 14, turn: 0, outward: true),
            AddPlanets(patrol, signs, radius: 26, turn: 36, outward: false),
            AddPlanets(patrol, signs, radius: 30, turn: 0, outward: true),
            AddPlanets(patrol, signs, radius: 44, turn: 24, outward: false),
            AddPlanets(patrol, signs, radius: 44, turn: 48, outward: true),
        ];

        // The patrol is reset before the signs show and set going only after the guns have
        // launched. The cast hold adds the spin's start-up, 5 + 0.3 = 5.3 s, before the planets
        // are cleared.
        return Sequence(
            brain.PickMiddle(),
            brain.Drive("hop"),
            brain.LeapToSpot(Dedavu.HopSeconds),
            new BDT_CallPatrol { _patrol = patrol, reset = true },
            new BDT_CallMultipleSigns { _signs = signs },
            Sound(Sounds.MagmaCharge),
            brain.Hold("startup", OrrerySignSeconds),
            Do(() => Array.ForEach(rings, ring => ring.checkTirLaunch())),
            Sound(Sounds.MagmaLaunch),
            new BDT_CallPatrol { _patrol = patrol },
            brain.Hold("cast", OrrerySeconds + patrol.spinStartUp),
            new BDT_clearSatelites
            {
                isDedavu = true,
                hasRotatingOrbs = true,
                rotateOrbParents = [.. patrol.patrolTable.SelectMany(group => group.projectiles)],
            },
            brain.Hold("recover", Recovery)
        );
    }

    /// <summary>
    /// Enters one ring in both the patrol and the signs, and returns its gun, which the caller must
    /// launch.
    /// </summary>
    private static _Sc_attkEnnemy AddPlanets(
        _Sc_TimeBasedPatrolling patrol,
        _Sc_DedavuROtateOrbsSignAnimator signs,
        float radius,
        float turn,
        bool outward
    )
    {
        // The shots have speed 0 and spawn as children, so a planet moves only as its socket is
        // moved. Sound is null because the sequence plays one launch sound for the five guns
        // together.
        var gun = patrol.Entity.AddLooseGun(Volley.Ring(1, turn) with { Size = 1.6f, Sound = null }, reach: radius);
        (gun.speed, gun.lifetime, gun.spawnAsChild) = (0, OrrerySeconds, true);
        gun.destroyOnWall = gun.destroyOnEnemy = false;
        gun.hasGrowthAnimation = true;

        List<Entity> sockets =
        [
            gun.spawnPoint,
            gun.spawnPointUp,
            gun.spawnPointDown,
            gun.spawnPointUp2,
            gun.spawnPointDown2,
        ];
        patrol.patrolTable.Add(
            new()
            {
                projectiles = sockets,
                basePosition = new(radius, 0),
                bulletSpeed = 6,
                originalGoesRight = outward,
            }
        );

        var look = new RigData("fx/warning-zone", Motion.Grounded)
            .Clip("start", Move.Spawn, 0.3f)
            .Clip("idle", Move.Shake)
            .Clip("death", Move.Vanish);
        const float SignSize = 8;
        foreach (var socket in sockets)
        {
            // ToLocal gives the place in the wheel's frame. It fits the signs too, because both
            // parents are children of Marker without an offset and the wheel has not turned yet at
            // build time.
            var sign = signs.Entity.AddChild("Sign", patrol.Entity.ToLocal(socket.Position));
            var picture = sign.AddRig(look, size: SignSize / Art.Sprite(look.Sheet).Size.X).Renderer;
            (picture.SortingLayer, picture.SortingOrder) = (SortingLayer.Ground, WarningClip.WarningOrder);
            InSight.MarkWarning(sign, SignSize, picture);
            signs.myAnimators.Add(sign.Animated(Controllers.FollowBools("start", "idle", "death")));
            sign.ShowSkeleton(false);
        }

        return gun;
    }
}
