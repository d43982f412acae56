using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

public static partial class Soldiers
{
    // The states of its driver.
    private const int BackStart = 2,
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

    /// <summary>The sniper: a long shot down a warning line from afar, and a pistol and a dash from close by.</summary>
    public static Enemy Needle(string name) =>
        Enemy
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
            .Tree(NeedleRound);

    private static Node NeedleRound(Brain brain)
    {
        var longShot = LongShot(brain);
        return Selector(
            Sequence(
                brain.InSight(18),
                PistolBurst(brain),
                Selector(Leap(brain, BackStart, BackLoop, 160), Leap(brain, FrontStart, FrontLoop, 50))
            ),
            Sequence(brain.CloseIn(62), longShot, brain.Drive(SnipeRecover), Delay(0.6f), brain.RunFar(limit: 1.8f))
        );
    }

    private static Node Leap(Brain brain, int start, int loop, float bearing) =>
        Sequence(
            brain.PickSpot(bearing, 20),
            Stop(),
            brain.Drive(start),
            Delay(0.25f),
            brain.Drive(loop),
            brain.DashToSpot()
        );

    private static Node PistolBurst(Brain brain) =>
        Sequence(
            Stop(),
            brain.Drive(PistolStart),
            brain.Tell(WindUp),
            brain.Drive(PistolLoop),
            brain.Fire(1),
            brain.Drive(PistolRecover),
            Delay(0.3f)
        );

    private static Node LongShot(Brain brain)
    {
        var line = brain.Body.AddAimLine(EnemyLayout.AimLine);
        return Finally(
            () => line.activate(false),
            Stop(),
            brain.Drive(SnipeStart),
            Do(() => line.activate(true)),
            brain.Tell(1, Sounds.EnemySniperAim),
            brain.Drive(SnipeLoop),
            brain.Locked(
                Do(() => line.changeMaterial(timer: false, 0)),
                Delay(0.3f),
                brain.Drive(Snipe),
                brain.Fire(0),
                Delay(0.2f),
                // Whoever stays in the line is shot at again.
                Succeed(brain.PlayerInLine(), Delay(0.3f), brain.Fire(0))
            )
        );
    }
}
