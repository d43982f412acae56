namespace Korvan.Content;

/// <summary>
/// The effect recipes. Each appends emitters as direct children of an object and returns that object, so recipes chain.
/// A size is the effect's width in world units; a lasting one runs until stopped unless given its seconds.
/// </summary>
public static partial class EffectRecipes
{
    public const float Forever = float.PositiveInfinity;

    /// <summary>The height of a circle on the floor, against its width.</summary>
    public const float FloorSquash = 0.75f;

    /// <summary>Steps of this many degrees spread any number of things evenly round a circle.</summary>
    public const float GoldenAngle = 137.5f;

    private const float OrdinarySize = 16;
    private const float LargestInFront = 12;
    private const float SmallShare = 0.4f;

    /// <summary>A wider fire has several patches of embers, of which each lies on floor or is left out.</summary>
    private const float WidestEmbers = 5;

    private static readonly Color Ember = Color.Hex(0xfff0a8);
    private static readonly Between AnyAngle = (0, 360);

    /// <summary>Appends one emitter that throws the picture "fx/<paramref name="picture"/>": the start of a new recipe.</summary>
    public static Entity Emit(this Entity effect, string picture, Color color, Emitter emitter)
    {
        (emitter.Sprite, emitter.Color) = (PictureOf(picture, emitter.Size.Max), color);
        effect.AddChild(picture).Add(emitter);
        return effect;
    }

    /// <summary>Adds recipes that start late, stand off-centre or are turned.</summary>
    public static Entity Shifted(
        this Entity effect,
        Action<Entity> recipes,
        float delay = 0,
        Vector2 offset = default,
        float angle = 0
    )
    {
        var first = effect.ChildCount;
        recipes(effect);
        foreach (var child in effect.Children[first..])
        {
            child.LocalPosition += offset;
            child.LocalAngle += angle;
            child.Get<Emitter>()?.Delay += delay;
        }
        return effect;
    }

    /// <summary>Adds recipes that would bury whoever they hit, and so go behind the actors.</summary>
    public static Entity Behind(this Entity effect, Action<Entity> recipes)
    {
        var first = effect.ChildCount;
        recipes(effect);
        foreach (var child in effect.Children[first..])
            if (
                child.Get<Renderer>()
                is (Emitter or Engine.Trail)
                    and { SortingLayer: SortingLayer.GrosEffets or SortingLayer.FX } part
            )
                part.SortingLayer = SortingLayer.Background;
        return effect;
    }

    /// <summary>Adds recipes that last half as long, for what comes in crowds and hurts nobody.</summary>
    public static Entity Brief(this Entity effect, Action<Entity> recipes)
    {
        var first = effect.ChildCount;
        recipes(effect);
        foreach (var child in effect.Children[first..])
            if (child.Get<Emitter>() is { } emitter)
                emitter.Lifetime = (emitter.Lifetime.Min / 2, emitter.Lifetime.Max / 2);
        return effect;
    }

    /// <summary>A small effect marks a spot on a figure; a large one would cover its face.</summary>
    private static Entity BehindIfLarge(this Entity effect, float size, Action<Entity> recipes) =>
        size > LargestInFront ? effect.Behind(recipes) : effect.Shifted(recipes);

    /// <summary>Shows one picture that pops up and stays, for its seconds or until it is stopped.</summary>
    private static Entity Hold(this Entity effect, string picture, Color color, float seconds, Emitter emitter)
    {
        emitter.Burst = Math.Max(1, emitter.Burst);
        if (float.IsFinite(seconds))
            (emitter.Lifetime, emitter.AlphaOverLife) = (
                seconds,
                new LifeCurve(1, Math.Max(0, 1 - 0.25f / seconds), 0)
            );
        else
            (emitter.Lifetime, emitter.Holds) = (1, true);
        emitter.SizeOverLife = new LifeCurve(0.2f, Math.Min(0.5f, 0.18f / emitter.Lifetime.Max), 1);
        return effect.Emit(picture, color, emitter);
    }

    /// <summary>A picture would be jagged far below the size that it was made for, so the commonest have a small version.</summary>
    private static Sprite PictureOf(string name, float size)
    {
        var sprite = Art.Sprite("fx/" + name);
        var small = $"fx/{name}-small";
        return size < SmallShare * sprite.Size.X && Art.Exists(small) ? Art.Sprite(small) : sprite;
    }

    private static Between Of(float size, float min, float max) => (size * min, size * max);

    /// <summary>What to shrink a large effect's pieces by, so that it has more of them and is not a small one blown up.</summary>
    private static float Fineness(float size) => Math.Min(1, MathF.Sqrt(OrdinarySize / size));

    private static int Pieces(int count, float size) => (int)(count * Math.Max(1, size / OrdinarySize));

    private static Color Pale(Color color, float amount = 0.55f) =>
        Color.Lerp(color, Color.White.WithAlpha(color.A), amount);

    /// <summary>The colour at the heart of a fire: orange burns yellow, rose peach, and blue white.</summary>
    private static Color Hot(Color color) =>
        color.B > color.R ? Pale(color, 0.8f) : Color.Lerp(color, Ember, 0.6f) * 1.1f;

    /// <summary>The colour of a bolt, deep enough that a crowd of them does not run to white.</summary>
    private static Color Charged(Color color) => Color.Lerp(color, Deep(color), 0.4f);

    /// <summary>The colour as it cools: yellows sink to red, and cyans to blue.</summary>
    private static Color Deep(Color color) => (color * color * 0.85f).WithAlpha(color.A);
}
