/*
 * Adds the longer-running particle effects, such as fire, smoke, fields, pools and portals, to an
 * entity. The recipes are extension methods that hand settings to Emit, for a flow or burst of
 * particles, or to Hold, for a picture kept for the given seconds, and they return an entity so
 * that calls can be chained. Most lengths and speeds are shares of size, so one argument scales a
 * recipe. A flow's seconds limit only how long it emits, and particles already out live on for
 * their own Lifetime; several recipes that pair a flow with a held picture therefore shorten the
 * flow through Lead. Small recipes serve larger ones: Motes completes Aura and Summoning, Cinders
 * completes Flame and Blaze, Bubbles fills Puddle, and Rise supplies Rime and Heal.
 */
namespace Korvan.Content;

public static partial class EffectRecipes
{
    /// <summary>A rising column of smoke.</summary>
    public static Entity Smoke(this Entity effect, Color color, float size = 6, float seconds = Forever) =>
        effect.Emit(
            "cloud",
            color,
            new()
            {
                Burst = 1,
                Rate = 11,
                Duration = seconds,
                WorldSpace = true,
                Lifetime = (0.7f, 1.1f),
                Size = Of(size, 0.4f, 0.7f),
                Radius = Of(size, 0, 0.15f),
                Speed = Of(size, 0.1f, 0.3f),
                Rise = size * 1.2f,
                Angle = (-30, 30),
                Spin = (-30, 30),
                SizeOverLife = new(0.3f, 0.4f, 0),
            }
        );

    /// <summary>A fire with embers, standing on the object.</summary>
    public static Entity Flame(this Entity effect, Color color, float size = 5, float seconds = Forever) =>
        effect
            .Emit(
                "flame",
                Pale(color, 0.15f),
                new()
                {
                    Burst = 2,
                    Rate = 24,
                    Duration = seconds,
                    Lifetime = (0.3f, 0.5f),
                    Size = Of(size, 0.5f, 0.8f),
                    Area = new Vector2(0.55f, 0.15f) * size,
                    Rise = size * 1.5f,
                    Angle = (-9, 9),
                    SizeOverLife = new(0.6f, 0.2f, 0),
                    EndColor = Deep(color),
                    Core = 0.5f,
                    CoreColor = Hot(color),
                    Glow = 0.12f,
                }
            )
            .Cinders(color, new Vector2(size * 0.6f), seconds);

