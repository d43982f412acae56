using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The drilled kinds, which aim well and dash out of trouble.</summary>
public static class Soldiers
{
    /// <summary>Fires short aimed bursts on the march, and dashes out when it is cornered.</summary>
    public static Enemy Legionary(string name, int shots = 2) =>
        Enemy
            .Walker(name, 45, RegularSpeed)
            .Rig(5.5f, 7.5f)
            .Timing(0.5f, 0.3f)
            .MadeOf(Substance.Stone)
            .Gun(new(1, Speed: 34) { Bursts = shots, BurstDelay = 0.18f })
            .With(body => body.Death.isSoldier = true)
            .Tree(brain =>
                Sequence(
                    Succeed(Cornered(brain), brain.Walk(), brain.DashToSpot()),
                    brain.KeepAway(12),
                    brain.CloseIn(34),
                    brain.Attack(brain.Fire(0)),
                    brain.Wander(1.6f)
                )
            );

    /// <summary>The sniper: a long shot down a warning line from afar, and a pistol and a dash from close by.</summary>
    public static Enemy Needle(string name)
    {
        const int BackStart = 2,
            BackLoop = 3,
            FrontStart = 4,
            FrontLoop = 5,
            SnipeStart = 6,
            SnipeLoop = 7,
            Snipe = 8,
            SnipeRecover = 9,
            PistolStart = 10,
            PistolLoop = 11,
            PistolRecover = 12;
        return Enemy
            .Walker(name, 50, 16)
            .Rig(4, 11)
            .MadeOf(Substance.Metal)
            .Driven<_Sc_SniperAnimator, BDT_SniperSetState>(
                Move.Idle,
                Move.Walk,
                Move.WindUp,
                Move.Dash,
                Move.WindUp,
                Move.Dash,
                Move.WindUp,
                Move.Shake,
                Move.Shoot,
                Move.Recover,
                Move.WindUp,
                Move.Cast,
                Move.Recover,
                Move.Stun
            )
            .Gun(
                new(1, Speed: 105)
                {
                    Range = 200,
                    Size = 1.15f,
                    Sound = Sounds.EnemySniperShot,
                }
            )
            .Gun(
                new(1)
                {
                    Bursts = 3,
                    Scatter = 6,
                    Range = 45,
                    Sound = Sounds.EnemyRapidShot,
                }
            )
            .Tree(brain =>
            {
                var line = brain.Body.AddAimLine(EnemyLayout.AimLine);
                Node Leap(int start, int loop, float bearing) =>
                    Sequence(
                        brain.PickSpot(bearing, 20),
                        Stop(),
                        brain.Drive(start),
                        Delay(0.25f),
                        brain.Drive(loop),
                        brain.DashToSpot()
                    );
                var pistol = Sequence(
                    Stop(),
                    brain.Drive(PistolStart),
                    brain.Tell(WindUp),
                    brain.Drive(PistolLoop),
                    brain.Fire(1),
                    brain.Drive(PistolRecover),
                    Delay(0.3f)
                );
                var snipe = Finally(
                    () => line.activate(false),
                    Stop(),
                    brain.Drive(SnipeStart),
                    Do(() => line.activate(true)),
                    brain.Tell(1, Sounds.EnemySniperAim),
                    brain.Drive(SnipeLoop),
                    brain.Locked(
                        Do(() => line.changeMaterial(false, 0)),
                        Delay(0.3f),
                        brain.Drive(Snipe),
                        brain.Fire(0),
                        Delay(0.2f),
                        // Whoever stays in the line is shot at again.
                        Succeed(brain.PlayerInLine(), Delay(0.3f), brain.Fire(0))
                    )
                );
                return Selector(
                    Sequence(
                        brain.InSight(18),
                        pistol,
                        Selector(Leap(BackStart, BackLoop, 160), Leap(FrontStart, FrontLoop, 50))
                    ),
                    Sequence(
                        brain.CloseIn(62),
                        snipe,
                        brain.Drive(SnipeRecover),
                        Delay(0.6f),
                        brain.RunFar(limit: 1.8f)
                    )
                );
            });
    }

