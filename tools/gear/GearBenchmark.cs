/*
 * Prints up to four tables and then one line of JSON. For each table, Rows picks the entries asked
 * for and prints the heading, a trial class measures each entry, and Print and Columns lay out the
 * line. Run must set the filter before the first table, since Rows reads it from a field.
 * Abilities and chips also give a median for each rarity, and these make up the JSON.
 */
using System.CommandLine;
using System.Text.Json;

namespace Korvan.Tools;

/// <summary>Prints what each gun, hero, ability and chip is worth: the table that a designer tunes from.</summary>
public sealed class GearBenchmark : IBenchmark
{
    /// <summary>
    /// The index is the rarity number of guns, abilities and chips, so the order matters; a number
    /// outside 0 to 2 throws when its row is printed.
    /// </summary>
    private static readonly string[] RarityNames = ["common", "epic", "legendary"];

    private readonly Option<string> only = new("--only")
    {
        Description = "Tables (guns, heroes, abilities, chips) or single rows by id, separated by commas.",
    };
    private readonly Option<int> seed = new("--seed") { DefaultValueFactory = _ => 1 };
    private readonly Option<int> fights = new("--fights")
    {
        Description = "Fights for each chip.",
        DefaultValueFactory = _ => 16,
    };

    /// <summary>
    /// Null stands for no filter, and every table is printed whole.
    /// </summary>
    private string[]? wanted;

    public Command Build()
    {
        var command = new Command("gear", "Measure the damage of guns, heroes and abilities, and the gain of chips.")
        {
            only,
            seed,
            fights,
        };
        command.SetAction(Run);
        return command;
    }

    private void Run(ParseResult given)
    {
        // Names are compared whole and with their case: "guns,rebound" gives the table of guns and
        // the single row of that chip.
        wanted = given.GetValue(only)?.Split(',');
        int first = given.GetValue(seed);
        PrintGuns(first);
        PrintHeroes(first);
        var abilityShare = PrintAbilities(first);
        // One trial serves all chips, because it remembers the paces it has measured: the bare gun
        // is fought with once, not again for each chip.
        var chipGain = PrintChips(new(first, given.GetValue(fights)));
        // With a filter, the medians cover only the rows that were printed.
        Console.WriteLine(JsonSerializer.Serialize(new { chipGain, abilityShare }));
    }

    private void PrintGuns(int first)
    {
        // The sort is stable, so the default gun stays ahead of the others of its rarity.
        var guns = Weapons.All.Prepend(Weapons.Default).OrderBy(gun => gun.weaponRarity);
        foreach (var gun in Rows("guns", guns, gun => gun.weaponCodeName, AttackTrial.Heading))
            Print(gun.weaponCodeName, RarityNames[gun.weaponRarity], Columns(AttackTrial.OfGun(gun, first)));
    }

    private void PrintHeroes(int first)
    {
        // Numbered before the filter is applied, so a hero asked for alone still gets its right
        // id.
        foreach (var (index, model) in Rows("heroes", Korvans.All.Index(), hero => hero.Item.Name, AttackTrial.Heading))
        {
            int hero = Sc_BotsDictionnary.FirstHeroId + index;
            Print(model.Name, "primary", Columns(AttackTrial.OfHero(hero, "Attack", first)));
            Print(model.Name, "secondary", Columns(AttackTrial.OfHero(hero, "SubAttack", first)));
        }
    }

    private int[] PrintAbilities(int first)
    {
        const string Heading = "one use: damage to one enemy, % of a regular of the last biome, % of the first boss";
        List<(int, float)> shares = [];
        var abilities = AbilityBook.All.OrderBy(ability => ability.rarity);
        foreach (var ability in Rows("abilities", abilities, AbilityBook.IdOf, Heading))
        {
            var (damage, share, bossShare) = AbilityTrial.Of(ability, first);
            Print(AbilityBook.IdOf(ability), RarityNames[ability.rarity], Columns([damage, share, bossShare]));
            // An ability without damage has its row, but would pull the median down.
            if (damage > 0)
                shares.Add((ability.rarity, share));
        }
        return MediansByRarity(shares);
    }

    private int[] PrintChips(ChipTrial trial)
    {
        List<(int, float)> gains = [];
        foreach (var chip in Rows("chips", Chips.All, ChipTrial.IdOf, "% more damage a second in the Foundry's fights"))
        {
            string id = ChipTrial.IdOf(chip);
            float gain = trial.GainOf(id);
            Print(id, RarityNames[chip.rarity], $"{Columns([gain])}  {ChipTrial.RemarkOn(id)}");
            // Chips for other ends are printed with a remark and left out of the median.
            if (ChipTrial.IsForDamage(id))
                gains.Add((chip.rarity, gain));
        }
        return MediansByRarity(gains);
    }

    /// <summary>The rows of a table that were asked for. Its heading is printed if there are any.</summary>
    private List<T> Rows<T>(string table, IEnumerable<T> all, Func<T, string> idOf, string heading)
    {
        // A row is kept for its table's name or for its own id.
        var rows = all.Where(row => wanted == null || wanted.Contains(table) || wanted.Contains(idOf(row))).ToList();
        if (rows.Count > 0)
            Console.WriteLine($"== {table}, {heading}");
        return rows;
    }

    /// <summary>
    /// Trimmed because a chip without a remark would end in two spaces.
    /// </summary>
    private static void Print(string id, string kind, string figures) =>
        Console.WriteLine($"{id, -16} {kind, -10}{figures}".TrimEnd());

    private static string Columns(IEnumerable<float> figures) =>
        string.Concat(figures.Select(figure => $"{figure, 8:0.0}"));

    /// <summary>
    /// The position in RarityNames is the rarity looked for, so the result has one number for each
    /// name, in that order. Shares of 10, 20 and 60 for commons give 20 as the first.
    /// </summary>
    private static int[] MediansByRarity(List<(int Rarity, float Figure)> rows) =>
        [
            .. RarityNames.Select(
                (_, rarity) => Maths.Round(rows.Where(row => row.Rarity == rarity).Select(row => row.Figure).Median())
            ),
        ];
}
