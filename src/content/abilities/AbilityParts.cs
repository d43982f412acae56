namespace Korvan.Content;

/// <summary>What the objects of many abilities are built from.</summary>
public static class AbilityParts
{
    /// <summary>Abilities act at the height of shots; what stands on the floor is drawn this far below.</summary>
    public const float Drop = 2;
    public static readonly Vector2 Floor = new(0, -Drop);

    public static string Sheet(string name) => "abilities/" + name;

    /// <summary>Makes the object an area that abilities act through.</summary>
    public static T AsArea<T>(this Entity area, T shape, string tag = Tags.Untagged)
        where T : Collider
    {
        (area.Tag, area.Layer, shape.IsTrigger) = (tag, Layers.Area, true);
        return area.Add(shape);
    }

    public static CircleCollider AsCircle(this Entity area, float radius, string tag = Tags.Untagged) =>
        area.AsArea(new CircleCollider { Radius = radius }, tag);

    /// <summary>An area of the shape of a circle on the floor.</summary>
    public static CapsuleCollider AsFloorArea(this Entity area, float width, string tag = Tags.Untagged) =>
        area.AsArea(new CapsuleCollider { Size = new(width, width * EffectRecipes.FloorSquash) }, tag);

    public static SpriteRenderer AsPicture(
        this Entity holder,
        string name,
        float size = 1,
        SortingLayer layer = SortingLayer.Midground
    )
    {
        var sprite = Art.Sprite(Sheet(name));
        return holder.Add(
            new SpriteRenderer
            {
                Sprite = sprite,
                Size = sprite.Size * size,
                SortingLayer = layer,
            }
        );
    }

    /// <summary>A figure that stands on the floor below the object, and its animator.</summary>
    public static Animator AsStanding(this Entity holder, RigData look, AnimatorController controller, float size = 1)
    {
        var rig = holder.AddRig(look, size);
        rig.Offset = Floor;
        (rig.Renderer.SortOffset, rig.Renderer.Veil) = (-Drop, Veils.Prop);
        return holder.Animated(controller);
    }

    /// <summary>The look of a device that pops up, hums and folds away.</summary>
    public static RigData Device(string name, Motion motion = Motion.Grounded) =>
        new RigData(Sheet(name), motion)
            .Clip("spawn", Move.Spawn, 0.3f)
            .Clip("vanish", Move.Vanish, 0.45f)
            .Clip(new RigClip("working", Move.Shake, 0.25f) { Strength = 0.5f });

    /// <summary>Pops up at once, idles, and folds away at "Death". "Start" plays the arrival again.</summary>
    public static AnimatorController Unfolding()
    {
        var controller = new AnimatorController();
        controller.State("spawn").Plays("spawn").To("idle", When.False("Start"));
        controller.State("idle").Plays("idle").To("spawn", When.True("Start"));
        controller.State("vanish").Plays("vanish");
        controller.Any("vanish", When.True("Death"));
        return controller;
    }

    /// <summary>A turning floor circle, which closes at "Death".</summary>
    public static Entity AsGlyph(this Entity glyph, Color color, float size)
    {
        var circle = glyph.AddChild("Circle").Aura(color, size);
        var controller = Controllers
            .FollowBools("Start", "Death")
            .With("Start", Opening(circle))
            .With("Death", Closing(circle, 0.9f));
        glyph.Animated(controller);
        return glyph;
    }

    /// <summary>Rings that keep spreading over the floor, to show how far something reaches.</summary>
    public static Entity Beacon(
        this Entity effect,
        Color color,
        float size,
        float rate,
        float seconds = EffectRecipes.Forever
    ) =>
        effect.Emit(
            "ring",
            color,
            new()
            {
                Burst = 1,
                Rate = rate,
                Duration = seconds,
                Lifetime = MathF.Min(0.8f, 1.5f / rate),
                Size = size,
                Aspect = EffectRecipes.FloorSquash,
                SizeOverLife = LifeCurve.Expand,
                AlphaOverLife = LifeCurve.Dwindle,
                SortingLayer = SortingLayer.Ground,
            }
        );

    /// <summary>A wave of energy. Unlike a heavy landing it raises no dust, which would hide enemy shots.</summary>
    public static Entity Surge(this Entity effect, Color color, float size) =>
        effect
            .Ring(color, size, 0.4f)
            .Ring(color, size * 0.75f, 0.32f)
            .Ring(Color.White.Faded(0.7f), size * 0.5f, 0.24f)
            .Sparks(color, size * 0.9f, 14);

    public static Clip Opening(Entity part) => part.Pop(from: 0.3f);

    public static Clip Closing(Entity part, float seconds) =>
        new Clip().Scale(part, (0, 1), (seconds * 0.5f, 1), (seconds, 0));

    public static Entity Spinning(this Entity part, float speed)
    {
        part.Add(new _Sc_rotateinOneDirection { rotationSpeed = speed, randomDir = false });
        return part;
    }

    /// <summary>A child that stays hidden until a rule shows it.</summary>
    public static Entity AddHidden(this Entity parent, string name, Vector2 position = default)
    {
        var child = parent.AddChild(name, position);
        child.Active = false;
        return child;
    }

    /// <summary>Grows past its size and settles, over one second of curve time.</summary>
    public static Curve Swelling() => Curve.Smooth((0, 0), (0.7f, 1.08f), (1, 1));

    /// <summary>An effect outside any pool, which removes itself.</summary>
    public static Template Passing(string name, float seconds, Action<Entity> recipes) =>
        new(
            name,
            root =>
            {
                recipes(root);
                root.Add(new Expiry { Seconds = seconds });
            }
        );
}
