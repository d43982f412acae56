/*
 * Runs LintVerb.Run on passes whose delegates return findings or throw, and judges it by the exit
 * code and the lines written to a StringWriter.
 */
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
        // The exception counts as one problem and the finding as another, hence 2 in the last
        // line.
        int exitCode = LintVerb.Run(
            [new Pass(() => throw new InvalidDataException()), new Pass(() => ["dangling"])],
            output
        );
        Assert.NotEqual(0, exitCode);
        Assert.EndsWith("2 problems", output.ToString().TrimEnd());
    }

    [Fact]
    public void AMissingPictureIsOneLineHoweverManyPassesItStops()
    {
        var pass = new Pass(() =>
        {
            using var host = new Host();
            Art.Sprite("props/nothing");
            host.Frames();
            return [];
        });
        var output = new StringWriter();
        // The same pass goes in twice and meets the same missing picture twice, yet one line and a
        // count of 1 are expected.
        LintVerb.Run([pass, pass], output);
        Assert.Equal(
            ["Pass: assets/art/props/nothing.svg, line 1: the file is missing", "1 problems"],
            output.ToString().TrimEnd().Split(Environment.NewLine)
        );
    }
}
