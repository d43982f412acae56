/*
 * Builds the bench command and hangs beneath it the command of each benchmark that Discovery.All
 * finds, in ordinal order of class name.
 */
using System.CommandLine;

namespace Korvan.Tools;

/// <summary>Gathers every <see cref="IBenchmark"/> under one verb.</summary>
public sealed class BenchVerb : IVerb
{
    public Command Build()
    {
        var command = new Command("bench", "Measure the game. The last line of each benchmark is JSON.");
        foreach (var benchmark in Discovery.All<IBenchmark>())
            command.Subcommands.Add(benchmark.Build());
        return command;
    }
}
