/*
 * Builds short-lived effects, such as hits, blasts, slashes, lightning and landings, out of
 * particle layers. Each recipe is an extension on the effect's entity that adds layers with Emit
 * and returns an entity, so recipes chain and can be made of each other: Thunderbolt is a ring, a
 * bolt, Lightning and a LightFlash. Lengths are mostly fractions of the size argument, so one
 * recipe serves small and large effects, while lifetimes are mostly fixed. Some public recipes
 * only choose the depth, through Behind or BehindIfLarge, and leave the layers to a private
 * method. Ring, Sparks and LightFlash are shared, so a change to one alters many effects.
 */
namespace Korvan.Content;

public static partial class EffectRecipes
{
    /// <summary>The star of a hit, with a broken ring and a few sparks behind whoever is hit.</summary>
    public static Entity Impact(this Entity effect, Color color, float size = 6) =>
        effect
            .Emit(
                "arcs",
                color,
                new()
                {
                    Burst = 1,
                    Lifetime = 0.2f,
                    Size = size * 1.1f,
                    Angle = AnyAngle,
                    SizeOverLife = new(0.5f, 1, 1),
                    AlphaOverLife = LifeCurve.Dwindle,
                    SortingLayer = SortingLayer.Background,
                }
            )
            .Behind(spray => spray.Sparks(color, size * 1.4f, 3))
            .Emit(
                "star",
                color,
                new()
                {
                    Burst = 1,
                    Lifetime = 0.2f,
                    Size = Of(size, 0.85f, 1),
                    Angle = AnyAngle,
                    Core = 0.42f,
                    Glow = 0.25f,
                }
            );

    /// <summary>A gun's flash, toward the object's right. Nothing but a hero's own head is in front of it.</summary>
    public static Entity Muzzle(this Entity effect, Color color, float size = 5.5f, Color? core = null) =>
        effect
            .Sparks(color, size * 2.4f, 3, spread: 50)
            .Emit(
                "flash",
                color,
                new()
                {
                    Burst = 1,
                    Lifetime = 0.13f,
                    Size = Of(size, 1.05f, 1.25f),
                    Facing = ParticleFacing.Emitter,
                    SizeOverLife = new(0.9f, 0.25f, 0.45f),
                    Core = 0.6f,
                    CoreColor = core ?? Color.White,
                    Glow = 0.15f,
                    SortingLayer = SortingLayer.GrosEffets,
                }
            );

    /// <summary>A flash, then billows of fire and smoke that roll outward and leave the middle free.</summary>
    public static Entity Explosion(this Entity effect, Color color, float size = 16) =>
        effect.Behind(blast => blast.Fireball(color, size));

    /// <summary>An enemy's blast: dark smoke with a thin rose rim, soon gone, so that every shot shows against it.</summary>
    public static Entity DarkBlast(this Entity effect, float size = 16) =>
        effect.Behind(blast =>
            blast.RimmedSmoke(size, puffs: (0.4f, 0.56f), spread: (0.08f, 0.2f), speed: (0.3f, 0.9f))
        );

    /// <summary>An enemy's death: the same smoke, but flung out all round, so that the pieces in its middle are seen.</summary>
    public static Entity Demise(this Entity effect, float size = 12) =>
        effect.Behind(blast =>
            blast.RimmedSmoke(size, puffs: (0.1f, 0.32f), spread: (0.2f, 0.38f), speed: (0.8f, 1.9f))
        );