    /// <summary>
    /// The player's burning ground: low tongues of flame in their own light, blue so as not to be taken for lava. Only
    /// floor burns.
    /// </summary>
    public static Entity Blaze(this Entity effect, float size = 14, float seconds = Forever)
    {
        // Must be read before the chain below adds its children, because the loop at the end uses
        // it to find just those. An entity that already holds two children gives 2, so the loop
        // starts at the third. Read after the chain, it would leave the loop an empty range and
        // the floor test would not be set. The children already there have to be skipped, since
        // they may carry no Emitter: Glow and Shadow, for example, add children with a
        // SpriteRenderer.
        var first = effect.ChildCount;
        // Caps the width of a single ember picture, so that a wide fire is covered by more patches
        // and not by one stretched picture. Size has to be above zero, because the patch count
        // divides by the square of this value.
        var patch = Math.Min(size, WidestEmbers);
        // The number of patches follows the area to be covered, with half as much again for
        // overlap, and Area shrinks by the patch width to hold the patches inside the fire. Up to
        // WidestEmbers that gives (int)1.5 = 1 patch in an Area of 0, so it sits in the centre; at
        // twice that width it gives (int)(1.5 * 4) = 6 patches. The wisp rate is 0.6 per unit of
        // size up to 9.6, then grows with the square of size to keep a wide fire dense: 4.8 a
        // second at size 8, 12.25 at size 14. Wisps and cinders stop early through Lead, while the
        // embers hold for the full seconds.
        effect
            .Hold(
                "embers",
                Color.White,
                seconds,
                new()
                {
                    Burst = (int)(1.5f * size * size / (patch * patch)),
                    Size = patch,
                    Area = new Vector2(0.8f * (size - patch)),
                    Flatten = FloorSquash,
                    Blend = Blend.Additive,
                    SortingLayer = SortingLayer.Ground,
                }
            )
            .Emit(
                "wisp",
                Color.White,
                new()
                {
                    Burst = 1,
                    Rate = size * Math.Max(0.6f, size / 16),
                    Duration = Lead(seconds),
                    Lifetime = (0.55f, 0.8f),
                    Size = (2, 2.8f),
                    Aspect = 0.8f,
                    Radius = Of(size, 0.08f, 0.38f),
                    Flatten = FloorSquash,
                    Rise = 0.4f,
                    Angle = (-7, 7),
                    Spin = (-22, 22),
                    SizeOverLife = new(0.5f, 0.3f, 0.4f),
                    AlphaOverLife = new(1, 0.7f, 0),
                    SortingLayer = SortingLayer.Ground,
                }
            )
            .Cinders(FxColor.Cobalt, new Vector2(0.7f, 0.5f) * size, Lead(seconds));
        // Gives the floor test to the embers, the wisps and the cinders alike, so it has to come
        // after the whole chain. A further Emit or Hold added to the chain is covered without a
        // change here, but a child added without an Emitter would not meet what Require asks for.
        // The lambda is static and captures nothing, so it depends only on the place it is given
        // and not on this effect's size or position.
        foreach (var fire in effect.Children[first..])
            fire.Require<Emitter>().Ground = static place => PathGrid.IsOpen(place);
        return effect;
    }

    /// <summary>A jet of fire toward the object's right, <paramref name="size"/> long.</summary>
    public static Entity Jet(this Entity effect, Color color, float size = 16, float seconds = Forever) =>
        effect.Emit(
            "fireball",
            color,
            new()
            {
                Rate = 60,
                Duration = seconds,
                WorldSpace = true,
                Lifetime = (0.3f, 0.4f),
                Size = Of(size, 0.22f, 0.34f),
                Spread = 20,
                Speed = Of(size, 3.2f, 3.8f),
                Drag = 2,
                Angle = AnyAngle,
                SizeOverLife = new(0.2f, 0.7f, 0),
                EndColor = Deep(color),
                Core = 0.66f,
                CoreColor = Hot(color),
                Glow = 0.2f,
            }
        );

    /// <summary>A turning floor circle with rising motes: a field, a boost, a summoning.</summary>
    public static Entity Aura(this Entity effect, Color color, float size = 12, float seconds = Forever) =>
        effect
            .Hold(
                "sigil",
                // A wide field must not outshine what happens in it.
                color.Faded(Fineness(size)),
                seconds,
                new()
                {
                    Size = size,
                    Spin = 30,
                    Facing = ParticleFacing.Floor,
                    Flatten = FloorSquash,
                    Glow = 0.2f,
                    SortingLayer = SortingLayer.Ground,
                    SortingOrder = size > OrdinarySize ? WarningClip.FieldOrder : 0,
                }
            )
            .Motes(color, size, seconds);

    /// <summary>Ice around the feet of whoever is slowed: shards, since rings of runes are the player's own.</summary>
    public static Entity Rime(this Entity effect, float size, float seconds = Forever) =>
        effect
            .Hold(
                "rime",
                FxColor.Frost,
                seconds,
                new()
                {
                    Size = size,
                    Aspect = FloorSquash,
                    Glow = 0.15f,
                    SortingLayer = SortingLayer.Ground,
                }
            )
            .Rise(FxColor.Frost, size * 0.6f, seconds, "flake", SortingLayer.Background);

