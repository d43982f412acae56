namespace Korvan.Content;

/// <summary>Every kind of ordinary enemy, and where in a run each is met.</summary>
public static class Roster
{
    // The kinds that other content asks for by name.
    public const string Cantor = "cantor";
    public const string Tusker = "tusker";
    public const string Kiln = "kiln";
    public const string Legionary = "legionary";

    /// <summary>The loot goblin.</summary>
    public const string Magpie = "magpie";

    /// <summary>An exploding minion, for summoners.</summary>
    public const string SquibMinion = "squib-minion";

    private const int Court = 0;
    private const int Foundry = 1;
    private const int Archive = 2;
    private const int Engine = 3;

    // A weight runs from the start of a biome to its end; below 0 the kind is not met yet. A cap counts a whole room.
    private static readonly Posting[] Postings =
    [
        new(Shooters.Cantor(Cantor), Court, Early: 10, Late: 6, Cap: 6),
        new(Soldiers.Legionary(Legionary, shots: 3, shotSpeed: 26, rest: 2.2f), Court, 10, 6, 6),
        new(Brutes.Tusker(Tusker), Court, 3, 7, 3),
        new(Vermin.Hopper("hopper"), Court, 6, 5, 4),
        new(Vermin.Wasp("wasp"), Court, 1, 6, 3),
        new(Vermin.Squib("squib"), Court, 0, 7, 4),
        new(Artillery.Kiln(Kiln), Court, -1, 6, 2),
        new(Artillery.Drummer("drummer"), Court, -2, 5, 2),
        new(Shooters.Piper("piper"), Court, -1, 7, 2),
        new(Soldiers.Legionary("legionary-foundry", shots: 3, shotSpeed: 26, rest: 2.5f), Foundry, 12, 9, 7),
        new(Shooters.BouncingPiper("piper-foundry"), Foundry, 5, 5, 3),
        new(Vermin.Husk("husk"), Foundry, 3, 3, 2),
        new(Brutes.Tusker("tusker-foundry", shrapnel: true), Foundry, 4, 4, 2),
        new(Vermin.Squib("squib-foundry"), Foundry, 3, 3, 2),
        new(Casters.Lantern("lantern"), Foundry, 1, 4, 1),
        new(Shooters.ExplodingSexton("sexton"), Foundry, 4, 5, 3),
        new(Shooters.Yaroison("yaroison"), Foundry, 2, 4, 2),
        new(Artillery.TorpedoKiln("kiln-foundry"), Foundry, 0, 3, 1),
        new(Soldiers.Needle("needle"), Foundry, 1, 5, 2),
        new(Machines.Weaver("weaver"), Foundry, 0, 5, 1),
        new(Brutes.Golem("golem"), Foundry, -3, 5, 1),
        new(Shooters.HomingCantor("cantor-archive"), Archive, 8, 7, 5),
        new(Shooters.PoisonPiper("piper-archive"), Archive, 10, 10, 6),
        new(Vermin.Wasp("wasp-archive", stings: 3, stingSpeed: 38), Archive, 8, 7, 5),
        new(Vermin.Hopper("hopper-archive"), Archive, 3, 2, 2),
        new(Machines.Urchin("urchin"), Archive, 5, 5, 2),
        new(Shooters.ElderYaroison("yaroison-archive"), Archive, 3, 6, 2),
        new(Brutes.RampagingTusker("tusker-archive"), Archive, 4, 5, 3),
        new(Casters.Chorister("chorister"), Archive, 2, 4, 2),
        new(Artillery.Drummer("drummer-archive", big: true), Archive, 2, 2, 1),
        new(Casters.LastingLantern("lantern-archive"), Archive, 6, 8, 5),
        new(Casters.Warden("warden"), Archive, -1, 3, 1),
        new(Soldiers.Needle("needle-archive"), Archive, 1, 5, 2),
        new(Shooters.SnakeCantor("cantor-engine"), Engine, 8, 6, 4),
        new(Soldiers.Legionary("legionary-engine", shots: 5, shotSpeed: 42, rest: 0.5f), Engine, 10, 8, 6),
        new(Vermin.Husk("husk-engine"), Engine, 7, 5, 4),
        new(Shooters.FieldSexton("sexton-engine"), Engine, 4, 4, 2),
        new(Soldiers.Praetor("praetor"), Engine, 3, 5, 2),
        new(Machines.Astrolabe("astrolabe"), Engine, 8, 8, 5),
        new(Artillery.BarrageKiln("kiln-engine"), Engine, 3, 4, 1),
        new(Artillery.Drummer("drummer-engine", big: true, poison: true), Engine, 2, 2, 1),
        new(Casters.SweepingLantern("lantern-engine"), Engine, 8, 9, 5),
        new(Machines.Weaver("weaver-engine", mixed: true), Engine, 2, 4, 1),
        new(Casters.Standard("standard"), Engine, 1, 3, 1),
        new(Brutes.LaserGolem("golem-engine"), Engine, 0, 4, 1),
    ];

    /// <summary>Every kind that has an enemy pool: those of the biomes, and those that only a room or a boss calls for.</summary>
    public static IReadOnlyList<Enemy> Kinds { get; } =
    [
        .. Postings.Select(posting => posting.Kind),
        Vermin.Magpie(Magpie),
        Vermin.Squib(SquibMinion, sheet: "creatures/squib").Summoned(),
    ];

    public static IEnumerable<Enemy> KindsOf(int biome) =>
        Postings.Where(posting => posting.Biome == biome).Select(posting => posting.Kind);

    /// <summary>A spawner's table, good for every biome.</summary>
    public static List<SpawnCandidate> Candidates() => [.. Postings.Select(posting => posting.Candidate)];

    /// <summary>A tile's caps, in the order of <see cref="Candidates"/>. Kinds of other biomes have none to spare.</summary>
    public static List<VarianteData> Caps(int biome) =>
        [.. Postings.Select(posting => new VarianteData(posting.Kind.Name, posting.Biome == biome ? posting.Cap : 0))];

    /// <summary>The table of a spawner that always gives one kind.</summary>
    public static List<SpawnCandidate> Only(string name) => [new(name, Curve.Constant(1))];

    /// <summary>Adds the scene's list of enemies and its health table, which takes in every <see cref="IEnemyTable"/>.</summary>
    public static void AddTo(Entity scene)
    {
        var keeper = scene.AddChild("Enemies");
        keeper.Add<_Sc_EnemiesList>();

        keeper.Add(
            new _Sc_EnemiesHealthManager
            {
                biomeMultiplier = [.. Balance.Enemies.HealthFactorByBiome],
                enemyTable =
                [
                    .. IEnemyTable.AllKinds.Select(kind => new _Sc_EnemiesHealthManager.Enemy(kind.Name, kind.Health)),
                ],
            }
        );
    }

    /// <summary>A kind's place in one biome: its weight early and late in the dungeon, and its cap.</summary>
    private sealed record Posting(Enemy Kind, int Biome, float Early, float Late, int Cap)
    {
        private static readonly Curve Never = Curve.Constant(0);

        public SpawnCandidate Candidate { get; } =
            Weigh(
                Kind.Name,
                Biome,
                Early < 0 ? Curve.Linear((Early / (Early - Late), 0), (1, Late)) : Curve.Linear((0, Early), (1, Late))
            );

        private static SpawnCandidate Weigh(string name, int biome, Curve weight)
        {
            Curve In(int other) => other == biome ? weight : Never;
            return new(name, In(Court), In(Foundry), In(Archive), In(Engine));
        }
    }
}
