namespace Korvan.Game;

/// <summary>Virivavo's animation driver: one body and one table of states for each phase, her charges and her hit flash.</summary>
public sealed partial class _Sc_virivavoAnimState : Component
{
    public const int Phases = 3;

    /// <summary>The first body's pose before the fight. It stands apart from the run of state numbers.</summary>
    public const int StaticSpawn = 100;

    private static readonly string[][] States =
    [
        [
            "idle",
            "spawnRecover",
            "walk",
            "invocStartup",
            "invocLoop",
            "invocFrappe",
            "invocRecover",
            "rocketStartup",
            "rocketLoop",
            "rocketRecover",
            "slashStartup",
            "slashLoop01",
            "slashFrappe",
            "slashLoop2",
            "slashLoop3",
            "slashRecover",
            "spreadStartup",
            "spreadLoop",
            "spreadRecover",
            "chargeStartup",
            "chargeLoop",
            "chargeRecover",
            "switchRecover",
            "staticSpawn",
        ],
        [
            "idle2",
            "spawn2",
            "walk2",
            "canonStartup",
            "canonLoop",
            "canonRecover",
            "orbStartup",
            "orbLoop",
            "orbRecover",
            "tailStartup",
            "tailLoop",
            "tailRecover",
            "stompStartup",
            "stompLoop",
            "stompRecover",
            "switchBack",
        ],
        [
            "idle3",
            "spawn3",
            "walk3",
            "epeeStartup",
            "epeeLoop",
            "epeeRecover",
            "canonStartup2",
            "canonLoop2",
            "canonRecover2",
            "eyeStartup",
            "eyeLoop",
            "eyeRecover",
            "shotgunStartup",
            "shotgunLoop",
            "shotgunRecover",
            "tching",
            "death",
            "spawnStatic",
        ],
    ];
    private static readonly string[] RestingStates = ["staticSpawn", "spawn2", "death"];

    public Entity skeleton1 = null!;
    public Entity skeleton2 = null!;
    public Entity skeleton3 = null!;
    public Entity hurtBox = null!;

    /// <summary>Where the hurt box is at rest, and during the rockets, a charge and the spread.</summary>
    public List<Entity> hurtBoxAnchor = [];

    public int currentPhase = 1;

    private Rig skeletonAnimationScript = null!;

    /// <summary>The one parameter that is true, of all three tables.</summary>
    public string? State { get; private set; }

    public static IReadOnlyList<string> StatesOf(int phase) => States[phase - 1];

    /// <summary>The value that <see cref="SetState"/> takes for a parameter of a phase.</summary>
    public static int ValueOf(int phase, string parameter) =>
        parameter == "staticSpawn" ? StaticSpawn : Array.IndexOf(States[phase - 1], parameter);

    /// <summary>Enters a state of the current phase. A value outside its table changes nothing.</summary>
    public void SetState(int state)
    {
        if (NameOf(state) is not { } name)
            return;

        State = name;
        setAnimatorParameters();
        if (AnchorOf(name) is { } anchor)
            setHurtBoxTransform(anchor);
    }

    public void setAnimatorParameters()
    {
        if (currentPhase is >= 1 and <= Phases)
            Push(currentPhase, State);
    }

    public void resetStates()
    {
        setAllStatesFalse();
        for (int phase = 1; phase <= Phases; phase++)
            Push(phase, RestingStates[phase - 1]);
    }

    public void setAllStatesFalse() => State = null;

    /// <param name="isStart">The first body takes over without entering a state.</param>
    public void changePhase(int newPhase, bool isStart)
    {
        currentPhase = newPhase;
        if (newPhase is < 1 or > Phases)
            return;

        Require<_Sc_hitEnnemyFeedback>().changeSkeleton(newPhase);
        skeletonAnimationScript = BodyOf(newPhase).Require<Rig>();
        BodyOf(newPhase).ShowSkeleton(true);
        if (newPhase == 1)
        {
            if (!isStart)
                Enter("switchRecover");
            removePhase1();
            return;
        }

        // The old body stays for a frame, until the new one has taken its pose.
        RunAfter(Wait.Frame, removePhase1);
        if (newPhase == Phases)
            Enter("spawnStatic");
        Enter(newPhase == Phases ? "spawn3" : "spawn2");
    }

    /// <summary>Switches all three bodies off, facing right.</summary>
    public void disableComponents()
    {
        for (int phase = 1; phase <= Phases; phase++)
        {
            var body = BodyOf(phase);
            if (body.LocalScale.X < 0)
                body.LocalScale = new(-body.LocalScale.X, skeleton1.LocalScale.Y);
            body.ShowSkeleton(false);
        }
    }

    public void setHurtBoxTransform(int state) => hurtBox.Position = hurtBoxAnchor[state].Position;

    protected override void OnCreated() => skeletonAnimationScript = skeleton1.Require<Rig>();

    private Entity BodyOf(int phase) =>
        phase switch
        {
            1 => skeleton1,
            2 => skeleton2,
            _ => skeleton3,
        };

    private string? NameOf(int value)
    {
        if (currentPhase is < 1 or > Phases)
            return null;

        string[] table = States[currentPhase - 1];
        if (currentPhase == 1 && value == StaticSpawn)
            return table[^1];

        int numbered = currentPhase == 1 ? table.Length - 1 : table.Length;
        return value >= 0 && value < numbered ? table[value] : null;
    }

    private int? AnchorOf(string state) =>
        state switch
        {
            "rocketLoop" => 1,
            "chargeLoop" => 2,
            "spreadLoop" => 3,
            "spawn2" => 0,
            "staticSpawn" => null,
            _ => currentPhase == 1 ? 0 : null,
        };

    private void Enter(string state) => SetState(ValueOf(currentPhase, state));

    private void Push(int phase, string? state)
    {
        var animator = BodyOf(phase).Require<Animator>();
        foreach (string name in States[phase - 1])
            animator.SetBool(name, name == state);
    }

    // Switches off every body but the current one.
    private void removePhase1()
    {
        for (int phase = 1; phase <= Phases; phase++)
        {
            if (phase != currentPhase)
                BodyOf(phase).ShowSkeleton(false);
        }
    }
}
