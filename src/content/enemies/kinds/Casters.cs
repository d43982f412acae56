using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The kinds that fight with light, rings and wards.</summary>
public static class Casters
{
    /// <summary>A lens on legs: a warning line, then a flash of beam. As the first beam of a run, it holds its line longest.</summary>
    public static Enemy Lantern(string name) =>
        LanternBody(name, body => body.AddLaser(), rest: 3, brain => brain.Laser(0.6f, lockSeconds: 0.7f));

    /// <summary>Its beam stays on, and trails after the player.</summary>
    public static Enemy LastingLantern(string name) =>
        LanternBody(name, body => body.AddLaser(seconds: 1.5f, blue: true), rest: 1.2f, brain => brain.Laser(0.8f));

    /// <summary>Its poison beam sweeps to the side that the player stepped to.</summary>
    public static Enemy SweepingLantern(string name) =>
        LanternBody(
            name,
            body => body.AddLaser(seconds: 1.7f, sweep: 60),
            rest: 0.8f,
            brain => brain.Laser(0.8f, poison: true)
        );

    /// <summary>Sends out shots linked into a ring, which must be dashed through or outrun.</summary>
    public static Enemy Chorister(string name) =>
        Enemy
            .Walker(name, 70, 10)
            .Rig(6, 10, Motion.Hovering)
            .Timing(0.8f, 0.6f, Move.Attack)
            .MadeOf(Substance.Spirit)
            .With(body =>
            {
                var links = body.Root.Add<_Sc_StoredEnemyProjToLink>();
                body.AddGun(
                    Volley.Ring(15) with
                    {
                        Range = 30,
                        Tune = gun => (gun.storeForchain, gun._linkinScript) = (true, links),
                    }
                );
            })
            .Tree(
                Trees.KeepRange(
                    10,
                    22,
                    2.4f,
                    brain => brain.Attack(brain.Fire(0), Delay(0.05f), new BDT_CallProjToChain())
                )
            );

    /// <summary>Raises a bubble that eats the player's shots, beside an ally if it has seen one, and fires from inside it.</summary>
    public static Enemy Warden(string name) =>
        Enemy
            .Walker(name, 95, 10)
            .Rig(7, 9, Motion.Heavy)
            .Timing(0.6f)
            .MadeOf(Substance.Stone)
            .Gun(new(3, 18, 23) { Bursts = 2, BurstDelay = 0.35f })
            .With(body => body.Root.Add<_Sc_ShieldEnemyCoolDown>())
            .Tree(brain =>
                Sequence(
                    brain.CloseIn(36),
                    Selector(
                        Sequence(
                            new BDT_CallEnemySHield { isCheck = true },
                            JoinAnAlly(brain),
                            Stop(),
                            Pose(EnemyStates.AttackLoop),
                            Sound(Sounds.EnemyShield),
                            Delay(0.5f),
                            new BDT_CallEnemySHield { shieldLifetime = 5, shieldLifePoints = 100 },
                            Repeat(3, brain.Pause(0.4f), brain.Attack(brain.Fire(0)))
                        ),
                        Sequence(brain.Attack(brain.Fire(0)), brain.Wander(1.8f))
                    )
                )
            );

    /// <summary>The protector: its wave takes half damage while its banner flies, so it hangs back.</summary>
    public static Enemy Standard(string name) =>
        Enemy
            .Walker(name, RegularHealth, 12)
            .Rig(5.5f, 11)
            .Timing(0.6f)
            .Gun(
                new(1, Speed: SlowShotSpeed)
                {
                    Size = 1.3f,
                    Homing = true,
                    Sound = Sounds.EnemyMagicShot,
                }
            )
            .With(body =>
            {
                body.Root.Add<_Sc_buffTroops>();
                body.Presence.Shadow.AddChild("Aura", body.Feet).Aura(FxColor.Arcane, 13);
            })
            .Tree(Trees.KeepRangeAndFire(30, 56, 2.8f));

    private static Node JoinAnAlly(Brain brain)
    {
        const float Notice = 22,
            Beside = 8;
        var body = brain.Body;
        body.Skeleton.AsZone(Notice, Layers.Sensor);
        var detector = body.Skeleton.Add<_Sc_DetectEnemiesCol>();
        Shared<Entity?> seen = new(),
            ally = new();

        // The detector keeps what it has noticed, even when that goes back to its pool.
        var forget = Do(() => (detector.ennemyDetected, detector.enemyTarget) = (false, null));
        return Succeed(
            new BDT_CheckIfTarget { targetToChase = seen },
            Selector(Check(() => seen.Value != null && seen.Value.ActiveInScene), Fail(forget)),
            new BDT_GetGameObjectInHierarchy
            {
                target = seen,
                getParent = true,
                storedTarget = ally,
            },
            new BDT_CheckDistanceTrack
            {
                self = body.Root,
                target = ally,
                blockDistance = Beside,
            },
            brain.Walk(),
            Race(MoveTo(ally, brain.Speed, Beside), Delay(1.5f))
        );
    }

    private static Enemy LanternBody(string name, Action<EnemyBody> laser, float rest, Func<Brain, Node> beam) =>
        Enemy
            .Walker(name, 55, 9)
            .Rig(5.5f, 8.5f)
            .Timing(1.2f, 0.5f, Move.Recover)
            .MadeOf(Substance.Crystal)
            .With(laser)
            .Tree(
                Trees.KeepRange(
                    18,
                    50,
                    rest,
                    brain =>
                        Sequence(Stop(), Pose(EnemyStates.Shoot), beam(brain), Pose(EnemyStates.Recover), Delay(0.5f))
                )
            );
}
