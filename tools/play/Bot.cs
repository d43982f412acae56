namespace Korvan.Tools;

/// <summary>A player. It may read anything in the world, but acts only through its <see cref="Hands"/>.</summary>
internal sealed partial class Bot(Host host, PlayOptions options)
{
    private const int FramesPerThought = 4;

    private readonly Hands hands = Hands.On(options.Device, host);
    private readonly Navigator navigator = new();
    private readonly Threats threats = new();

    // Its own, so that its whims take nothing from the rules' random source.
    private readonly Random dice = new(options.Seed);
    private string doing = "";

    public int RoomsEntered { get; private set; }
    public Vector2 LastPosition { get; private set; }

    /// <summary>The name of the room in which it was last.</summary>
    public string Place { get; private set; } = "no room";

    /// <summary>The kind of that room.</summary>
    public RoomKind? Kind { get; private set; }

    /// <summary>Where it is, what it is trying to do and how the game stands, for whoever must find out why it stuck.</summary>
    public string Situation =>
        $"{Scenes.Current}, {Place}: {doing}" + (Sc_Cerveau.Exists ? $"; {Circumstances()}" : "");

    private static Sc_Cerveau Player => Sc_Cerveau.instance;
    private static Vector2 Here => Player.Position;
    private static bool InTutorial => _Sc_roundManager.InTutorial;

    /// <summary>Decides on one thing, does it, and lets a few frames pass.</summary>
    public void Act()
    {
        if (!WorkMenus())
            Play();
        hands.Wait(FramesPerThought);
    }

    /// <summary>Takes its hands off the controls.</summary>
    public void Rest() => hands.Rest();

    private void Play()
    {
        LastPosition = Here;
        NoteRoom();
        threats.Look(Here);
        if (!Attack() && !TendBuild())
            Explore();
    }

    private void Tell(string intent)
    {
        if (intent != doing)
            options.Diary?.Invoke($"{Time.RealNow, 7:0.0} {Place}: {intent}");
        doing = intent;
    }

    private string Circumstances()
    {
        var foes = Fight?.CurrentWave.Where(foe => foe != null && foe.ActiveInScene).Select(Describe) ?? [];
        return $"at {Here - room?.Position:0}, way found {navigator.Reaches}, stunned {Player.PlayerStunned}, time scale {Time.Scale}, "
            + $"menu {(Pause.instance.inAMenu ? Pause.instance.pauseState : "none")}, in combat {Pause.instance.inCombat}, "
            + $"objective {_Sc_onBoardingObjectiveHud.instance.currentObjectiveData?.name ?? "none"}, "
            + $"wave {Fight?.currentWave} [{string.Join(", ", foes)}]";

        string Describe(Entity foe) =>
            $"{foe.Name} at {foe.Position - room?.Position:0} with {foe.Get<_Sc_CharaHealthOpti>()?.currentHealth:0}";
    }
}
