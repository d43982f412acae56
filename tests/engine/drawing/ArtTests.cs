namespace Korvan.Tests;

/// <summary>Reading pictures and their parts.</summary>
public sealed class ArtTests
{
    private const string Figure = """
        <svg viewBox="-40 0 80 100" data-anchor="0,90">
          <g id="hand" data-pivot="20,50" data-parent="body" data-box="10 40 20 40" data-role="loose"/>
          <g id="body"/>
        </svg>
        """;

    [Fact]
    public void SizesAndPivotsAreInWorldUnitsWithYUp()
    {
        var sheet = Art.Parse("figure", Figure);
        var hand = sheet.FindPart("hand")!;

        Assert.Equal(new Rect(-2, -0.5f, 4, 5), sheet.Sprite.Bounds);
        Assert.Equal(new Vector2(1, 2), hand.Pivot);
        Assert.Equal(new Rect(-0.5f, -1.5f, 1, 2), hand.Sprite.Bounds);
        Assert.Same(sheet.Parts[1], hand.Parent);
        Assert.Equal("loose", hand.Attributes["role"]);
        Assert.Equal(sheet.Sprite.Bounds, sheet.Parts[1].Sprite.Bounds);
    }

    [Fact]
    public void ARecoloursOwnPartsGoBehindThoseOfItsBase()
    {
        var parts = Art.Parse(
            "crowned",
            "<svg data-base='creatures/cantor'><g id='halo' data-parent='mask'/></svg>"
        ).Parts;

        Assert.Equal(
            ["halo", .. Art.Sheet("creatures/cantor").Parts.Select(part => part.Id)],
            parts.Select(part => part.Id)
        );
        Assert.Equal("mask", parts[0].Parent?.Id);
    }

    [Theory]
    [InlineData("<svg viewBox='0 0 9 9'>\n<g>\n</svg>", 3)]
    [InlineData("<svg/>", 1)]
    [InlineData("<svg viewBox='0 0 0 9'/>", 1)]
    [InlineData("<svg viewBox='0 0 9 9'>\n<g id='a' data-pivot='1'/></svg>", 2)]
    [InlineData("<svg viewBox='0 0 9 9'>\n<g id='a' data-parent='b'/></svg>", 2)]
    [InlineData("<svg viewBox='0 0 9 9'><g id='a'/>\n<g id='a'/></svg>", 2)]
    [InlineData("<svg viewBox='0 0 9 9'><g id='a' data-parent='b'/>\n<g id='b' data-parent='a'/></svg>", 2)]
    [InlineData("<svg data-base='nowhere'/>", 1)]
    [InlineData("<svg data-base='broken'/>", 1)]
    [InlineData("<svg viewBox='0 0 9 9'>\n<g data-art='nowhere'/></svg>", 2)]
    [InlineData("<svg viewBox='0 0 9 9'>\n<g data-art='broken'/></svg>", 2)]
    public void AMalformedPictureNamesItsFileAndLine(string svg, int line)
    {
        var error = Assert.Throws<ArtException>(() => Art.Parse("broken", svg));
        Assert.StartsWith($"assets/art/broken.svg, line {line}:", error.Message);
    }

    [Theory]
    [InlineData("props/nothing")]
    [InlineData("fx/glow#nothing")]
    public void AMissingPictureGivesTheMarkerAndLogsOnce(string name)
    {
        using var host = new Host();

        Assert.False(Art.Exists(name));
        Assert.Same(Art.Missing, Art.Sprite(name));
        Assert.Same(Art.Missing, Art.Sprite(name));
        Assert.Contains("nothing", Assert.Single(host.TakeErrors()));
    }
}
