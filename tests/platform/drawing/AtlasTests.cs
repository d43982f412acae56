using Korvan.Platform;
using SDL;
using static SDL.SDL3;

namespace Korvan.Tests;

/// <summary>How art and glyphs get to the screen in time, and stay right when there is too little room for them.</summary>
public sealed class AtlasTests : IDisposable
{
    private readonly Host host = new();
    private readonly RasterLibrary art = RasterLibrary.OfAllArt(OffscreenRenderer.CacheFolder);
    private readonly GameWindow window;

    public AtlasTests()
    {
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "offscreen", SDL_HintPriority.SDL_HINT_OVERRIDE);
        window = new("Test");
    }

    public void Dispose()
    {
        window.Dispose();
        host.Dispose();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    public void WhatStaysOnScreenLooksTheSameWhileAllOtherArtPassesThroughASmallAtlas(int picturesEach)
    {
        const int Size = 64;
        using var renderer = new GameRenderer(window.Gl, art, atlasPages: 2);
        Screen.Size = new(Size);
        host.Spawn(new Camera { IsMain = true, Size = Size / 2 });
        host.Spawn(new SpriteRenderer { Sprite = Art.Sprite("title/logo"), Size = new(Size) });
        host.Spawn(new Label { Text = "K", Style = TextStyles.Hud with { Size = 20 } });
        var behind = host.Spawn(new SpriteRenderer { Size = new(1), SortingOrder = -1 }, new(Size / 2));
        var large = Art.Paths.Select(path => Art.Sprite(path)).OrderByDescending(sprite => art.Of(sprite).Height);
        byte[]? first = null;

        foreach (var sprite in large.Take(40))
            for (int i = 0; i < picturesEach; i++)
            {
                behind.Sprite = sprite;
                using var picture = renderer.Capture(Size, Size);
                byte[] belowTheCorner = picture.Bytes[(4 * picture.RowBytes)..];
                first ??= belowTheCorner;
                Assert.InRange(first.Zip(belowTheCorner, (a, b) => Math.Abs(a - b)).Max(), 0, 2);
            }
    }

    [Fact]
    public void AFightFindsItsGlyphsReady()
    {
        using var renderer = new GameRenderer(window.Gl, art);
        App.FinishWork = renderer.FinishGlyphs;
        var melee = new Tools.Melee(host);

        for (int frame = 0; frame < 200; frame++)
        {
            melee.Frame();
            if (frame % 40 == 0)
                renderer.Render(Screen.Width, Screen.Height);
        }

        Assert.Equal(0, renderer.LateGlyphs);
    }
}
