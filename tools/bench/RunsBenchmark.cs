/*
 * Plays a series of bot runs in a real window and prints one line of JSON with memory, load and
 * slow-frame figures. Run opens the window and the sounds, then hands Playthrough.Play a Watch
 * callback that builds the speakers, the game loop and the RunWatch service and hooks the
 * per-frame handlers. While the runs go on, RunWatch gathers the timings and Draw adds the late
 * glyphs to it. Print reads the totals once Play has returned, and the exit code comes from the
 * report's outcome.
 */
using System.CommandLine;
using System.Diagnostics;
using System.Text.Json;
using Korvan.Platform;

namespace Korvan.Tools;

/// <summary>Has the bot play run after run in one world, with a window and sound, and watches for leaks and hitches.</summary>
public sealed class RunsBenchmark : IBenchmark
{
    private const int FramesToWaitAt = 10;

    private static readonly TimeSpan TimeInMenus = TimeSpan.FromSeconds(5);

    private readonly Option<int> runs = new("--runs") { DefaultValueFactory = _ => 10 };
    private readonly Option<int> seed = new("--seed") { DefaultValueFactory = _ => 1 };
    private readonly Option<bool> immortal = new("--immortal") { Description = "Play each run to its end." };
    private readonly Option<string> language = new("--language")
    {
        Description = "The system's language, such as ja.",
        DefaultValueFactory = _ => "en",
    };
    private readonly Option<int> drawEvery = new("--draw-every")
    {
        Description = "Frames between pictures.",
        DefaultValueFactory = _ => 60,
    };

    public Command Build()
    {
        var command = new Command("runs", "Play runs in a row in a window, and report memory, loads and slow frames.")
        {
            runs,
            seed,
            immortal,
            language,
            drawEvery,
        };
        command.SetAction(Run);
        return command;
    }

    private int Run(ParseResult given)
    {
        using var window = new GameWindow("Korvan");
        string cache = OffscreenRenderer.CacheFolder;
        using var sounds = new SoundLibrary([.. AudioServices.Clips()], typeof(Sounds).Assembly, cache);
        GameLoop? loop = null;
        SoundDevice? speakers = null;
        RunWatch? watch = null;
        // At least 1, because Draw divides by it and a zero would throw.
        int interval = Math.Max(1, given.GetValue(drawEvery));

        void Draw()
        {
            // Pictures fall on frames 1, 61, 121 with an interval of 60. Taking 1 % interval on
            // the right keeps an interval of 1 working: both sides are then 0, so every frame is
            // drawn.
            if (Time.Frame % interval != 1 % interval)
                return;
            // LateGlyphs is a running total, so the count for this picture is the difference
            // across Draw. It is added only during a fight.
            int late = loop!.LateGlyphs;
            loop.Draw();
            if (RunWatch.IsFighting)
                watch!.GlyphsInFights += loop.LateGlyphs - late;
        }

        var report = Playthrough.Play(
            new()
            {
                Seed = given.GetValue(seed),
                Runs = given.GetValue(runs),
                Immortal = given.GetValue(immortal),
                Watch = host =>
                {
                    speakers = new();
                    App.Settling += sounds.Settle;
                    loop = new(window, StartScreen.Prepare(window, cache, sounds, "title/logo"));
                    App.SystemLanguage = given.GetValue(language)!;
                    Precompiler.Start(typeof(GameContent).Assembly);
                    watch = World.Service<RunWatch>();
                    // The order of these handlers matters. AfterFrame closes the frame's timing
                    // first, so neither drawing nor the long sleep on the title is counted as game
                    // logic.
                    host.Ticked += watch.AfterFrame;
                    host.Ticked += Draw;
                    host.Ticked += WaitOnTheTitle;
                },
            }
        );
        // These two were made inside the callback, so they cannot be using declarations. They go
        // before the sounds and the window, which are released when the method returns.
        speakers?.Dispose();
        loop?.Dispose();

        Print(report, watch!);
        // A win and a death both count as a finished playthrough; any other outcome makes the
        // command fail.
        return report.Outcome is Outcome.Won or Outcome.Died ? 0 : 1;
    }

    /// <summary>The bot is through the menus in no time, where a player gives the work in the background some seconds.</summary>
    private static void WaitOnTheTitle()
    {
        if (Time.Frame == FramesToWaitAt)
            Thread.Sleep(TimeInMenus);
    }

    private static void Print(PlayReport report, RunWatch watch)
    {
        // The property names become the JSON keys, so renaming one changes the output. Shifting by
        // 20 turns bytes into whole megabytes, rounded down.
        var figures = new
        {
            outcome = $"{report.Outcome}",
            errors = report.Errors,
            heapMb = watch.HeapMb,
            entities = watch.Entities,
            peakResidentMb = Process.GetCurrentProcess().PeakWorkingSet64 >> 20,
            longestLoadMs = Math.Round(watch.LongestLoadMs),
            longestFightFrameMs = Math.Round(watch.LongestFightFrameMs, 1),
            lateFightFrames = watch.LateFightFrames,
            lateByOwnWork = watch.LateByOwnWork,
            glyphsInFights = watch.GlyphsInFights,
        };
        Console.WriteLine(JsonSerializer.Serialize(figures));
    }
}
