using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The variables of one enemy's tree, and the branches that trees are made of. Each call makes new nodes.</summary>
public sealed partial class Brain(EnemyBody body, TreeVariables variables, float speed)
{
    private const float UsualTracking = 9;

    private readonly List<Node> lastWishes = [];

    public EnemyBody Body { get; } = body;
    public TreeVariables Variables { get; } = variables;
    public Shared<Entity?> Target { get; } = variables.Entity("target");

    /// <summary>Where the next move goes.</summary>
    public Shared<Vector2> Spot { get; } = variables.Vector("spot");
    public Shared<float> Speed { get; } = variables.Float(_Sc_EnemyState.MoveSpeedVariable, speed);
    public Shared<float> ChargeSpeed { get; } =
        variables.Float(_Sc_EnemyState.ChargeSpeedVariable, Balance.Enemies.ChargeSpeed);
    public Shared<float> BackDashSpeed { get; } =
        variables.Float(_Sc_EnemyState.BackDashSpeedVariable, Balance.Enemies.ChargeSpeed);

    /// <summary>The aim follows the target.</summary>
    public Shared<bool> Follows { get; } = variables.Bool("canfollow", true);
    public Shared<float> Tracking { get; } = variables.Float("trackSpeed", UsualTracking);

    private Entity Self => Body.Root;

    /// <summary>Repeats a fight while there is a target, under the reactions to death, stuns and charms.</summary>
    public Node Living(Node fight) =>
        Selector(
            Guard(
                new BDT_checkEnnemyDeath(),
                [
                    Stop(),
                    Do(() => Body.GunGroup.cutAllAttks(desactivate: true)),
                    new BDT_stopSoundOnDeath(),
                    .. lastWishes,
                    Pose(EnemyStates.Dying),
                    Idle(),
                ]
            ),
            Guard(new BDT_DetectStatus(), Stop(), Stunned(), Idle()),
            Race(
                Watching(),
                Sequence(Stand(), Delay(0.2f, 0.8f), Forever(Selector(Sequence(HasTarget(), fight), Pause(0.25f))))
            )
        );

    /// <summary>Adds a step that <see cref="Living"/> takes once, at the enemy's death.</summary>
    public void OnDeath(Node step) => lastWishes.Add(step);

    /// <summary>Keeps choosing the target and turning the aim to it. It never ends.</summary>
    public Node Watching() =>
        Forever(
            new BDT_DetectTarget { targetToChase = Target },
            new BDT_enemyGunFollowPlayer
            {
                target = Target,
                canon = Body.Aim,
                canFollow = Follows,
                trackSpeed = Tracking,
            }
        );

    public Node HasTarget() => new BDT_CheckIfNull { objectTocheck = Target };

    /// <summary>Repeats the steps a number of times that is drawn anew for each run. Both limits are included.</summary>
    public static Node Several(int least, int most, params Node[] steps)
    {
        Shared<int> done = 0,
            wanted = 0;
        return Sequence(
            Do(() => (done.Value, wanted.Value) = (0, Rng.Rules.Range(least, most + 1))),
            UntilFailure([new BDT_RandomRepeater { attaksDone = done, maxAttaks = wanted }, .. steps, Add(done, 1)])
        );
    }

    public static Node Pose(int state) => new BDT_SetState { stateValue = state };

    /// <summary>Takes a state of the kind's own driver.</summary>
    public Node Drive(int state) => Sequence(Pose(EnemyStates.None), Body.Driver!.Value.Task(state));

    public Node Stand() => Sequence(Stop(), Posed(EnemyStates.None, Move.Idle));

    public Node Walk() => Posed(EnemyStates.Walk, Move.Walk);

    public Node Stunned() => Posed(EnemyStates.Stun, Move.Stun);

    public Node Pause(float seconds) => Sequence(Stand(), Delay(seconds));

    /// <summary>Runs the steps, and then the clean-up, also when a stun or a death cuts them short.</summary>
    public static Node Finally(Action cleanUp, params Node[] steps) => Race(new UntilLeft(cleanUp), Sequence(steps));

    /// <summary>Shows a dormant object for as long as the steps run.</summary>
    public static Node Showing(Entity shown, params Node[] steps) =>
        Finally(() => shown.Active = false, [new BDT_SetActive { objectToActivate = shown, active = true }, .. steps]);

    /// <summary>Holds the aim still during the steps, so that the player can step out of it.</summary>
    public Node Locked(params Node[] steps) => Finally(() => Follows.Value = true, [Set(Follows, false), .. steps]);

    /// <summary>Keeps the body from turning with the aim during the steps.</summary>
    public Node Unturning(params Node[] steps) =>
        Sequence(
            Finally(() => Body.State.canFace = true, [new BDT_setFacing { facing = false }, .. steps]),
            new BDT_CheckFacing()
        );

    /// <summary>Lets the aim only creep after the target during the steps.</summary>
    public Node Creeping(float rate, params Node[] steps) =>
        Finally(() => Tracking.Value = UsualTracking, [Set(Tracking, rate), .. steps]);

    public static Node Sound(_Sc_simpleAudioEvent sound) =>
        new BDT_playSound
        {
            soundToPlay = sound,
            useSoundDistance = true,
            addToSoundList = true,
            lifetime = 3,
        };

    public static Node Effect(string tag, Entity place) =>
        new BDT_GetPooledObject { objectToGet = tag, destinationObject = place };

    /// <summary>An effect that announces something, and so ends early if the enemy dies first.</summary>
    public Node Omen(string tag, Entity place)
    {
        Shared<Entity?> effect = new();
        OnDeath(new BDT_resetFx { fxToReset = effect });
        return new BDT_GetPooledObject
        {
            objectToGet = tag,
            destinationObject = place,
            returnObject = effect,
        };
    }

    public static Node Shake(float force) =>
        new BDT_ScreenShake
        {
            intensity = force,
            duration = 0.25f,
            vibartion = 30,
        };

    /// <summary>A long, faint tremor.</summary>
    public static Node Rumble(float seconds) =>
        new BDT_ScreenShake1 { shakeDuration = seconds, shakeIntensity = 0.06f };

    // A driver without that move stands instead.
    private Node Posed(int state, Move move) =>
        Body.Driver is var (task, moves)
            ? Sequence(Pose(state), task(Math.Max(Array.IndexOf(moves, move), 0)))
            : Pose(state);

    /// <summary>Runs until its branch is left, and then calls back.</summary>
    private sealed class UntilLeft(Action leave) : Node
    {
        protected override NodeStatus OnUpdate() => NodeStatus.Running;

        protected override void OnEnd() => leave();
    }
}
