using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

public static partial class Soldiers
{
    // The states of its driver.
    private const int HailStart = 3,
        HailLoop = 4,
        HailEnd = 5,
        ThrowStart = 6,
        Throw = 7,
        ThrowEnd = 8;

    private const float DashLength = 20;

    /// <summary>The elite: vanishes, then answers with a hail of fire or a fan of disks, poisoned every other time.</summary>
    public static Enemy Praetor(string name) =>
        Enemy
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
                new(2, 14, 35)
                {
                    Bursts = 7,
                    BurstDelay = 0.19f,
                    Sound = Sounds.EnemyRapidShot,
                }
            )
            .Tree(PraetorRound);

    private static Node PraetorRound(Brain brain)
    {
        var disks = ThrowDisks(brain);
        var bag = brain.Body.Root.Add(new _Sc_AttackPatternManager { actionTable = [new(0, "hail"), new(1, "disks")] });
        var next = brain.Variables.Int("nextAttack");
        return Sequence(
            brain.CloseIn(40),
            brain.Stand(),
            Vanish(brain),
            new BDT_GetAttackPattern { _attkManager = bag, nextAttck = next },
            Selector(Sequence(new BDT_CheckAttkState { currentState = next }, Hail(brain)), disks),
            Delay(0.6f),
            brain.Wander(1.2f)
        );
    }

    /// <summary>Dashes unseen to another spot, and leaves a tripwire along the way.</summary>
    private static Node Vanish(Brain brain)
    {
        var body = brain.Body;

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
        void LayWire()
        {
            if (!body.Health.IsCharmed)
                tripwire
                    .Spawn(body.Root.Position, (brain.Spot.Value - body.Root.Position).Angle())
                    .Require<_Sc_EnemyAttackHitBox>()
                    .manualStart(body.Health, targetSent: null, isLast: false);
        }
        return Succeed(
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
    }

    private static Node Hail(Brain brain) =>
        Sequence(
            brain.Drive(HailStart),
            brain.Tell(0.6f),
            brain.Drive(HailLoop),
            brain.Creeping(2, brain.Fire(0)),
            brain.Drive(HailEnd)
        );

    private static Node ThrowDisks(Brain brain)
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
        return Sequence(
            brain.Drive(ThrowStart),
            brain.Tell(0.6f),
            brain.Drive(Throw),
            Sound(Sounds.EnemySwing),
            new BDT_LaunchObject(),
            Do(() => thrower.grenadeDot = !thrower.grenadeDot),
            Delay(0.3f),
            brain.Drive(ThrowEnd)
        );
    }
}