    /// <summary>A bubble around the object, such as a shield.</summary>
    public static Entity Dome(this Entity effect, Color color, float size = 12, float seconds = Forever) =>
        effect
            .Hold(
                "ring",
                color.Faded(0.8f),
                seconds,
                new()
                {
                    Size = size,
                    Blend = Blend.Additive,
                    Glow = 0.12f,
                }
            )
            .Hold("arcs", Pale(color).Faded(0.7f), seconds, new() { Size = size * 0.86f, Spin = 90 });

    /// <summary>Motes that float up; the picture may be "chevron", "plus", "mote", "spark" or "flake".</summary>
    public static Entity Rise(
        this Entity effect,
        Color color,
        float size = 7,
        float seconds = 0.35f,
        string picture = "chevron",
        SortingLayer layer = SortingLayer.FX
    ) =>
        effect.Emit(
            picture,
            color,
            new()
            {
                Burst = 3,
                Rate = 16,
                Duration = seconds,
                Lifetime = (0.45f, 0.7f),
                Size = Of(Math.Min(size, OrdinarySize), 0.2f, 0.32f),
                Area = new Vector2(0.9f, 0.5f) * size,
                Rise = size * 1.5f,
                Core = 0.5f,
                Glow = 0.45f,
                SortingLayer = layer,
            }
        );

    /// <summary>
    /// Joins a ring a little wider than the target to plus signs that float up, using Rise with
    /// "plus" in place of its default chevron. Seconds reaches only the plus signs; the 0.5 given
    /// to Ring is fixed, so a longer heal does not change the ring. At the defaults the ring gets 8
    /// * 1.2 = 9.6, and Rise adds about 16 * 0.35 = 5.6 signs to its first 3. Those signs live up
    /// to 0.7 seconds, so the last can still show after seconds has run out.
    /// </summary>
    public static Entity Heal(this Entity effect, Color color, float size = 8, float seconds = 0.35f) =>
        effect.Ring(color, size * 1.2f, 0.5f).Rise(color, size, seconds, "plus");

    /// <summary>Four-pointed twinkles: one flurry, or a steady sparkle when given seconds.</summary>
    public static Entity Glint(this Entity effect, Color color, float size = 5, float seconds = 0) =>
        effect.Emit(
            "spark",
            color,
            new()
            {
                Burst = Pieces(seconds > 0 ? 1 : 5, size),
                Rate = seconds > 0 ? Pieces(7, size) / 2f : 0,
                Duration = seconds,
                Lifetime = (0.3f, 0.5f),
                Size = Of(Math.Min(size, OrdinarySize), 0.3f, 0.6f),
                Radius = Of(size, 0.15f, 0.45f),
                Speed = size * 0.3f,
                Spin = (-90, 90),
                SizeOverLife = LifeCurve.Swell,
                Core = 0.7f,
                Glow = 0.5f,
            }
        );

    /// <summary>Streaks drawn in to a growing spark: an attack charging up.</summary>
    public static Entity Charge(this Entity effect, Color color, float size = 10, float seconds = 0.5f) =>
        effect.BehindIfLarge(size, light => light.Indraught(color, size, seconds));

    /// <summary>
    /// Does the drawing for Charge, which picks the entity to draw on through BehindIfLarge. The
    /// negative Speed pulls the streaks inward from half of size away, and Lifetime has to match
    /// it: at size 10 they start 5 out, cover 19 * 0.22 = 4.18 and die 0.82 short of the centre. A
    /// Lifetime above about 0.26 would carry them through to the far side. The stars live only 0.14
    /// seconds but come 16 a second, so about two overlap at a time and read as one flickering
    /// spark.
    /// </summary>
    private static Entity Indraught(this Entity effect, Color color, float size, float seconds) =>
        effect
            .Emit(
                "streak",
                color,
                new()
                {
                    Burst = 3,
                    Rate = 36,
                    Duration = seconds,
                    Lifetime = 0.22f,
                    Size = Of(size, 0.16f, 0.28f),
                    Aspect = Fineness(size),
                    Radius = size * 0.5f,
                    Speed = -size * 1.9f,
                    Angle = 180,
                    Facing = ParticleFacing.Outward,
                    SizeOverLife = LifeCurve.Swell,
                    Glow = 0.4f,
                }
            )
            .Emit(
                "star",
                color,
                new()
                {
                    Burst = 1,
                    Rate = 16,
                    Duration = seconds,
                    Lifetime = 0.14f,
                    Size = Of(size, 0.25f, 0.4f),
                    Angle = AnyAngle,
                    Core = 0.7f,
                    Glow = 0.4f,
                }
            );

