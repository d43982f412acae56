/*
 * Builds one small lit scene and varies its full-screen effects. Sampler sets up the camera,
 * stone, lamps, figures and beams, and returns the PostEffects it spawned; Warped and Blurred call
 * it first and then change that object. Stand is the shared way to place a figure, and LightLamps
 * uses it for the braziers too.
 */
namespace Korvan.Tools;

/// <summary>A corner of the court laid out by hand, showing each thing that the renderer can do.</summary>
public static class DrawingScenarios
{
    [Scenario("drawing")]
    public static PostEffects Sampler(Host host)
    {
        host.Spawn(new Camera { IsMain = true, Size = 35 });
        LayStone(host);
        LightLamps(host);

        Stand(host, "creatures/korvan", new(-32, -14));
        Stand(host, "creatures/pilot-side", new(-18, -4));
        Stand(host, "creatures/cantor", new(14, 4));
        // Stand returns the renderer of the art and not that of its shadow, so the emission, flash
        // and flip set here leave the shadow as it was.
        Stand(host, "creatures/kiln", new(30, 2)).Emission = new Emission { Color = Color.Hex(0xff7418), Power = 4 };
        Stand(host, "creatures/tusker", new(12, -8)).Flash = Color.White.WithAlpha(0.7f);
        Stand(host, "creatures/tusker", new(17, -10)).FlipX = true;
        host.Spawn(new LineRenderer { Look = LineLook.Beam(Color.Hex(0xff3860), Color.Hex(0x3a0620)), Width = 1.6f })
            .SetPoints(new(30, 5), new(44, -22), new(0, -28));
        host.Spawn(new LineRenderer { Look = LineLook.Beam(Color.Hex(0x4deeff)), EndWidth = 0.3f })
            .SetPoints(new(-14, -1), new(9, -6));

        var effects = host.Spawn(new PostEffects());
        // Runs the scene before the effects are handed back, so callers change a picture that
        // already stands.
        host.Frames();
        return effects;
    }

    [Scenario("drawing-warped")]
    public static void Warped(Host host)
    {
        var effects = Sampler(host);
        effects.Aberration.Value = 1;
        effects.Grain.Value = 0.4f;
        effects.LensDistortion.Value = -0.3f;
        effects.WhiteBalance.Value = -35;
        // The ring reaches both figures on the left: the pilot is 4 units from its centre, and the
        // one at (-32, -14) about 19.8, just inside the radius of 20.
        host.Spawn(new DistortionRing { Radius = 20 }, new(-18, 0));
    }

    [Scenario("drawing-blurred")]
    public static void Blurred(Host host) => Sampler(host).FocusDistance.Value = PostEffects.BlurredFocus;

    private static void LayStone(Host host)
    {
        var floor = host.Spawn(new SpriteField());
        floor.Add(Art.White, Matrix3x2.CreateScale(200), Color.Hex(0x47686e));
        floor.Add(Art.Sprite("court/floor-seal"), new(0, -6));

        // Only X is replaced, so the tiled strip keeps the height of its sprite and repeats
        // sideways. At 140 units it is wider than the view, which is 70 high and about 124 wide on
        // a 16:9 screen.
        var pilaster = Art.Sprite("court/pilaster");
        host.Spawn(
            new SpriteRenderer
            {
                Sprite = pilaster,
                Tiled = true,
                Size = pilaster.Size with { X = 140 },
                SortingLayer = SortingLayer.Walls,
            },
            new(0, 20)
        );
    }

    private static void LightLamps(Host host)
    {
        host.Spawn(new AmbientLight { Color = Color.Hex(0x4c5664) });
        host.Spawn(
            new Light
            {
                Color = Color.Hex(0xa89c68),
                Intensity = 0.58f,
                Radius = 75,
            }
        );
        // Each place gets both a brazier and its light, so a lamp is moved by editing one vector.
        foreach (var place in (Vector2[])[new(-42, 6), new(46, -10)])
        {
            Stand(host, "props/brazier", place);
            host.Spawn(
                new Light
                {
                    Color = Color.Hex(0xff7418),
                    Radius = 20,
                    Pool = 0.25f,
                    Flicker = 0.06f,
                },
                place
            );
        }
    }

    private static SpriteRenderer Stand(Host host, string art, Vector2 place)
    {
        host.Spawn(new SpriteRenderer { Sprite = Art.Sprite("fx/shadow"), SortingLayer = SortingLayer.Shadows }, place);
        return host.Spawn(new SpriteRenderer { Sprite = Art.Sprite(art) }, place);
    }
}