    /// <summary>
    /// The layers are timed against each other: the blast flash lasts 0.1 seconds, the fire at most
    /// 0.32, and the smoke starts 0.07 late and is gone by 0.07 + 0.45 = 0.52. Without the delay,
    /// smoke would cover the fire from the first frame. Smoke also starts farther out than fire,
    /// which keeps the middle open. At size 16 the ring is 17.6 wide, the flash 12 and the floor
    /// light 38.4. Billow counts go through Pieces and so depend on size, but the sparks stay at
    /// five. Fire cools toward a mix of its own deep colour and smoke grey.
    /// </summary>
    private static Entity Fireball(this Entity effect, Color color, float size) =>
        effect
            .Ring(color, size * 1.1f, 0.25f)
            .Emit(
                "cloud",
                FxColor.Smoke.Faded(0.5f),
                new()
                {
                    Burst = Pieces(7, size),
                    Delay = 0.07f,
                    Lifetime = (0.3f, 0.45f),
                    Size = Of(size * Fineness(size), 0.16f, 0.26f),
                    Radius = Of(size, 0.26f, 0.34f),
                    Speed = Of(size, 0.6f, 1.1f),
                    Drag = 5,
                    Rise = size * 0.22f,
                    Flatten = FloorSquash,
                    Angle = (-30, 30),
                    SizeOverLife = new(0.3f, 0.35f, 0),
                }
            )
            .Emit(
                "fireball",
                color,
                new()
                {
                    Burst = Pieces(9, size),
                    Lifetime = (0.2f, 0.32f),
                    Size = Of(size * Fineness(size), 0.2f, 0.3f),
                    Radius = Of(size, 0.16f, 0.24f),
                    Speed = Of(size, 1.2f, 2),
                    Drag = 8,
                    Rise = size * 0.2f,
                    Angle = (-40, 40),
                    EndColor = Color.Lerp(Deep(color), FxColor.Smoke, 0.5f),
                    Core = 0.66f,
                    CoreColor = Hot(color),
                    Glow = 0.2f,
                }
            )
            .Sparks(Pale(color, 0.3f), size * 1.4f, 5)
            .Emit(
                "blast",
                color,
                new()
                {
                    Burst = 1,
                    Lifetime = 0.1f,
                    Size = size * 0.75f,
                    Angle = AnyAngle,
                    Core = 0.45f,
                    CoreColor = Hot(color),
                    Glow = 0.2f,
                }
            )
            .LightFlash(color.Faded(0.6f), size * 2.4f);

    /// <summary>
    /// Shared by DarkBlast and Demise, which differ only in the three ranges and the default size.
    /// The ranges are fractions of size, not lengths, so a caller must not multiply them by size
    /// first. DarkBlast asks for large, slow puffs near the centre (0.4 to 0.56), Demise for small,
    /// fast ones flung wide (0.1 to 0.32). The rim is what the plum core, at 0.88, leaves uncovered
    /// of the hostile colour; CoreCools is off so that the core stays dark. The whole is over in
    /// about a third of a second. At size 12 the flash is 6 wide and the light 24.
    /// </summary>
    private static Entity RimmedSmoke(this Entity effect, float size, Between puffs, Between spread, Between speed) =>
        effect
            .Emit(
                "cloud",
                FxColor.Hostile,
                new()
                {
                    Burst = Pieces(7, size),
                    Lifetime = (0.2f, 0.32f),
                    Size = Of(size * Fineness(size), puffs.Min, puffs.Max),
                    Radius = Of(size, spread.Min, spread.Max),
                    Speed = Of(size, speed.Min, speed.Max),
                    Drag = 8,
                    Rise = size * 0.2f,
                    Angle = (-30, 30),
                    Core = 0.88f,
                    CoreColor = FxColor.Plum,
                    CoreCools = false,
                    SizeOverLife = new(0.55f, 0.18f, 0.6f),
                    AlphaOverLife = new(1, 0.35f, 0),
                }
            )
            .Sparks(FxColor.Hostile, size * 1.4f, 4)
            .Emit(
                "blast",
                Pale(FxColor.Hostile, 0.7f),
                new()
                {
                    Burst = 1,
                    Lifetime = 0.07f,
                    Size = size * 0.5f,
                    Angle = AnyAngle,
                }
            )
            .LightFlash(FxColor.Hostile.Faded(0.5f), size * 2);

    /// <summary>A shockwave that races out along the floor.</summary>
    public static Entity Ring(this Entity effect, Color color, float size = 14, float seconds = 0.35f) =>
        effect.Emit(
            "ring",
            color.Faded(Fineness(size)),
            new()
            {
                Burst = 1,
                Lifetime = seconds,
                Size = size,
                Aspect = FloorSquash,
                SizeOverLife = LifeCurve.Expand,
                AlphaOverLife = LifeCurve.Dwindle,
                SortingLayer = SortingLayer.Background,
            }
        );

    /// <summary>A wide wave that sweeps the floor: streaks that race out from the middle, and no ring that seems to mean a zone.</summary>
    public static Entity Gust(this Entity effect, Color color, float size, float seconds) =>
        effect.Emit(
            "arcs",
            color.Faded(0.5f),
            new()
            {
                Burst = 1,
                Lifetime = seconds * 0.65f,
                Size = Of(size, 0.8f, 1),
                Angle = AnyAngle,
                Flatten = FloorSquash,
                Facing = ParticleFacing.Floor,
                SizeOverLife = LifeCurve.Expand,
                AlphaOverLife = LifeCurve.Dwindle,
                SortingLayer = SortingLayer.Background,
            }
        );

