namespace Korvan.Tests;

/// <summary>How lint runs its passes.</summary>
public sealed class LintVerbTests
{
    /// <summary>A pass with given findings.</summary>
    private sealed class Pass(Func<string[]> problems) : ILintPass
    {
        public IEnumerable<string> Problems() => problems();
    }

    [Fact]
    public void APassThatThrowsIsAProblemAndTheOthersStillRun()
    {
        var output = new StringWriter();
        int exitCode = LintVerb.Run(
            [new Pass(() => throw new InvalidDataException()), new Pass(() => ["dangling"])],
            output
        );
        Assert.NotEqual(0, exitCode);
        Assert.EndsWith("2 problems", output.ToString().TrimEnd());
    }
}
