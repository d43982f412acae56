/*
 * Measures three things and prints them as one line of JSON: rasterising the art, composing a
 * picture of the scene and rendering it. Build lets the user choose the scenario and the number of
 * shots. Run plays that scenario, has Scatter add the shots, and samples the two drawing steps
 * apart.
 */
using System.CommandLine;
using System.Diagnostics;
using System.Text.Json;
using Korvan.Platform;

namespace Korvan.Tools;

/// <summary>Times the rasterising of all the art, and then the drawing of a scenario under a crowd of shots.</summary>
public sealed class DrawingBenchmark : IBenchmark
{
    private const int WarmUpFrames = 150;
    private const int Frames = 200;

    private readonly Argument<string> scenario = new("scenario")
    {
        HelpName = "scenario",
        Description = "One of those that shot --list names.",
        DefaultValueFactory = _ => "drawing",
    };
    private readonly Option<int> shots = new("--shots") { DefaultValueFactory = _ => 1000 };

    public Command Build()
    {
        // The action looks the name up in the same dictionary, so a name outside it must be
        // refused here.
        scenario.AcceptOnlyFromAmong([.. Scenarios.ByName.Keys]);
        var command = new Command("drawing", "Rasterise the art, then draw a scenario at 1280x720.")
        {
            scenario,
            shots,
        };
        command.SetAction(given => Run(Scenarios.ByName[given.GetRequiredValue(scenario)], given.GetValue(shots)));
        return command;
    }

    private static void Run(Action<Host> play, int shots)
    {
        var clock = Stopwatch.StartNew();
        int pictures = new RasterLibrary(Art.Paths, cacheFolder: null, SvgShading.FromAssets()).Rasterised;
        long rasteriseMs = clock.ElapsedMilliseconds;

        using var screen = new OffscreenRenderer();
        using var host = new Host();
        play(host);
        // Comes after the scenario, because it fills the view of the main camera that is there by
        // then.
        Scatter(host, shots);

        var picture = new Picture();
        Samples composing = new(),
            drawing = new();
        // These samples are dropped: 150 runs of each step go by before the 200 that count.
        new Samples().Take(screen.Render, WarmUpFrames);
        new Samples().Take(picture.Compose, WarmUpFrames);
        composing.Take(picture.Compose, Frames);
        drawing.Take(screen.Render, Frames);

        // The shift by 20 turns bytes into units of 1,048,576.
        var figures = new
        {
            pictures,
            rasteriseMs,
            composeMs = Math.Round(composing.Median, 3),
            frameMs = Math.Round(drawing.Median, 2),
            drawCalls = screen.Renderer.DrawCalls,
            bytesPerFrame = Math.Round(drawing.BytesEach, 1),
            residentMb = Environment.WorkingSet >> 20,
        };
        Console.WriteLine(JsonSerializer.Serialize(figures));
    }

    private static void Scatter(Host host, int shots)
    {
        var view = Camera.Main?.View ?? default;
        // The fixed seed puts the shots at the same fractions of the view in each run.
        var random = new Random(1);
        for (int i = 0; i < shots; i++)
        {
            var shot = new SpriteRenderer { Sprite = Art.Sprite("fx/shot-enemy"), SortingLayer = SortingLayer.Alerts };
            host.Spawn(shot, view.Min + view.Size * new Vector2(random.NextSingle(), random.NextSingle()));
        }
    }
}
