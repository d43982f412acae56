using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The kinds that mark the ground and then strike it.</summary>
public static class Artillery
{
    /// <summary>Lobs shells over any wall, each at where the player stands, and one more at a player in cover.</summary>
    public static Enemy Kiln(string name) =>
        KilnBody(
            name,
            interval: 0.55f,
            (brain, lob) =>
                Sequence(Repeat(2, lob(Shell(brain.Target))), Succeed(brain.TargetInCover(), lob(Shell(brain.Target))))
        );

    public static Enemy TorpedoKiln(string name) =>
        KilnBody(name, 0.9f, (brain, lob) => Repeat(2, lob(new BDT_callEnmTorpedo { spawnPoint = brain.Target })));

    /// <summary>Rains shells on and all around the player, or scatters some whose marks creep after the player.</summary>
    public static Enemy BarrageKiln(string name) =>
        KilnBody(
            name,
            0.35f,
            (brain, lob) =>
            {
                var stray = brain.Body.Marker.AddChild("Stray shell");
                Node Pair() =>
                    Sequence(
                        Shell(brain.Target),
                        brain.HasTarget(),
                        Do(() => stray.Position = brain.Target.Value!.Position + Rng.Rules.Direction() * 13),
                        Shell(stray)
                    );
                var seekers = new BDT_CallRockets
                {
                    target = brain.Target,
                    rocketNumber = 8,
                    delayRockets = 0.17f,
                };
                brain.OnDeath(new BDT_CallRockets { isCancel = true });
                return brain.Varied(Repeat(4, lob(Pair())), Sequence(lob(seekers), Repeat(3, lob(Succeed()))));
            }
        );

    /// <summary>The tambourin: waddles up and beats the ground around itself.</summary>
    public static Enemy Drummer(string name, bool big = false, bool poison = false)
    {
        float size = big ? EnemyPools.BigBeat : EnemyPools.SmallBeat;
        const float Leap = 0.6f;
        float windUp = big ? 1 : 0.8f;
        float inAir = Leap * Brutes.SlamLanding;
        return Enemy
            .Walker(name, big ? 100 : 70, 15)
            .Rig(big ? 8 : 6.5f, big ? 8.5f : 7, scale: big ? 1.2f : 1)
            .Timing(windUp - inAir, Leap, Move.Slam)
            .Tree(brain =>
            {
                var sign = brain.Body.AddSign(brain.Body.Marker.AddChild("Sign"), size);
                (brain.Body.Death.isTambourin, brain.Body.Death.tambourinSign) = (true, sign.Entity);
                Node Sign(int state) => new BDT_tambourinSignState { _tambourAnim = sign, state = state };
                var beat = Finally(
                    sign.EndSign,
                    Stop(),
                    Sign(_Sc_tambourinSignAnimator.Start),
                    Pose(EnemyStates.Shoot),
                    Sound(Sounds.EnemyWindUp),
                    Delay(windUp - inAir),
                    Pose(EnemyStates.Recover),
                    Delay(inAir),
                    new BDT_tambourinAttk
                    {
                        destination = sign.Entity,
                        isBig = big,
                        canDot = poison,
                    },
                    Sound(Sounds.EnemySlam),
                    Shake(0.6f),
                    Sign(_Sc_tambourinSignAnimator.Death),
                    Delay(0.7f)
                );
                // A chase that gets near enough ends in a beat too.
                return Sequence(
                    Selector(brain.CloseIn(size * 0.3f), brain.Within(size * 0.7f)),
                    beat,
                    brain.KeepAway(size / 2),
                    brain.Pause(0.3f)
                );
            });
    }

    private static Node Shell(Shared<Entity?> target) =>
        new BDT_SpawnEnemyHitbox { objectToSpawn = EnemyPools.Shell, target = target };

    /// <param name="volley">Is given the way to make one lob, with its puff and its pause, out of a strike.</param>
    private static Enemy KilnBody(string name, float interval, Func<Brain, Func<Node, Node>, Node> volley) =>
        Enemy
            .Walker(name, 90, 6)
            .Rig(8, 9.5f, Motion.Heavy)
            .Timing(0.6f, interval)
            .Tree(brain =>
            {
                var chimney = brain.Body.Marker.AddChild("Chimney", brain.Body.Head);
                brain.Body.Root.Add(new _Sc_ennemyLaunchFx { fxTable = [new(EnemyPools.Lob, chimney)] });
                Node Lob(Node strike) =>
                    Sequence(
                        Pose(EnemyStates.Recover),
                        new BDT_InstantiateEnmFx(),
                        Sound(Sounds.EnemyLob),
                        strike,
                        Delay(interval - 0.05f),
                        Pose(EnemyStates.None),
                        Delay(0.05f)
                    );
                return Sequence(
                    Selector(brain.Within(60), brain.CloseIn(60)),
                    Stop(),
                    Pose(EnemyStates.Shoot),
                    Sound(Sounds.EnemyWindUp),
                    Delay(brain.Body.Look.WindUp),
                    volley(brain, Lob),
                    brain.KeepAway(20),
                    brain.Wander(2.4f)
                );
            });
}