    /// <summary>Shafts of light that break out one after another, and stay until the seconds are up.</summary>
    public static Entity Rays(this Entity effect, Color color, float size, float seconds)
    {
        // Serves as both the loop's limit and the divisor of the delays, so a different count
        // still spreads the starts over the same part of seconds.
        const int Count = 9;
        // The rays differ in delay, size, angle, spin and holding time, so they are separate Hold
        // calls and not one burst. Turning by the golden angle from ray to ray puts a new one into
        // a gap between earlier ones, which keeps the fan spread out while it is still filling.
        for (int i = 0; i < Count; i++)
        {
            // Spaces the starts evenly and leaves the last ray time to be seen. With 1.8 seconds
            // the rays start 0.17 apart, the first at 0 and the last at 0.85 * 1.8 * 8 / 9 = 1.36.
            // The multiplication has to stay ahead of the division: i / Count on its own is
            // integer division and would be 0 for all nine rays. Seconds needs to be a finite
            // length, since the delays are shares of it.
            float delay = 0.85f * seconds * i / Count;
            // Varies the rays by index and not by chance, so the fan has the same shape each time.
            // The size runs through 0.5, 0.62 and 0.74 of the given size, and the spin alternates
            // between 7 and -5, so neighbours in the sequence turn against each other. Ray 5, for
            // example, has 5 % 3 = 2 and is odd, which gives 0.74 and -5.
            var ray = new Emitter
            {
                Delay = delay,
                Size = size * (0.5f + 0.12f * (i % 3)),
                Angle = i * GoldenAngle,
                Spin = i % 2 == 0 ? 7 : -5,
                Blend = Blend.Additive,
                SortingLayer = SortingLayer.GrosEffets,
            };
            // Takes the delay off the holding time so that the rays go out together, however late
            // they came. With 1.8 seconds the first is held for 1.9 from the start and the last
            // for 0.54 from 1.36, and both end at 1.9. The delay stays below 0.76 of seconds, so
            // the holding time cannot turn negative.
            effect.Hold("ray", Pale(color, 0.3f).Faded(0.75f), seconds - delay + 0.1f, ray);
        }
        return effect;
    }

    /// <summary>The rose seal on the floor where an enemy is about to stand, and motes rising from it.</summary>
    public static Entity Summoning(this Entity effect, float size, float seconds) =>
        effect
            .Hold(
                "summons",
                Color.White.Faded(0.6f),
                seconds,
                new()
                {
                    Size = size,
                    Aspect = FloorSquash,
                    SortingLayer = SortingLayer.Ground,
                }
            )
            .Motes(FxColor.Hostile, size * 0.8f, seconds);

    /// <summary>The player's gravity well: a cobalt eye, and rings that close on it.</summary>
    public static Entity Well(this Entity effect, float size, float seconds = Forever) =>
        effect
            .Emit(
                "ring",
                FxColor.Cobalt,
                new()
                {
                    Burst = 1,
                    Rate = 3,
                    Duration = Lead(seconds),
                    Lifetime = 0.6f,
                    Size = size * 1.3f,
                    SizeOverLife = new(1, 0.5f, 0.4f),
                    AlphaOverLife = new(0, 0.6f, 0),
                    SortingLayer = SortingLayer.Background,
                }
            )
            .Hold(
                "well",
                Color.White,
                seconds,
                new()
                {
                    Size = size,
                    Spin = -140,
                    SortingLayer = SortingLayer.Background,
                }
            );

