using System.CommandLine;

namespace Korvan.Tools;

/// <summary>A subcommand of the tools. Implementing this is all it takes to add one.</summary>
public interface IVerb
{
    /// <summary>The command with its arguments and its action, whose result is the exit code.</summary>
    Command Build();
}
