namespace Korvan.Tools;

/// <summary>
/// What a chip adds to a gun: the bot fights the same rooms of the Foundry with and without it, on foot and with the gun
/// alone, taking a common gun of each family in turn.
/// </summary>
internal sealed class ChipTrial(int firstSeed, int fights)
{
    private const int Foundry = 1;
    private const float LongestFight = 60;

    private static readonly string[] Guns = ["sunspike", "triad", "thresher", "needle"];

    /// <summary>These give safety, money or energy, or work only on bosses or in the Korvan.</summary>
    private static readonly string[] ForOtherEnds =
    [
        "stun",
        "freeze",
        "pinata",
        "harvest",
        "steal",
        "charm",
        "slayer",
        "legacy",
        "armour",
        "reverse",
    ];

    /// <summary>A chip that is made for combinations is judged by what it adds to its partner.</summary>
    private static readonly Dictionary<string, string> Partners = new()
    {
        ["rebound"] = "pinball",
        ["affliction"] = "poison",
        ["contagion"] = "poison",
    };

    private readonly Dictionary<string, float> paces = [];

    public static string IdOf(_Sc_puceData chip) => chip.puceName["chip-".Length..];

    public static bool IsForDamage(string id) => !ForOtherEnds.Contains(id);

    public static string RemarkOn(string id) =>
        !IsForDamage(id) ? "not a damage chip"
        : Partners.TryGetValue(id, out var partner) ? $"with {partner}"
        : "";

    /// <summary>In percent.</summary>
    public float GainOf(string id)
    {
        string[] bare = Partners.TryGetValue(id, out var partner) ? [partner] : [];
        return 100 * (PaceWith([.. bare, id]) / PaceWith(bare) - 1);
    }

    /// <summary>Damage a second, as a geometric mean, so that every gun and room weighs the same.</summary>
    private float PaceWith(string[] chips)
    {
        string key = string.Join('+', chips);
        if (!paces.TryGetValue(key, out float pace))
            paces[key] = pace = MathF.Exp(Enumerable.Range(0, fights).Average(fight => MathF.Log(Fight(fight, chips))));
        return pace;
    }

    private float Fight(int number, string[] chips)
    {
        int seed = firstSeed + number;
        var rooms = RoomPlans.Of(BiomeKit.Foundry, RoomKind.Fight);
        using var host = new Host(seed);
        var arena = host.StartArena(
            Foundry,
            Path.GetFileName(rooms[seed % rooms.Count].Name),
            ownEnemies: true,
            enter: false
        );
        arena.Player.Wield(Weapons.Named(Guns[number % Guns.Length]));
        foreach (var (slot, id) in chips.Index())
            Sc_ChipSlots.instance.forceEquipChip(slot, Chips.Named(id));
        arena.Player._sc_piloteHealth.godMode = true;
        arena.Enter();

        var figures = new FightFigures();
        host.Ticked += () => figures.Update();
        var bot = new Bot(host, new() { Seed = seed, GunOnly = true });
        for (float deadline = Time.RealNow + LongestFight; !arena.Room.fightIsOver && Time.RealNow < deadline; )
            bot.Act();
        return figures.Damage / figures.EngagedSeconds;
    }
}
