/*
 * Finds every IGallery through Discovery and turns the exhibits of the one asked for into a PNG.
 * Build declares the command line and hands Run to it. Run checks the colour, opens a Host,
 * filters the gallery's exhibits by label and lets a ContactSheet draw them inside Png.Write. A
 * bad colour or an empty selection ends in Program.Fail before that.
 */
using System.CommandLine;

namespace Korvan.Tools;

/// <summary>Draws a labelled contact sheet of one kind of content.</summary>
public sealed class GalleryVerb : IVerb
{
    /// <summary>
    /// Keyed by Kind, so two galleries with the same word throw as the verb is constructed.
    /// </summary>
    private readonly Dictionary<string, IGallery> galleries = Discovery
        .All<IGallery>()
        .ToDictionary(gallery => gallery.Kind);
    private readonly Argument<string> kind = new("kind");
    private readonly Argument<FileInfo> output = new("out.png");
    private readonly Option<string> only = new("--only")
    {
        Description = "Keep the labels that start with one of these, separated by commas.",
        DefaultValueFactory = _ => "",
    };
    private readonly Option<string> floor = new("--floor")
    {
        Description = "The colour behind each picture.",
        DefaultValueFactory = _ => "#47686e",
    };
    private readonly Option<float> zoom = new("--zoom")
    {
        Description = "Scales the cells.",
        DefaultValueFactory = _ => 1,
    };

    public Command Build()
    {
        // Keeps unknown words from reaching the dictionary lookup in Run.
        kind.AcceptOnlyFromAmong([.. galleries.Keys]);
        var command = new Command("gallery", "Draw a labelled contact sheet.") { kind, output, only, floor, zoom };
        command.SetAction(Run);
        return command;
    }

    private int Run(ParseResult given)
    {
        if (!Color.TryParse(given.GetValue(floor), out var background))
            return Program.Fail("--floor takes a colour such as #47686e.");

        // Opened before Exhibits is called, which needs a world, and kept until the sheet is
        // drawn.
        using var host = new Host();
        var gallery = galleries[given.GetRequiredValue(kind)];
        string[] prefixes = given.GetRequiredValue(only).Split(',');
        var exhibits = gallery
            .Exhibits()
            .Where(exhibit => prefixes.Any(prefix => exhibit.Label.StartsWith(prefix, StringComparison.Ordinal)))
            .ToList();
        if (exhibits.Count == 0)
            return Program.Fail("Nothing matches.");

        // Whole pixels, and at least one each way: 112 by 88 at zoom 0.5 gives 56 by 44, and zoom
        // 0 gives 1 by 1.
        var cell = Vector2.Max(Vector2.One, Vector2.Round(gallery.CellSize * given.GetValue(zoom)));
        return Png.Write(
            given.GetRequiredValue(output),
            screen => new ContactSheet(host, screen, cell, background).Draw(exhibits)
        );
    }
}
