using System.CommandLine;

namespace Korvan.Tools;

/// <summary>The developers' command line: one subcommand for each <see cref="IVerb"/>.</summary>
public static class Program
{
    public static int Main(string[] args)
    {
        var root = new RootCommand("Tools for working on Korvan.");
        foreach (var verb in Discovery.All<IVerb>())
            root.Subcommands.Add(verb.Build());
        return root.Parse(args).Invoke();
    }

    /// <summary>Says why a verb cannot go on; gives its exit code.</summary>
    internal static int Fail(string message)
    {
        Console.Error.WriteLine(message);
        return 1;
    }
}