    /// <summary>A heavy landing: two rings, rays and a skirt of dust.</summary>
    public static Entity Shockwave(this Entity effect, Color color, float size = 20) =>
        effect
            .Ring(color, size, 0.4f)
            .Ring(Pale(color), size * 0.65f, 0.3f)
            .Dust(FxColor.Dust, size * 0.8f, 12)
            .Emit(
                "streak",
                Pale(color),
                new()
                {
                    Burst = 12,
                    Lifetime = (0.18f, 0.28f),
                    Size = Of(size, 0.16f, 0.26f),
                    Aspect = 0.7f * Fineness(size),
                    Radius = size * 0.15f,
                    Speed = Of(size, 1.8f, 2.6f),
                    Drag = 6,
                    Flatten = FloorSquash,
                    Facing = ParticleFacing.Outward,
                    SortingLayer = SortingLayer.Background,
                }
            );

    /// <summary>Streaks that fly out, all round or in a fan toward the object's right.</summary>
    public static Entity Sparks(this Entity effect, Color color, float size = 10, int count = 9, float spread = 360) =>
        effect.Emit(
            "streak",
            Pale(color, 0.4f),
            new()
            {
                Burst = count,
                Lifetime = (0.16f, 0.3f),
                Size = Of(size, 0.17f, 0.3f),
                Aspect = 1.3f * Fineness(size) * Fineness(size),
                Spread = spread,
                Radius = size * 0.1f,
                Speed = Of(size, 2, 4),
                Drag = 8,
                Facing = ParticleFacing.Outward,
                SizeOverLife = LifeCurve.Dwindle,
                EndColor = color,
                Glow = 0.2f,
            }
        );

    /// <summary>One billow of smoke.</summary>
    public static Entity Puff(this Entity effect, Color color, float size = 8) =>
        effect.Emit(
            "cloud",
            color,
            new()
            {
                Burst = 8,
                Lifetime = (0.35f, 0.6f),
                Size = Of(size, 0.3f, 0.5f),
                Radius = Of(size, 0, 0.15f),
                Speed = Of(size, 0.6f, 1.6f),
                Drag = 6,
                Rise = size * 0.3f,
                Angle = (-30, 30),
                SortingLayer = SortingLayer.Background,
            }
        );

    /// <summary>Dust kicked out along the floor.</summary>
    public static Entity Dust(this Entity effect, Color color, float size = 6, int count = 6) =>
        effect.Emit(
            "cloud",
            color.Faded(0.7f),
            new()
            {
                Burst = Pieces(count, size),
                Lifetime = (0.3f, 0.5f),
                Size = Of(size * Fineness(size) / MathF.Sqrt(count), 0.5f, 0.95f),
                Aspect = 0.8f,
                Radius = size * 0.12f,
                Speed = Of(size, 1.7f, 2.5f),
                Drag = 6,
                Flatten = 0.6f,
                Rise = size * 0.08f,
                SortingLayer = SortingLayer.Background,
            }
        );

    /// <summary>Inked chunks that are tossed up and bounce once.</summary>
    public static Entity Debris(this Entity effect, Color color, float size = 10, int count = 7) =>
        effect.Emit(
            "chunk",
            color,
            new()
            {
                Burst = count,
                Lifetime = (0.45f, 0.7f),
                Size = Of(MathF.Sqrt(size), 0.35f, 0.7f),
                Speed = Of(size, 0.9f, 2.2f),
                Drag = 3.5f,
                Flatten = 0.6f,
                Toss = size * 0.35f,
                Angle = AnyAngle,
                Spin = (-540, 540),
                SizeOverLife = new(1, 0.6f, 0),
                SortingLayer = SortingLayer.Background,
            }
        );

    /// <summary>A thin sweep around the object and behind the actors, bulging toward its right.</summary>
    public static Entity Slash(this Entity effect, Color color, float size = 14) =>
        effect.Behind(sweep => sweep.Crescents(color, size));

