using System.CommandLine;

namespace Korvan.Tools;

/// <summary>A subcommand of <c>bench</c>. Implementing this is all it takes to add one.</summary>
public interface IBenchmark
{
    Command Build();
}
