using Korvan.Platform;
using SkiaSharp;

namespace Korvan.Tests;

/// <summary>Reads pixels back from the real renderer. The camera shows one world unit in each pixel, from (0, 0).</summary>
public sealed class GameRendererTests : IClassFixture<OffscreenRenderer>, IDisposable
{
    private const int Size = 128;

    private static readonly Color Grey = new(0.4f, 0.4f, 0.4f);
    private static readonly Color Red = new(1, 0, 0);

    private readonly Host host = new();
    private readonly OffscreenRenderer screen;

    public GameRendererTests(OffscreenRenderer screen)
    {
        this.screen = screen;
        Screen.Size = new(Size);
        host.Spawn(
            new Camera
            {
                IsMain = true,
                Size = Size / 2,
                Background = Color.Black,
            },
            new(Size / 2)
        );
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void LightTouchesTheFloorButNotWhatStandsOnIt()
    {
        Square(new(64, 64), Size, Grey).SortingLayer = SortingLayer.Floor;
        Square(new(10, 10), 8, Grey);
        host.Spawn(new AmbientLight { Color = new(0.25f, 0.25f, 0.25f) });
        host.Spawn(new Light { Color = Red, Shape = Art.White }, new(100, 100));

        using var picture = screen.Capture();

        AssertPixel(picture, 30, 10, Grey * 0.5f);
        AssertPixel(picture, 10, 10, Grey);
        AssertPixel(picture, 100, 100, new(0.8f, 0.2f, 0.2f));
    }

    [Fact]
    public void HalosFadeToTheirRimAndShareOneDrawCallBehindTheirLayer()
    {
        Square(new(30, 64), 8, Grey).SortingLayer = SortingLayer.Shadows;
        foreach (float x in (float[])[30, 90])
        {
            Square(new(x, 54), 8, Grey);
            host.Spawn(
                new SpriteRenderer
                {
                    Sprite = Art.Halo,
                    Size = new(50),
                    Color = Red,
                    SortingOrder = 1,
                },
                new(x, 64)
            );
        }

        using var picture = screen.Capture();

        AssertPixel(picture, 30, 64, Red);
        AssertPixel(picture, 30, 54, Grey);
        AssertPixel(picture, 90, 76, new(0.5625f, 0, 0));
        AssertPixel(picture, 110, 84, Color.Black);
        Assert.Equal(3, screen.Renderer.DrawCalls);
    }

    [Fact]
    public void BlendsFlashesAndGlyphsShareOneDrawCall()
    {
        Square(new(64, 64), Size, Grey);
        Square(new(10, 10), 8, Red.WithAlpha(0.5f));
        Square(new(30, 10), 8, Red.WithAlpha(0.5f)).Blend = Blend.Additive;
        Square(new(50, 10), 8, Color.Black).Flash = Red;
        host.Spawn(
            new Sketch(
                overlay: false,
                list =>
                {
                    list.Glyph(new('I', FontWeight.Bold, Outline: 0.1f), new(50, 40), 80, Matrix3x2.Identity, Red);
                    list.Glyph(new('I', FontWeight.Bold), new(50, 40), 80, Matrix3x2.Identity, Color.White);
                }
            )
            {
                SortingLayer = SortingLayer.UI,
            }
        );

        using var picture = screen.Capture();

        AssertPixel(picture, 10, 10, new(0.7f, 0.2f, 0.2f));
        AssertPixel(picture, 30, 10, new(0.9f, 0.4f, 0.4f));
        AssertPixel(picture, 50, 10, Red);
        AssertPixel(picture, 61, 90, Color.White);
        AssertPixel(picture, 61, 36, Red);
        AssertPixel(picture, 61, 28, Grey);
        Assert.Equal(1, screen.Renderer.DrawCalls);
    }

    [Fact]
    public void AnOverlayShowsARenderTargetUprightAndClippedAndEscapesPostEffects()
    {
        var target = new RenderTarget(32, 32);
        host.Spawn(
            new Camera
            {
                Target = target,
                Size = 16,
                Background = Grey,
            },
            new(1000, 0)
        );
        Square(new(1000, 16), 32, Red);
        Square(new(64, 64), Size, Grey);
        var effects = host.Spawn(new PostEffects());
        (effects.Exposure.Value, effects.Vignette.Active) = (-2.2f, false);
        host.Spawn(
            new Sketch(
                overlay: true,
                list =>
                {
                    list.PushClip(new(0, 0, 100, 100));
                    list.PushClip(new(-50, 0, 66, 200));
                    list.Sprite(target, new Rect(0, 0, 32, 32), DrawList.Whole, Matrix3x2.Identity, Paint.Plain);
                    list.PopClip();
                    list.PopClip();
                }
            )
        );

        using var picture = screen.Capture();

        AssertPixel(picture, 8, 24, Red);
        AssertPixel(picture, 8, 8, Grey);
        AssertPixel(picture, 24, 24, Grey * 0.5f);
    }

    [Fact]
    public void ThePictureSurvivesTheAtlasFillingUpWithinAFrame()
    {
        Square(new(10, 10), 8, Red);
        host.Spawn(
            new Sketch(
                overlay: true,
                list =>
                {
                    // Hugely outlined letters, off the screen, need more room than the atlas starts with.
                    for (int letter = 'A'; letter <= 'Z'; letter++)
                    {
                        for (int step = 0; step < 5; step++)
                            list.Glyph(new(letter, Outline: 1 - step * 0.01f), new(5000), 200, Matrix3x2.Identity, Red);
                    }
                    list.Fill(new(30, 6, 8, 8), Grey);
                }
            )
        );

        using var picture = screen.Capture();

        Assert.True(screen.Renderer.DrawCalls > 2, "The atlas never filled up");
        AssertPixel(picture, 10, 10, Red);
        AssertPixel(picture, 34, 10, Grey);
    }

    [Fact]
    public void EveryPostEffectShowsUntilItIsSwitchedOff()
    {
        Camera.Main!.Destroy();
        var effects = DrawingScenarios.Sampler(host);
        Camera.Main!.Position += Vector2.UnitX;
        host.Frames();

        PostEffect[] all =
        [
            effects.Aberration,
            effects.Grain,
            effects.MotionBlur,
            effects.LensDistortion,
            effects.WhiteBalance,
            effects.Exposure,
            effects.FocusDistance,
            effects.Bloom,
            effects.Vignette,
        ];
        foreach (var effect in all)
            (effect.Value, effect.Active) = (effect == effects.WhiteBalance ? -35 : 0.8f, false);
        byte[] plain = Pixels();

        Assert.All(
            all,
            effect =>
            {
                effect.Active = true;
                Assert.NotEqual(plain, Pixels());
                effect.Active = false;
            }
        );
        Assert.Equal(plain, Pixels());
        host.Spawn(new DistortionRing { Radius = 15 });
        Assert.NotEqual(plain, Pixels());
    }

    private byte[] Pixels()
    {
        using var picture = screen.Capture();
        return picture.Bytes;
    }

    private SpriteRenderer Square(Vector2 centre, float size, Color color) =>
        host.Spawn(
            new SpriteRenderer
            {
                Sprite = Art.White,
                Size = new(size),
                Color = color,
            },
            centre
        );

    private static void AssertPixel(SKBitmap picture, int x, int y, Color expected)
    {
        var pixel = picture.GetPixel(x, Size - 1 - y);
        var error =
            new Vector3(pixel.Red, pixel.Green, pixel.Blue) / 255 - new Vector3(expected.R, expected.G, expected.B);
        Assert.True(error.Length() < 0.02f, $"({x}, {y}) is {pixel}, not {expected}");
    }

    /// <summary>A renderer that draws whatever a test asks for.</summary>
    private sealed class Sketch(bool overlay, Action<DrawList> draw) : Renderer
    {
        public override Rect Bounds => new(0, 0, Size, Size);

        public override bool IsOverlay => overlay;

        public override void Draw(DrawList list) => draw(list);
    }
}
