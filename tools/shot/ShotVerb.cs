/*
 * Turns the command line into one PNG or a list of names. Build declares the symbols and registers
 * Run, which reads their values back through the same fields. Run looks the scenario up, then
 * Png.Write creates the renderer, calls back to play and capture, and saves the bitmap.
 */
using System.CommandLine;

namespace Korvan.Tools;

/// <summary>Plays a scenario and draws its last moment.</summary>
public sealed class ShotVerb : IVerb
{
    /// <summary>
    /// Optional to the parser so that --list can stand alone; Run insists on both arguments
    /// otherwise.
    /// </summary>
    private readonly Argument<string?> scenario = new("scenario") { Arity = ArgumentArity.ZeroOrOne };
    private readonly Argument<FileInfo?> output = new("out.png") { Arity = ArgumentArity.ZeroOrOne };
    private readonly Option<bool> list = new("--list") { Description = "Name the scenarios, one a line." };
    private readonly Option<int> width = new("--width") { DefaultValueFactory = _ => 1280 };
    private readonly Option<int> height = new("--height") { DefaultValueFactory = _ => 720 };
    private readonly Option<int> seed = new("--seed") { DefaultValueFactory = _ => 1 };
    private readonly Option<float> after = new("--after") { Description = "Seconds to play on before drawing." };
    private readonly Option<string> language = new("--language") { DefaultValueFactory = _ => "en" };

    public Command Build()
    {
        language.AcceptOnlyFromAmong([.. Texts.LanguageTags]);
        var command = new Command("shot", "Draw a scenario through the real renderer.")
        {
            scenario,
            output,
            list,
            width,
            height,
            seed,
            after,
            language,
        };
        command.SetAction(Run);
        return command;
    }

    private int Run(ParseResult given)
    {
        if (given.GetValue(list))
        {
            // The keys come from a SortedDictionary, so the names print in ordinal order.
            foreach (string known in Scenarios.ByName.Keys)
                Console.WriteLine(known);
            return 0;
        }
        if (given.GetValue(scenario) is not { } name || given.GetValue(output) is not { } file)
            return Program.Fail("Usage: shot SCENARIO OUT.png, or shot --list");
        // Lookup is ordinal, so case matters.
        if (!Scenarios.ByName.TryGetValue(name, out var play))
            return Program.Fail($"There is no scenario '{name}'; shot --list names them.");

        // Scenario exceptions arrive unwrapped, so the filter in Png.Write sees their real type
        // and lets unlisted ones through.
        return Png.Write(
            file,
            screen =>
            {
                using var host = new Host(given.GetValue(seed));
                Screen.Size = new Vector2(given.GetValue(width), given.GetValue(height));
                App.SystemLanguage = given.GetValue(language)!;
                play(host);
                // Without --after this is 0, the default of float.
                host.Seconds(given.GetValue(after));
                // Captured before the host is disposed on return.
                return screen.Capture();
            }
        );
    }
}