    /// <summary>
    /// Two arcs make one sweep: a coloured one of 0.22 seconds and a thinner white one of 0.13, so
    /// the white edge goes first and colour alone is left for the last 0.09. Each starts at a
    /// positive angle and has a negative spin, so it swings across the object's right and not away
    /// from it; changing the sign of just one of the two would break that. Both face with the
    /// emitter, so the slash turns with the object. The sparks are held to a fan of 130 degrees to
    /// match the sweep, where Sparks alone would go all round.
    /// </summary>
    private static Entity Crescents(this Entity effect, Color color, float size) =>
        effect
            .Emit(
                "slash",
                color,
                new()
                {
                    Burst = 1,
                    Lifetime = 0.22f,
                    Size = size,
                    Angle = 45,
                    Spin = -380,
                    Facing = ParticleFacing.Emitter,
                    SizeOverLife = new(0.8f, 0.4f, 1),
                    AlphaOverLife = new(1, 0.3f, 0),
                    Glow = 0.25f,
                }
            )
            .Emit(
                "slash",
                Color.White,
                new()
                {
                    Burst = 1,
                    Lifetime = 0.13f,
                    Size = size,
                    Aspect = 0.82f,
                    Angle = 30,
                    Spin = -480,
                    Facing = ParticleFacing.Emitter,
                    SizeOverLife = new(0.8f, 0.6f, 1),
                    AlphaOverLife = LifeCurve.Dwindle,
                }
            )
            .Sparks(color, size * 1.3f, 6, spread: 130);

    /// <summary>Forks of lightning that crack outward; with seconds it goes on crackling.</summary>
    public static Entity Lightning(this Entity effect, Color color, float size = 12, float seconds = 0.15f) =>
        effect.BehindIfLarge(size, forks => forks.Forks(color, size, seconds));

    /// <summary>
    /// Four forks appear at once, then more follow at a rate of 26 for the given seconds: the
    /// default 0.15 adds about four, a full second about 26. Each fork lives 0.13 seconds at most,
    /// so the effect outlasts its seconds by that much. The star is a single burst of 0.14 seconds
    /// that does not depend on them, so a long crackle shows it only at the start. The core has its
    /// own sprite, which has to fit the shape of the bolt since it is drawn at full scale.
    /// Thunderbolt comes here too, through Lightning at 0.8 of its size.
    /// </summary>
    private static Entity Forks(this Entity effect, Color color, float size, float seconds) =>
        effect
            .Emit(
                "bolt",
                Charged(color),
                new()
                {
                    Burst = 4,
                    Rate = 26,
                    Duration = seconds,
                    Lifetime = (0.07f, 0.13f),
                    Size = Of(size, 0.42f, 0.62f),
                    Radius = Of(size, 0, 0.08f),
                    Facing = ParticleFacing.Outward,
                    SizeOverLife = new(0.8f, 0.2f, 0.9f),
                    Core = 1,
                    CoreSprite = Art.Sprite("fx/bolt-core"),
                    CoreColor = Pale(color, 0.85f),
                    CoreCools = false,
                    Glow = 0.25f,
                }
            )
            .Emit(
                "star",
                color,
                new()
                {
                    Burst = 1,
                    Lifetime = 0.14f,
                    Size = size * 0.35f,
                    Angle = AnyAngle,
                    Core = 0.4f,
                    Glow = 0.12f,
                }
            );

    /// <summary>A bolt from the sky onto the object.</summary>
    public static Entity Thunderbolt(this Entity effect, Color color, float size = 12) =>
        effect
            .Ring(color, size)
            .Emit(
                "bolt",
                Charged(color),
                new()
                {
                    Burst = 1,
                    Rate = 14,
                    Duration = 0.16f,
                    Lifetime = 0.11f,
                    Size = size * 2.4f,
                    Aspect = 0.6f,
                    Angle = (83, 97),
                    SizeOverLife = LifeCurve.Steady,
                    AlphaOverLife = new(1, 0.6f, 0),
                    Core = 1,
                    CoreSprite = Art.Sprite("fx/bolt-core"),
                    CoreCools = false,
                    Glow = 0.25f,
                }
            )
            .Lightning(color, size * 0.8f)
            .LightFlash(color.Faded(0.5f), size * 3);