    /// <summary>A dark vortex with a bright rim; an aspect above 1 stands it upright.</summary>
    public static Entity Portal(
        this Entity effect,
        Color color,
        float size = 12,
        float seconds = Forever,
        float aspect = FloorSquash
    )
    {
        // Stacks the vortex from dark to bright: a nearly black disc, a deep swirl, a smaller
        // bright swirl and a pale rim. The four share a sorting layer and set no SortingOrder, so
        // keep the calls in this sequence. The inner swirl turns twice as fast as the outer one,
        // -260 against -130, as if matter sped up on its way in. At size 12 the motes start 8.4
        // out, beyond the rim at 6, and fall 12 * 0.6 = 7.2 inward. Their Lifetime of 0.6 equals
        // the time Lead takes off: over 3 seconds emission stops at 2.4 and the last mote dies at
        // 3.
        return effect
            .Hold("disc", Color.Lerp(FxColor.Ink, color, 0.12f), seconds, Layer(0.95f, 0))
            .Hold("swirl", Deep(color), seconds, Layer(0.98f, -130))
            .Hold("swirl", color, seconds, Layer(0.62f, -260, glow: 0.5f))
            .Hold("ring", Pale(color, 0.3f), seconds, Layer(1, 0, glow: 0.3f))
            .Emit(
                "mote",
                Pale(color),
                new()
                {
                    Rate = 16,
                    Duration = Lead(seconds),
                    Lifetime = 0.6f,
                    Size = Of(size, 0.04f, 0.07f),
                    Radius = size * 0.7f,
                    Speed = -size,
                    Swirl = -200,
                    Flatten = aspect,
                    SizeOverLife = LifeCurve.Swell,
                    Glow = 0.5f,
                }
            );

        // Builds a fresh Emitter for one layer of the portal, with share as its part of the full
        // width: at size 12, a share of 0.62 gives 7.44. It captures size and aspect from the
        // call, so the four layers keep the same centre and tilt. The motes set Flatten to aspect
        // on their own, and a change to the tilt here has to be made there too, or they would fall
        // along a different ellipse.
        Emitter Layer(float share, float spin, float glow = 0) =>
            new()
            {
                Size = size * share,
                Spin = spin,
                Glow = glow,
                Facing = ParticleFacing.Floor,
                Flatten = aspect,
                SortingLayer = SortingLayer.Background,
            };
    }

    /// <summary>Bubbles that well up and burst.</summary>
    public static Entity Bubbles(this Entity effect, Color color, float size = 7, float seconds = Forever) =>
        effect.Emit(
            "bubble",
            color,
            new()
            {
                Burst = 2,
                Rate = 7 + size * 0.5f,
                Duration = seconds,
                Lifetime = (0.45f, 0.8f),
                Size = Of(MathF.Sqrt(size), 0.35f, 0.75f),
                Radius = Of(size, 0, 0.42f),
                Flatten = FloorSquash,
                Rise = 4.5f,
                SizeOverLife = new(0.15f, 0.9f, 1.3f),
                AlphaOverLife = new(1, 0.88f, 0),
                Glow = 0.2f,
                SortingLayer = SortingLayer.Background,
            }
        );

    /// <summary>A bubbling pool on the floor.</summary>
    public static Entity Puddle(this Entity effect, Color color, float size = 12, float seconds = Forever) =>
        effect
            .Hold(
                "puddle",
                color.Faded(0.8f),
                seconds,
                new()
                {
                    Size = size * 1.1f,
                    Glow = 0.2f,
                    SortingLayer = SortingLayer.Ground,
                }
            )
            .Bubbles(Pale(color, 0.3f), size * 0.85f, Lead(seconds));