    /// <summary>The elite: vanishes from spot to spot, leaving a tripwire along the way, and answers with a hail of fire or a fan of disks, poisoned every other time.</summary>
    public static Enemy Praetor(string name)
    {
        const int HailStart = 3,
            HailLoop = 4,
            HailEnd = 5,
            ThrowStart = 6,
            Throw = 7,
            ThrowEnd = 8;
        const float DashLength = 20;
        return Enemy
            .Walker(name, HeavyHealth, 15)
            .Rig(6.5f, 10.5f)
            .Timing(0.6f)
            .MadeOf(Substance.Metal)
            .Driven<_Sc_eliteSoldierAnimState, BDT_EliteSetStae>(
                Move.Idle,
                Move.Walk,
                Move.Stun,
                Move.WindUp,
                Move.Cast,
                Move.Recover,
                Move.WindUp,
                Move.Attack,
                Move.Recover
            )
            .Gun(
                new(2, 6, 34)
                {
                    Bursts = 7,
                    BurstDelay = 0.16f,
                    Sound = Sounds.EnemyRapidShot,
                }
            )
            .Tree(brain =>
            {
                var body = brain.Body;
                var thrower = body.Root.Add(
                    new _Sc_EnmObjectLaunch
                    {
                        spawnPoint = body.Aim.AddChild("Hand", new Vector2(body.Reach, 0)),
                        objectNumber = 3,
                        objectOriginalSpeed = 34,
                        speedInterval = 8,
                        objectOriginalLifetime = 1.3f,
                        lifeTimeInterval = 0.15f,
                        spreadInterval = 32,
                        grenadeDamage = ShotDamage,
                        grenadeBounceNumber = 2,
                    }
                );
                var bag = body.Root.Add(
                    new _Sc_AttackPatternManager { actionTable = [new(0, "hail"), new(1, "disks")] }
                );
                var next = brain.Variables.Int("nextAttack");

                // It cannot be touched while it cannot be seen.
                var touch = body.Contact.Require<BoxCollider>();
                void Reappear()
                {
                    if (body.Death.alreadyDead)
                        return;
                    touch.Enabled = true;
                    body.Root.Require<StateDriver>().setState(_Sc_eliteSoldierAnimState.Shown);
                }
                var path = new BDT_EliteSoldierDash
                {
                    pathsTable = body.Compass(8, DashLength)
                        .ConvertAll(way => new DashPathTask.paths(way.spawnPoint, way.destination)),
                    distance = DashLength + 3,
                    ldLayer = Masks.Obstacles,
                    target = brain.Target,
                    finaldestination = brain.Spot,
                };
                var tripwire = EnemyPools.Tripwire(DashLength);
                void LayWire() =>
                    tripwire
                        .Spawn(body.Root.Position, (brain.Spot.Value - body.Root.Position).Angle())
                        .Require<_Sc_EnemyAttackHitBox>()
                        .manualStart(body.Health, null, isLast: false);
                var vanish = Succeed(
                    brain.SpotClearOfPlayer(path, 15),
                    Do(LayWire),
                    Effect(EnemyPools.Blink, body.Marker),
                    Finally(
                        Reappear,
                        brain.Drive(_Sc_eliteSoldierAnimState.Hidden),
                        Do(() => touch.Enabled = false),
                        brain.DashToSpot()
                    ),
                    Effect(EnemyPools.Blink, body.Marker)
                );
                var hail = Sequence(
                    brain.Drive(HailStart),
                    brain.Tell(0.6f),
                    brain.Drive(HailLoop),
                    brain.Creeping(2, brain.Fire(0)),
                    brain.Drive(HailEnd)
                );
                var disks = Sequence(
                    brain.Drive(ThrowStart),
                    brain.Tell(0.6f),
                    brain.Drive(Throw),
                    Sound(Sounds.EnemySwing),
                    new BDT_LaunchObject(),
                    Do(() => thrower.grenadeDot = !thrower.grenadeDot),
                    Delay(0.3f),
                    brain.Drive(ThrowEnd)
                );
                return Sequence(
                    brain.CloseIn(40),
                    brain.Stand(),
                    vanish,
                    new BDT_GetAttackPattern { _attkManager = bag, nextAttck = next },
                    Selector(Sequence(new BDT_CheckAttkState { currentState = next }, hail), disks),
                    Delay(0.6f),
                    brain.Wander(1.2f)
                );
            });
    }

    /// <summary>The target is close and the way back is a wall. Picks a way out to the side.</summary>
    private static Node Cornered(Brain brain)
    {
        const float Room = 13;
        Heading Way(float angle)
        {
            var end = EnemyBody.AddSpoke(brain.Body.Aim, angle, Room);
            return new(end.Parent!, end);
        }
        return new BDT_CheckFrontWallClose
        {
            target = brain.Target,
            minDistance = 15,
            moveSpawnPointFront = Way(180).spawnPoint,
            directionTable = [Way(100), Way(-100), Way(60), Way(-60)],
            backDashPosition = brain.Spot,
            movelaserRange = Room,
            myLayerMask = Masks.Obstacles,
            tagToDetect = Tags.Wall,
            tagToDetect2 = Tags.Hole,
        };
    }
}