    /// <summary>Spikes of ice that burst out, and drifting flakes.</summary>
    public static Entity Frost(this Entity effect, Color color, float size = 12) =>
        effect
            .Ring(color, size * 1.1f)
            .Emit(
                "ice",
                color,
                new()
                {
                    Burst = 9,
                    Lifetime = (0.35f, 0.5f),
                    Size = Of(size, 0.28f, 0.48f),
                    Speed = size * 0.5f,
                    Drag = 6,
                    Facing = ParticleFacing.Outward,
                    SizeOverLife = new(0.2f, 0.15f, 0.5f),
                    AlphaOverLife = new(1, 0.7f, 0),
                    Core = 0.55f,
                    Glow = 0.3f,
                    SortingLayer = SortingLayer.Background,
                }
            )
            .Emit(
                "flake",
                Pale(color),
                new()
                {
                    Burst = 7,
                    Lifetime = (0.5f, 0.75f),
                    Size = Of(size, 0.08f, 0.14f),
                    Speed = Of(size, 1.4f, 2.6f),
                    Drag = 4.5f,
                    Rise = -size * 0.1f,
                    Spin = (-160, 160),
                }
            );

    /// <summary>A column of light behind the actors, with rising motes: a spawn, a level gained, a teleport.</summary>
    public static Entity Pillar(this Entity effect, Color color, float size = 8) =>
        effect
            .Ring(color, size * 1.5f, 0.45f)
            .Emit(
                "pillar",
                color,
                new()
                {
                    Burst = 1,
                    Lifetime = 0.5f,
                    Size = size * 0.8f,
                    Aspect = 1.2f,
                    Blend = Blend.Additive,
                    SizeOverLife = new(0.4f, 0.2f, 0.8f),
                    AlphaOverLife = LifeCurve.Dwindle,
                    Core = 0.6f,
                    SortingLayer = SortingLayer.Background,
                }
            )
            .Rise(color, size, 0.2f, "mote", SortingLayer.Background)
            .LightFlash(color, size * 3);

    /// <summary>A sunburst that opens and fades: something has been gained.</summary>
    public static Entity Flare(this Entity effect, Color color, float size = 10) =>
        effect.Emit(
            "rays",
            color,
            new()
            {
                Burst = 1,
                Lifetime = 0.5f,
                Size = size,
                Spin = 60,
                Glow = 0.4f,
                Blend = Blend.Additive,
                SizeOverLife = new(0.4f, 0.3f, 1.1f),
                AlphaOverLife = new(1, 0.2f, 0),
                SortingLayer = SortingLayer.Background,
            }
        );

    /// <summary>A tall beam around a hero who has grown. It goes over the props, and gives way to the hero alone.</summary>
    public static Entity Ascension(this Entity effect, Color color, float size, float seconds) =>
        effect
            .Ring(color, size * 1.6f, 0.5f)
            .Emit(
                "rays",
                color,
                new()
                {
                    Burst = 1,
                    Lifetime = seconds,
                    Size = size * 1.7f,
                    Spin = 25,
                    Blend = Blend.Additive,
                    SizeOverLife = new(0.4f, 0.2f, 0.9f),
                    AlphaOverLife = new(1, 0.4f, 0),
                    SortingLayer = SortingLayer.Background,
                }
            )
            .Emit(
                "pillar",
                color.Faded(0.65f),
                new()
                {
                    Burst = 1,
                    Lifetime = seconds,
                    Size = size,
                    Aspect = 1.2f,
                    Blend = Blend.Additive,
                    SizeOverLife = new(0.6f, 0.12f, 0.85f),
                    AlphaOverLife = new(1, 0.4f, 0),
                }
            )
            .Rise(color, size, seconds * 0.6f)
            .Emit(
                "glow",
                color,
                new()
                {
                    Burst = 1,
                    Lifetime = seconds,
                    Size = size * 3,
                    Aspect = FloorSquash,
                    Blend = Blend.Additive,
                    SizeOverLife = LifeCurve.Steady,
                    AlphaOverLife = new(1, 0.3f, 0),
                    SortingLayer = SortingLayer.Light,
                }
            );

    /// <summary>A brief light on the floor and walls.</summary>
    public static Entity LightFlash(this Entity effect, Color color, float size = 24) =>
        effect.Emit(
            "glow",
            color,
            new()
            {
                Burst = 1,
                Lifetime = 0.3f,
                Size = size,
                Aspect = FloorSquash,
                Blend = Blend.Additive,
                SizeOverLife = LifeCurve.Steady,
                AlphaOverLife = LifeCurve.Dwindle,
                SortingLayer = SortingLayer.Light,
            }
        );
}
