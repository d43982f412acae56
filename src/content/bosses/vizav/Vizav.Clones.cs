using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// His two kinds of clone.
public sealed partial class Vizav
{
    private const float CloneHealth = 60;

    /// <summary>Drifts about and fires short streams until its time is up.</summary>
    private static Enemy LastingClone() =>
        CloneBody(BDT_CreateClone.Clone, lifeTime: 9)
            .Driven<_Sc_vizavAnimState, BDT_SetVizavAnimState>(Moves)
            .With(body => body.Root.Require<_Sc_vizavAnimState>().isClone = true)
            .Gun(
                new(1, Speed: 26)
                {
                    Bursts = 3,
                    BurstDelay = 0.2f,
                    Sound = Sounds.EnemyMagicShot,
                }
            )
            .Tree(brain =>
            {
                Shared<Entity?> area = new(),
                    spot = new();
                return Selector(
                    Sequence(new BDT_CloneCheckLIfeTime(), Vanish(brain)),
                    Sequence(
                        brain.Drive("attaque rapide"),
                        brain.Tell(WindUpSeconds),
                        brain.Drive("attaque rapide loop"),
                        brain.Locked(brain.Fire(0)),
                        brain.Hold("attaque rapide recover", 0.4f),
                        brain.Drive("idle"),
                        new BDT_getDestinationCircle { destinationMaster = area },
                        new BDT_getRandomDestinationInCircle { destinationmaster = area, destinationObject = spot },
                        Parallel(Succeed(Race(MoveTo(spot, brain.Speed, 2), Delay(2))), Delay(2))
                    )
                );
            });

    /// <summary>Appears, fires one fan and is gone.</summary>
    private static Enemy OneAttackClone() =>
        CloneBody(BDT_CreateClone.OneAttackClone, lifeTime: 1)
            .Driven<_Sc_zavuvizAnimState, BDT_ZavuvizSetAnim>(
                Move.Spawn,
                Move.Idle,
                Move.Attack,
                Move.Cast,
                Move.WindUp,
                Move.Cast,
                Move.Recover,
                Move.Stun
            )
            .Gun(new(5, 18, SlowShotSpeed + 4))
            .Tree(brain =>
                Sequence(
                    brain.Drive("attackHand"),
                    brain.Tell(WindUpSeconds),
                    brain.Drive("attackShotgun"),
                    brain.Fire(0),
                    Delay(0.6f),
                    UntilSuccess(new BDT_CloneCheckLIfeTime()),
                    Vanish(brain)
                )
            );

    private static Enemy CloneBody(string name, float lifeTime) =>
        Enemy
            .Flyer(name, CloneHealth, RegularSpeed)
            .Rig(8, 0.6f * Height, Motion.Hovering, scale: 0.6f, sheet: "creatures/vizav-clone")
            .Timing(WindUpSeconds)
            .MadeOf(Substance.Spirit)
            .With(body =>
            {
                var root = body.Root;
                body.Spawn.isClone = body.Death.isClone = true;
                body.DropNoItems();
                body.Feedback.spawnCrebuk = false;
                // It may appear on top of the player, so like Vizav it does not hurt to touch.
                body.Contact.isABoss = true;
                body.FightArea.targetToSend = root;
                root.Add(new _Sc_VizavCloneLifeTime { lifeTime = lifeTime });
                root.Add<_Sc_SetDestinationCircle>();
            });

    private static Node Vanish(Brain brain) => Sequence(Effect(Blink, brain.Body.Marker), new _Sc_DesactivateClone());
}
