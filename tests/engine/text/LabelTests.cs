namespace Korvan.Tests;

/// <summary>Wrapping, fitting, mark-up and typing.</summary>
public sealed class LabelTests : IDisposable
{
    private const float Em = 10;

    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("one two three", 3, "one|two|three")]
    [InlineData("one two three", 5, "onetwo|three")]
    [InlineData("a\nb<br>c", 20, "a|b|c")]
    [InlineData("half-life", 3, "half-|life")]
    [InlineData("WWWWW", 2.2f, "WW|WW|W")]
    [InlineData("日本語の文章", 4, "日本語の|文章")]
    [InlineData("日本語だ。次", 4, "日本語|だ。次")]
    [InlineData("日本語「文」", 4, "日本語|「文」")]
    [InlineData("<b>a</b><color=red>b</color><x>1<2", 20, "ab<x>1<2")]
    public void DrawsTheseLines(string text, float widthInEms, string expected)
    {
        Show(text, widthInEms, 10);

        var lines = Glyphs()
            .GroupBy(quad => quad.Points.BottomLeft.Y)
            .Select(line => string.Concat(line.Select(quad => (char)quad.Glyph.CodePoint)));
        Assert.Equal(expected, string.Join('|', lines));
    }

    [Fact]
    public void ShrinksUntilItFitsButNoFurtherThanAllowed()
    {
        var label = Show("Unaufhaltsam", 5, 1.25f);
        Assert.False(label.Fits);

        label.ShrinksTo = 0.95f;
        Assert.False(label.Fits);

        label.ShrinksTo = 0.5f;
        Assert.True(label.Fits);
        Assert.Equal(1, label.LineCount);
        Assert.InRange(label.TextSize.X, 4.7f * Em, 5 * Em);
    }

    [Fact]
    public void TypesWheneverTheTextIsSetAndFinishesOnce()
    {
        var label = Show("", 20, 2);
        var typewriter = label.Entity.Add(new Typewriter { LettersPerSecond = 10 });
        var finishes = 0;
        typewriter.Finished += () => finishes++;
        Time.Scale = 0;

        label.Text = "<b>abcdefgh</b>";
        host.Seconds(0.35f);
        Assert.Equal(3, Glyphs().Length);

        typewriter.Skip();
        host.Seconds(1);
        Assert.Equal((8, 1), (Glyphs().Length, finishes));

        label.Text = label.Text;
        Assert.Empty(Glyphs());
        host.Seconds(1);
        Assert.Equal((8, 2), (Glyphs().Length, finishes));
    }

    private static DrawQuad[] Glyphs()
    {
        var list = new DrawList();
        foreach (var canvas in Scene.All<Canvas>())
            canvas.Draw(list);
        return list.Quads.ToArray();
    }

    private Label Show(string text, float widthInEms, float heightInEms)
    {
        var label = host.Spawn(
            new Label
            {
                Text = text,
                FontSize = Em,
                Wraps = true,
            }
        );
        label.UiRect.Size = new Vector2(widthInEms, heightInEms) * Em;
        host.Frames();
        return label;
    }
}
