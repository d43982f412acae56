namespace Korvan.Tests;

/// <summary>What the game does with the player's own mouse and keyboard.</summary>
public sealed class PointerAndKeyTests
{
    [Fact]
    public void ThePointerIsConfinedOnlyWhileItAims()
    {
        using var host = new Host();
        host.StartArena();
        bool IsConfinedAfter(Action act)
        {
            act();
            host.Seconds(1);
            return Screen.ConfinesPointer;
        }

        Assert.True(IsConfinedAfter(() => host.Input.Tap(Key.W)));
        Assert.False(IsConfinedAfter(() => host.Input.Tap(Key.Escape)));
        Assert.True(IsConfinedAfter(() => host.Input.Tap(Key.Escape)));
        Assert.False(IsConfinedAfter(() => host.Input.Tap(PadButton.West)));
        Assert.True(IsConfinedAfter(() => host.Input.Tap(Key.W)));
        Assert.False(IsConfinedAfter(SceneLoader.instance.LoadMenu));
    }

    [Theory]
    [InlineData(ActionType.Movements, "ZQSD")]
    [InlineData(ActionType.Ability, "A")]
    [InlineData(ActionType.Map, ",")]
    [InlineData(ActionType.Interact, "E")]
    public void CapsShowWhatTheirKeysTypeOnAFrenchKeyboard(ActionType action, string legends)
    {
        using var host = new Host();
        host.StartArena();
        var screen = new Entity("Screen").AsScreen();
        screen.AddGlyph(action);
        screen.AddText("<icon=glyphs/key-q>", TextStyles.Body);
        Scene.Add(screen);
        host.Frames(2);

        foreach (var (key, legend) in new[] { (Key.W, 'Z'), (Key.A, 'Q'), (Key.Q, 'A'), (Key.M, ',') })
            Input.Devices.SetLegend(key, legend);

        var drawn = new DrawList();
        screen.Require<Canvas>().Draw(drawn);

        Assert.Equal(
            legends + "A",
            string.Concat(drawn.Quads.ToArray().Select(quad => (char)quad.Glyph.CodePoint).Where(letter => letter != 0))
        );
    }
}
