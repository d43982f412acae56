namespace Korvan.Tools;

/// <summary>Looks through all content for one kind of mistake. Implementing this adds the pass to <c>lint</c>.</summary>
public interface ILintPass
{
    /// <summary>One line for each problem, naming where it is. A pass that needs a world makes its own host.</summary>
    IEnumerable<string> Problems();
}