    /// <summary>Stars that circle a stunned head.</summary>
    public static Entity Dizzy(this Entity effect, Color color, float size = 6, float seconds = Forever) =>
        effect.Emit(
            "spark",
            color,
            new()
            {
                Burst = 3,
                Rate = 4,
                Duration = seconds,
                Lifetime = 0.9f,
                Size = size * 0.36f,
                Radius = size * 0.45f,
                Swirl = 330,
                Flatten = 0.35f,
                Spin = 180,
                SizeOverLife = new(0.3f, 0.3f, 0),
                Core = 0.6f,
                Glow = 0.5f,
            }
        );

    /// <summary>Lines that stream behind an object rushing toward its right.</summary>
    public static Entity SpeedLines(this Entity effect, Color color, float size = 8, float seconds = 0.3f) =>
        effect.Emit(
            "streak",
            color,
            new()
            {
                Burst = 3,
                Rate = 42,
                Duration = seconds,
                WorldSpace = true,
                Lifetime = (0.14f, 0.24f),
                Size = Of(size, 0.5f, 1.1f),
                Aspect = 0.35f,
                Area = new Vector2(0.5f, 0.85f) * size,
                Direction = 180,
                Spread = 0,
                Speed = Of(size, 2, 4),
                Facing = ParticleFacing.Emitter,
                SizeOverLife = new(0.6f, 0.3f, 0.4f),
                AlphaOverLife = LifeCurve.Dwindle,
                SortingLayer = SortingLayer.Background,
            }
        );

    /// <summary>Particles left behind as the object moves: "cloud" for footsteps and rockets, "mote", "flame", "flake".</summary>
    public static Entity Wake(
        this Entity effect,
        Color color,
        float size = 2,
        string picture = "cloud",
        float spacing = 2
    ) =>
        effect.Emit(
            picture,
            color,
            new()
            {
                RateOverDistance = 1 / spacing,
                WorldSpace = true,
                Lifetime = (0.3f, 0.45f),
                Size = Of(size, 0.7f, 1.1f),
                Radius = Of(size, 0, 0.25f),
                Rise = size * 0.8f,
                Angle = (-20, 20),
                SortingLayer = SortingLayer.Background,
            }
        );

    /// <summary>Motes that rise from the rim of a floor circle.</summary>
    private static Entity Motes(this Entity effect, Color color, float size, float seconds) =>
        effect.Emit(
            "mote",
            Pale(color, 0.3f),
            new()
            {
                Rate = 8 + size * 0.6f,
                Duration = Lead(seconds),
                Lifetime = (0.4f, 0.6f),
                Size = (0.45f, 0.8f),
                Aspect = 1.8f,
                Radius = Of(size, 0.3f, 0.47f),
                Flatten = FloorSquash,
                Rise = 7,
                SizeOverLife = LifeCurve.Swell,
                Glow = 0.5f,
            }
        );

    /// <summary>
    /// Throws up the embers above Flame and Blaze. The rate follows the width of the area while the
    /// mote size stays fixed, so a wider fire gets more embers and not larger ones: Flame at size 5
    /// passes a width of 3 and gets 7 a second, Blaze at size 14 passes 9.8 and gets 13.8. Seconds
    /// is used as given, so a caller that needs the embers gone by the end shortens it first, as
    /// Blaze does with Lead; under Flame they can outlast the emission by up to 0.7 seconds.
    /// </summary>
    private static Entity Cinders(this Entity effect, Color color, Vector2 area, float seconds) =>
        effect.Emit(
            "mote",
            Pale(color),
            new()
            {
                Rate = 4 + area.X,
                Duration = seconds,
                WorldSpace = true,
                Lifetime = (0.4f, 0.7f),
                Size = (0.3f, 0.55f),
                Area = area,
                Speed = 1.4f,
                Rise = 10,
            }
        );

    /// <summary>Stops a lasting effect's particles early enough to end with it.</summary>
    private static float Lead(float seconds) => Math.Max(0, seconds - 0.6f);
}
