using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// The branches that the trees of bosses are made of.
public sealed partial class Brain
{
    private readonly List<Shared<bool>> latches = [];

    /// <summary>
    /// A boss's whole tree. The entrance plays once and must show the boss. The fight then repeats while there is a
    /// target. Death cuts either short, takes the shots, strikes and beams away, and runs the steps of <see cref="OnDeath"/>.
    /// </summary>
    public Node BossFight(Node entrance, Node fight, Node death) =>
        Selector(
            Guard(
                new BDT_checkEnnemyDeath(),
                [
                    Stop(),
                    new BDT_CancelAllShoots { _reseters = Body.Spawn.canons },
                    new BDT_stopSoundOnDeath(),
                    .. lastWishes.Select(step => Succeed(step)),
                    ClearHazards(),
                    Succeed(death),
                    Idle(),
                ]
            ),
            Sequence(
                Do(() => latches.ForEach(static latch => latch.Value = false)),
                Succeed(entrance),
                new BDT_AvtivateCollider { colliderObject = Body.HurtBox.Entity },
                new BDT_BossSetCam { centerOnPlayer = true },
                new BDT_BossSetCam { callDezoomBoss = true },
                Race(Watching(), Sequence(Delay(1), Forever(Selector(Sequence(HasTarget(), fight), Delay(0.1f)))))
            )
        );

    /// <summary>The same with the arrival and the death that all mini-bosses have.</summary>
    /// <param name="appear">Its pose as it appears.</param>
    /// <param name="death">Its pose as it dies.</param>
    public Node MiniBossFight(_Sc_simpleAudioEvent cry, Node appear, Node fight, Node death) =>
        BossFight(
            Sequence(
                new BDT_MiniBossDeathFeedBack { isDeath = false },
                Delay(_Sc_miniBossDeathFeedBack.SecondsToAppear),
                Reveal(),
                Sound(cry),
                appear,
                Delay(_Sc_miniBossDeathFeedBack.ArrivalSeconds - _Sc_miniBossDeathFeedBack.SecondsToAppear)
            ),
            fight,
            Sequence(death, new BDT_MiniBossDeathFeedBack())
        );

    public Node Reveal() => new BDT_ActivateAnimationComponent { skeleton = Body.Skeleton };

    /// <summary>Takes a state of the boss's driver by its name.</summary>
    public Node Drive(string state) => Drive(Self.Require<StateDriver>().NumberOf(state));

    /// <summary>Takes a state and stays in it for a time.</summary>
    public Node Hold(string state, float seconds) => Sequence(Drive(state), Delay(seconds));

    /// <summary>Whether the boss has no more than this share of its health left.</summary>
    public Node HealthBelow(float share) => Check(() => Body.Health.currentHealth <= share * Body.Health.MaxHealth);

    /// <summary>The steps, once half of the health is gone. Before that it succeeds without them.</summary>
    public Node WhenWounded(params Node[] steps) => Succeed([HealthBelow(0.5f), .. steps]);

    /// <summary>Runs the steps the first time that the health is below a share, and fails at any other time.</summary>
    public Node OnceBelow(float share, string name, params Node[] steps)
    {
        var passed = Variables.Bool(name);
        latches.Add(passed);
        Shared<int> threshold = 0;
        return Sequence(
            Not(Is(passed)),
            Do(() => threshold.Value = (int)(share * Body.Health.MaxHealth)),
            new BDT_CheckFloatInferior
            {
                comparator = threshold,
                isbelowPalier = passed,
                setFirstAttack = false,
            },
            Named(name, steps)
        );
    }

    /// <summary>Runs one of the attacks, drawn at random but never twice running.</summary>
    public static Node OneOf(params (string Name, Node Steps)[] attacks)
    {
        Shared<int> drawn = 0;
        var marks = Array.ConvertAll(attacks, attack => new AttackMark(attack.Name));
        foreach (var mark in marks)
            mark.Peers = marks;
        var demanded = Check(() => (drawn.Value = Array.FindIndex(marks, static mark => mark.IsDemanded)) >= 0);
        var draw = new BDT_RandomAttk { attkList = [.. Enumerable.Range(0, attacks.Length)], targetValue = drawn };
        return Sequence(
            Selector(demanded, UntilSuccess(draw)),
            Selector([
                .. attacks.Select(
                    (attack, id) =>
                        Sequence(
                            new BDT_CheckAttkState { currentState = drawn, desiredState = id },
                            marks[id],
                            attack.Steps
                        )
                ),
            ])
        );
    }

    /// <summary>An attack or a change of phase that the tree chooses in some other way.</summary>
    public static Node Named(string name, params Node[] steps) => Sequence([new AttackMark(name), .. steps]);

    /// <summary>Takes every enemy shot, pooled strike and beam away.</summary>
    public static Node ClearHazards() => Sequence(new BDT_DestroyProjectilesInRoom(), Do(EndStrikesAndBeams));

    public static void EndStrikesAndBeams()
    {
        _Sc_EnemyAttackHitBox.CallOffAll();
        foreach (var beam in Scene.All<_Sc_LaserShapeEnemy>())
            beam.cancelLaser();
    }
}
