using System.CommandLine;

namespace Korvan.Tools;

/// <summary>Runs every <see cref="ILintPass"/> and fails unless the content is clean.</summary>
public sealed class LintVerb : IVerb
{
    public Command Build()
    {
        var command = new Command("lint", "Build all content and report what dangles.");
        command.SetAction(_ => Run(Discovery.All<ILintPass>(), Console.Out));
        return command;
    }

    /// <summary>Prints each problem once, however many passes meet it, and then their number; gives the exit code.</summary>
    public static int Run(IEnumerable<ILintPass> passes, TextWriter output)
    {
        var reported = new HashSet<string>();
        foreach (var pass in passes)
        foreach (string problem in ProblemsOf(pass).Where(reported.Add))
            output.WriteLine($"{pass.GetType().Name}: {problem}");
        output.WriteLine($"{reported.Count} problems");
        return reported.Count == 0 ? 0 : 1;
    }

    /// <summary>Content broken enough to throw is one more problem, and the other passes still run.</summary>
    private static List<string> ProblemsOf(ILintPass pass)
    {
        var problems = new List<string>();
        try
        {
            foreach (string problem in pass.Problems())
                problems.Add(problem);
        }
        catch (LoggedErrorsException logged)
        {
            problems.AddRange(logged.Errors);
        }
        catch (Exception exception)
        {
            problems.Add($"stopped by {exception}");
        }
        return problems;
    }
}
