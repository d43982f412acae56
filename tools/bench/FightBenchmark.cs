/*
 * Times a running Melee in two loops after a warm-up. The first takes 3,600 frames of logic; the
 * second advances the fight untimed and times the drawing of it and of the bare picture in turn.
 * Both feed a printed summary and a line of JSON.
 */
using System.CommandLine;
using System.Text.Json;
using Korvan.Platform;

namespace Korvan.Tools;

/// <summary>Times the logic and the drawing of a <see cref="Melee"/>, the latter against <see cref="BareSprites"/>.</summary>
public sealed class FightBenchmark : IBenchmark
{
    private const int WarmUpFrames = 1200;
    private const int LogicFrames = 3600;
    private const int WarmUpPictures = 40;
    private const int Pictures = 200;

    public Command Build()
    {
        var command = new Command("fight", "Run and draw a real room with 30 enemies, 600 shots and the HUD.");
        command.SetAction(_ => Run());
        return command;
    }

    private static void Run()
    {
        using var screen = new OffscreenRenderer();
        // Composed first, since it makes a Host of its own, which is disposed before the fight's
        // begins.
        var bare = BareSprites.Compose();
        using var host = new Host();
        var melee = new Melee(host);
        // Converted once: naming melee.Frame in the loops would make a new delegate at each pass.
        Action frame = melee.Frame;
        new Samples().Take(frame, WarmUpFrames);
        for (int i = 0; i < WarmUpPictures; i++)
        {
            frame();
            screen.Render();
            screen.Render(bare);
        }
        // As the game does behind the loading screen.
        GC.Collect();

        Samples logic = new(),
            drawing = new(),
            floor = new();
        // Read after the forced collection, so gen2 counts those that fall in the two loops.
        int collections = GC.CollectionCount(2),
            shots = 0,
            drawCalls = 0;
        for (int i = 0; i < LogicFrames; i++)
        {
            logic.Take(frame);
            // Summed for the mean, which the integer division below rounds down.
            shots += melee.LiveShots;
        }

        // The two take turns, so that a busy spell of the machine falls on both alike.
        for (int i = 0; i < Pictures; i++)
        {
            frame();
            drawing.Take(screen.Render);
            drawCalls = Math.Max(drawCalls, screen.Renderer.DrawCalls);
            floor.Take(() => screen.Render(bare));
        }

        // The time that one frame may take. At a rate of 50 it would be 20 ms, and a mean of 4 ms
        // would print as 5.0 times.
        double frameMs = 1000.0 / App.FrameRate;
        Console.WriteLine(
            $"The logic runs {frameMs / logic.Mean:F1} times faster than real time ({frameMs / logic.Percentile(99):F1} at the 99th percentile); drawing takes {drawing.Median / floor.Median:F2} times the floor"
        );
        var figures = new
        {
            enemies = melee.LiveEnemies,
            shots = shots / LogicFrames,
            meanMs = Math.Round(logic.Mean, 3),
            p99Ms = Math.Round(logic.Percentile(99), 3),
            bytesPerFrame = Math.Round(logic.BytesEach + drawing.BytesEach),
            gen2 = GC.CollectionCount(2) - collections,
            drawCalls,
            drawMs = Math.Round(drawing.Median, 2),
            floorDrawMs = Math.Round(floor.Median, 2),
        };
        Console.WriteLine(JsonSerializer.Serialize(figures));
    }
}
