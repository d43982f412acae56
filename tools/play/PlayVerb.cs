/*
 * Turns the command line into games and an exit code. Build declares the options and hands Run to
 * the parser; Run checks the hero, then plays the seeds one after another, each with its own
 * PlayOptions, through Playthrough.Play. A game that goes wrong comes back as a report and does
 * not stop the seeds after it. The games share one album, which lives until the last has ended.
 */
using System.CommandLine;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Korvan.Tools;

/// <summary>Has the bot play the game from the title on, and prints a line of JSON for each seed.</summary>
public sealed class PlayVerb : IVerb
{
    /// <summary>
    /// Each report must stay on one line, so indenting has to remain off. Outcomes are written as
    /// words, such as "won", and the relaxed encoder leaves accents and quotes in room names and
    /// errors readable.
    /// </summary>
    private static readonly JsonSerializerOptions Json = new(JsonSerializerDefaults.Web)
    {
        Converters = { new JsonStringEnumConverter(JsonNamingPolicy.CamelCase) },
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    private readonly Option<int> seed = new("--seed") { DefaultValueFactory = _ => 1 };
    /// <summary>
    /// Null when it is not given, which Run takes to mean the first seed alone.
    /// </summary>
    private readonly Option<int?> lastSeed = new("--last-seed") { Description = "Play every seed up to this one." };
    private readonly Option<int?> hero = new("--hero")
    {
        Description = "3 to 7; otherwise the seeds take them in turn.",
    };
    private readonly Option<int?> biomes = new("--biomes")
    {
        Description = "Stop, as won, on leaving this many biomes.",
    };
    private readonly Option<int> runs = new("--runs") { Description = "Runs in a row.", DefaultValueFactory = _ => 1 };
    private readonly Option<bool> tutorial = new("--tutorial") { Description = "Play the tutorial first." };
    private readonly Option<bool> immortal = new("--immortal") { Description = "Refill the hearts." };
    private readonly Option<bool> monkey = new("--monkey") { Description = "Mix random presses in." };
    private readonly Option<InputDevice> device = new("--device")
    {
        Description = "What to play on.",
        DefaultValueFactory = _ => InputDevice.Keyboard,
    };
    private readonly Option<bool> diary = new("--diary") { Description = "Tell what the bot does as it goes." };
    private readonly Option<DirectoryInfo?> dataFolder = new("--data-dir") { Description = "Where the saves are." };
    private readonly Option<DirectoryInfo?> shots = new("--shots")
    {
        Description = "Where to put pictures of the run.",
    };
    private readonly Option<float> shotInterval = new("--shot-every")
    {
        Description = "Seconds between pictures.",
        DefaultValueFactory = _ => 5,
    };

    public Command Build()
    {
        var command = new Command("play", "Let a bot play the game without a screen.")
        {
            seed,
            lastSeed,
            hero,
            biomes,
            runs,
            tutorial,
            immortal,
            monkey,
            device,
            diary,
            dataFolder,
            shots,
            shotInterval,
        };
        command.SetAction(Run);
        return command;
    }

    private int Run(ParseResult given)
    {
        const int FirstHero = Sc_BotsDictionnary.FirstHeroId;
        int heroes = Korvans.All.Count;
        // A hero that was not given is null and skips this test. It comes before the album is
        // made, so a refused command makes none.
        if (given.GetValue(hero) is { } asked && (asked < FirstHero || asked >= FirstHero + heroes))
            return Program.Fail($"The heroes are {FirstHero} to {FirstHero + heroes - 1}.");

        using var album = given.GetValue(shots) is { } folder ? new Album(folder, given.GetValue(shotInterval)) : null;
        int first = given.GetValue(seed);
        bool sound = true;
        // The first seed is played even if the last is lower: 5 with a last seed of 3 plays just
        // 5, while 5 with 7 plays three games.
        for (int next = first; next <= Math.Max(first, given.GetValue(lastSeed) ?? first); next++)
        {
            // Without a chosen hero the seeds go round: with five heroes from 3 on, seed 1 plays
            // 3, seed 5 plays 7 and seed 6 plays 3 again. The remainder of a negative number is
            // negative, hence Abs: seed 0 plays 4. Diary lines go to the same output as the
            // reports.
            var options = new PlayOptions
            {
                Seed = next,
                Hero = given.GetValue(hero) ?? FirstHero + Math.Abs((next - 1) % heroes),
                Tutorial = given.GetValue(tutorial),
                Biomes = given.GetValue(biomes),
                Runs = given.GetValue(runs),
                Immortal = given.GetValue(immortal),
                Monkey = given.GetValue(monkey),
                Device = given.GetValue(device),
                DataFolder = given.GetValue(dataFolder)?.FullName,
                Diary = given.GetValue(diary) ? Console.WriteLine : null,
            };
            var report = Playthrough.Play(options, album);
            Console.WriteLine(JsonSerializer.Serialize(report, Json));
            // Dying is a proper end. One stuck or broken game is enough to make the exit code 1,
            // whatever the later seeds do.
            sound &= report.Outcome is Outcome.Won or Outcome.Died;
        }
        return sound ? 0 : 1;
    }
}
