namespace Korvan.Content;

public static partial class EffectRecipes
{
    private const float WarningRim = 240f / 260;

    /// <summary>The floor breaks open on molten rock, inside the rose edge of a warning.</summary>
    public static Entity LavaWell(this Entity effect, float size, float seconds) =>
        effect.Hold("lava-well", Color.White, seconds, new() { Size = size, SortingLayer = SortingLayer.Ground });

    /// <summary>A ribbon behind the object, <paramref name="size"/> wide at its head.</summary>
    /// <param name="core">The share of a white centre line. A long ribbon with one passes for a beam.</param>
    public static Entity Trail(
        this Entity effect,
        Color color,
        float size = 1.4f,
        float seconds = 0.18f,
        float core = 0.35f
    )
    {
        effect
            .AddChild("trail")
            .Add(
                new Trail
                {
                    Color = color,
                    Width = size,
                    Seconds = seconds,
                    Core = core,
                }
            );
        return effect;
    }

    /// <summary>A floor ring of the danger's true width, which fills up over the seconds until the attack lands.</summary>
    public static Entity WarningZone(this Entity effect, float size = 12, float seconds = 0.8f)
    {
        InSight.MarkWarning(effect, size);
        return effect
            .Emit(
                "disc",
                FxColor.Hostile.Faded(0.3f),
                new()
                {
                    Burst = 1,
                    Lifetime = seconds,
                    Size = size,
                    Aspect = 0.72f,
                    SizeOverLife = LifeCurve.Expand,
                    SortingLayer = SortingLayer.Ground,
                    SortingOrder = WarningClip.WarningOrder,
                }
            )
            .Emit(
                "warning-zone",
                Color.White,
                new()
                {
                    Burst = 1,
                    Lifetime = seconds,
                    Size = size / WarningRim,
                    SizeOverLife = new(0.6f, Math.Min(1, 0.1f / seconds), 1),
                    SortingLayer = SortingLayer.Ground,
                    SortingOrder = WarningClip.WarningOrder,
                }
            );
    }

    /// <summary>A lane toward the object's right, with chevrons running the way the attack will go.</summary>
    public static Entity WarningLane(this Entity effect, float length = 24, float width = 5, float seconds = 0.8f)
    {
        const float RunSeconds = 0.45f;
        var picture = Art.Sprite("fx/warning-lane").Size;
        return effect
            .Hold(
                "warning-lane",
                Color.White,
                seconds,
                new()
                {
                    Size = length,
                    Aspect = width / length * picture.X / picture.Y,
                    Facing = ParticleFacing.Emitter,
                    SortingLayer = SortingLayer.Ground,
                    SortingOrder = WarningClip.WarningOrder,
                }
            )
            .Emit(
                "chevron",
                Pale(FxColor.Hostile, 0.75f),
                new()
                {
                    Burst = 1,
                    Rate = 6,
                    Duration = Math.Max(0, seconds - RunSeconds),
                    Lifetime = RunSeconds,
                    Size = width * 0.7f,
                    Angle = -90,
                    Spread = 0,
                    Speed = length * 0.9f / RunSeconds,
                    Facing = ParticleFacing.Emitter,
                    SizeOverLife = LifeCurve.Steady,
                    AlphaOverLife = new(0, 0.6f, 0),
                    SortingLayer = SortingLayer.Ground,
                    SortingOrder = WarningClip.WarningOrder,
                }
            );
    }

    /// <summary>A blast mark that fades after its seconds.</summary>
    public static Entity Scorch(this Entity effect, float size = 12, float seconds = 4) =>
        effect.Hold("scorch", Color.White, seconds, new() { Size = size, SortingLayer = SortingLayer.Ground });

    /// <summary>The contact shadow of something <paramref name="size"/> wide, <paramref name="drop"/> below the object.</summary>
    public static Entity Shadow(this Entity effect, float size = 6, float drop = 0)
    {
        var sprite = Art.Sprite("fx/shadow");
        effect
            .AddChild("shadow", new Vector2(0, -drop))
            .Add(
                new SpriteRenderer
                {
                    Sprite = sprite,
                    Size = sprite.SizeAtWidth(size),
                    SortingLayer = SortingLayer.Shadows,
                }
            );
        return effect;
    }

    /// <summary>A steady additive halo, just behind whatever is drawn in <paramref name="layer"/>.</summary>
    public static Entity Glow(this Entity effect, Color color, float size = 8, SortingLayer layer = SortingLayer.FX)
    {
        effect
            .AddChild("glow")
            .Add(
                new SpriteRenderer
                {
                    Sprite = Art.Sprite("fx/glow"),
                    Size = new Vector2(size),
                    Color = color.Faded(0.6f),
                    Blend = Blend.Additive,
                    SortingLayer = layer,
                    SortingOrder = -3,
                }
            );
        return effect;
    }
}
