/*
 * Measures the cost of a frame under three loads in turn: full, none and full again, so the two
 * loaded rounds can be compared around the idle one. Each round times firing and one host frame
 * together through Samples, then prints the median time and mean allocation.
 */
using System.CommandLine;

namespace Korvan.Tools;

/// <summary>Times whole frames of the real game with and without hundreds of shots in flight.</summary>
public sealed class ShotBenchmark : IBenchmark
{
    private const int Shots = 600;
    private const int LifeFrames = 30;
    private const int Frames = 1500;

    public Command Build()
    {
        var command = new Command("shots", "Keep 600 of the player's shots flying in the arena.");
        command.SetAction(_ => Run());
        return command;
    }

    private static void Run()
    {
        using var host = new Host();
        host.StartArena();
        // Gives (30 - 4) / 60 = 0.43 seconds of life. At 600 / 30 = 20 new shots a frame, the
        // number in flight levels off instead of growing.
        var stats = ChipSamples.Plain with { speed = 40, lifeTime = (LifeFrames - 4) / 60f };
        foreach (int perFrame in (int[])[Shots / LifeFrames, 0, Shots / LifeFrames])
        {
            var samples = new Samples();
            Action frame = () =>
            {
                for (int i = 0; i < perFrame; i++)
                    FiringRange.Fire(stats, Vector2.Zero, Rng.Visual.Range(0, 360));
                host.Frames(1);
            };
            // One second outlasts any shot of the round before, so the idle round starts without
            // leftovers.
            host.Seconds(1);
            for (int i = 0; i < Frames; i++)
                samples.Take(frame);
            // The shots are counted after the last frame, which shows the load actually reached
            // beside the figures.
            Console.WriteLine(
                $"{FiringRange.LiveShots.Count(), 4} shots: {samples.Median:F3} ms and {samples.BytesEach:F0} bytes a frame"
            );
        }
    }
}
