/*
 * Feeds faulty lines to TextTablePass, and a panel built in a Host to TextKeyPass and
 * ScreenTextPass, and checks how each report is worded.
 */
namespace Korvan.Tests;

/// <summary>The faults that lint finds in texts.</summary>
public sealed class TextLintTests
{
    /// <summary>
    /// A line without faults: the key and eight texts, nine cells in all.
    /// </summary>
    private const string Sound = "word@a@b@c@d@e@f@g@h\n";

    [Theory]
    [InlineData("word@a@b\n", "table:2: word has 3 cells")]
    [InlineData("word@a@b@c@ @e@f@g@h\n", "table:2: word has an empty cell")]
    [InlineData("word@<b>a</b>@b@c@d@e@f@g@h\n", "table:2: word has different tags")]
    [InlineData("word@1.5@1,5@1,5 2@15@1.5@1.5@1,5@1.5\n", "table:2: word lacks the number 1.5 in de")]
    [InlineData(Sound + Sound, "table:3: word already stands at table:2")]
    [InlineData(Sound + "other@a@b@c@d@e@f@g@h", "table:3: the last line is never read")]
    public void AFaultyLineIsReportedWithItsPlace(string lines, string problem) =>
        Assert.StartsWith(problem, Assert.Single(TextTablePass.ProblemsOf([new("table", "header\n" + lines)])));

    [Fact]
    public void AnUnknownKeyAndTextsThatOutgrowTheirRoomAreReported()
    {
        using var host = new Host();
        var panel = host.Spawn(new Canvas()).Entity.AddChild("Panel");
        var boxed = panel.AddLocalised("menuYes", width: 80);
        var growing = panel.AddLocalised("menuYes");
        panel.Add(new UiRect()).Sized(100, 100);
        panel.AddLocalised("noSuchKey");
        host.Frames(2);

        Assert.Contains("noSuchKey", Assert.Single(TextKeyPass.MissingUnder(panel, "panel")));
        Assert.Empty(ScreenTextPass.Misfits(boxed, "menuYes", []));
        Assert.Contains("does not fit", ScreenTextPass.Misfits(boxed, "menuYes", ["tipDash"])[0]);
        // This label was given no width, so the fault expected is that it leaves the 100 by 100
        // panel.
        Assert.Contains("stands out of", ScreenTextPass.Misfits(growing, "menuYes", ["tipDash"])[0]);
    }
}
