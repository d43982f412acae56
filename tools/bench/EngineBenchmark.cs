/*
 * Runs the same arenas in the live engine and as bare circles, and compares their times. Run
 * repeats Measure over some rounds with shared Samples, which gather the frames of all rounds
 * before the final medians are taken. Measure builds both forms from one BenchArena, warms them up
 * and times them in turn.
 */
using System.CommandLine;
using System.Text.Json;

namespace Korvan.Tools;

/// <summary>Times whole frames of a storm of shots, against the least work that such a storm could be.</summary>
public sealed class EngineBenchmark : IBenchmark
{
    private const int WarmUpFrames = 600;

    /// <summary>The cases take turns, so that a busy spell of the machine falls on all alike.</summary>
    private const int Rounds = 3;

    /// <summary>
    /// For each case 3 rounds of 6 bursts of 100 frames are timed, 1,800 in all.
    /// </summary>
    private const int Bursts = 6;
    private const int FramesPerBurst = 100;

    public Command Build()
    {
        var command = new Command("engine", "Move 1,000 and 4,000 triggers among 2,000 walls and 40 bodies.");
        command.SetAction(_ => Run());
        return command;
    }

    private static void Run()
    {
        Samples few = new(),
            many = new(),
            floor = new();
        // A full run whose samples are dropped, so that first-time costs such as compiling fall
        // outside the figures.
        Measure(4000, new(), new());
        for (int round = 0; round < Rounds; round++)
        {
            // The floor's samples are dropped here, as the summary compares it with 4,000 shots
            // alone.
            Measure(1000, few, new());
            Measure(4000, many, floor);
        }

        Console.WriteLine(
            $"4,000 shots take {many.Median / floor.Median:F1} times the floor and {many.Median / few.Median:F1} times 1,000 shots"
        );
        var figures = new
        {
            frameMs1000 = Math.Round(few.Median, 4),
            frameMs4000 = Math.Round(many.Median, 4),
            floorMs4000 = Math.Round(floor.Median, 4),
            bytesPerFrame = Math.Round(Math.Max(few.BytesEach, many.BytesEach), 1),
        };
        Console.WriteLine(JsonSerializer.Serialize(figures));
    }

    private static void Measure(int shots, Samples frames, Samples floor)
    {
        var arena = new BenchArena(shots);
        var bare = new BareCircles(arena);
        using var live = new LiveArena(arena);
        for (int i = 0; i < WarmUpFrames; i++)
        {
            live.Frame();
            bare.Step();
        }
        for (int burst = 0; burst < Bursts; burst++)
        {
            frames.Take(live.Frame, FramesPerBurst);
            floor.Take(bare.Step, FramesPerBurst);
        }
        // The times cover the rounds so far, the enters just this arena.
        Console.WriteLine(
            $"{shots} shots: median {frames.Median:F3} ms, 99th percentile {frames.Percentile(99):F3} ms, {live.EntersPerFrame:F0} enters a frame"
        );
    }
}
