namespace Korvan.Content;

/// <summary>What stirs in the air of a quiet room, by biome: fireflies and leaves, embers and steam, snow and breath, stardust and shooting stars.</summary>
/// <remarks>Nothing is kept between frames. Each speck's place follows from the time, and repeats beyond the view's edges.</remarks>
public sealed class LivingAir : Renderer
{
    private const float StarEvery = 3.2f;
    private const float StarSeconds = 1.1f;
    private const float BreathEvery = 2.8f;

    /// <summary>Wider than a quiet room's view.</summary>
    private static readonly Vector2 Span = new(76, 46);

    private static readonly Color Firefly = Color.Hex(0xffe050);
    private static readonly Color Pale = Color.Hex(0xfff8c8);
    private static readonly Color[] Leaves =
    [
        Color.Hex(0xffe6a0),
        Color.Hex(0xf4a83c),
        Color.Hex(0xfff6e4),
        Color.Hex(0x9ccc5c),
    ];
    private static readonly Color Ember = Color.Hex(0xff8a2a);
    private static readonly Color Steam = Color.Hex(0xd8d4e8);
    private static readonly Color Snow = Color.Hex(0xf0f6ff);
    private static readonly Color Stardust = Color.Hex(0xffe0a0);

    private readonly Sprite petal = Art.Sprite("fx/petal");
    private readonly Sprite flake = Art.Sprite("fx/flake");
    private readonly Sprite spark = Art.Sprite("fx/spark");
    private readonly Sprite cloud = Art.Sprite("fx/cloud");

    public LivingAir() => SortingLayer = SortingLayer.FX;

    public override Rect Bounds => Calm.Share > 0 && Camera.Main is { } camera ? camera.View : default;

    public override void Draw(DrawList list)
    {
        float strength = Calm.Share;
        switch (Calm.Biome)
        {
            case 0:
                DrawLeaves(list, strength);
                DrawFireflies(list, strength);
                break;
            case 1:
                DrawSteam(list, strength);
                DrawEmbers(list, strength);
                break;
            case 2:
                DrawSnow(list, strength);
                DrawBreath(list, strength);
                break;
            default:
                DrawStardust(list, strength);
                DrawShootingStar(list, strength);
                break;
        }
    }

    /// <summary>The place of one speck of a drifting swarm, in the repeat of the span that is in view.</summary>
    private static Vector2 PlaceOf(int index, Vector2 drift, Vector2 sway, in Rect view)
    {
        var start = new Vector2(Maths.Repeat(index * 0.618034f, 1), Maths.Repeat(index * 0.754878f, 1)) * Span;
        var corner = view.Centre - Span / 2;
        var place = start + drift * Time.Now + sway - corner;
        return corner + new Vector2(Maths.Repeat(place.X, Span.X), Maths.Repeat(place.Y, Span.Y));
    }

    private static Vector2 Wander(int index, float reach) =>
        reach * new Vector2(MathF.Sin(0.5f * Time.Now + 1.7f * index), MathF.Cos(0.37f * Time.Now + 2.9f * index));

    private static void Shine(DrawList list, Vector2 place, float size, Color color) =>
        list.Sprite(
            Art.Halo,
            Rect.Around(place, new Vector2(size)),
            DrawList.Whole,
            Matrix3x2.Identity,
            Paint.Additive(color)
        );

    private void DrawLeaves(DrawList list, float strength)
    {
        for (int i = 0; i < 22; i++)
        {
            float tumble = 1.3f * Time.Now + 1.9f * i;
            var place = PlaceOf(i, new(-1.8f, -1.5f - 0.2f * (i % 4)), new(1.6f * MathF.Sin(tumble), 0), list.View);
            float size = 0.55f + 0.13f * (i % 4);
            var pose =
                Matrix3x2.CreateScale(size, size * (0.35f + 0.65f * MathF.Abs(MathF.Cos(tumble))))
                * Matrix3x2.CreateRotation(0.7f * MathF.Sin(tumble) + i)
                * Matrix3x2.CreateTranslation(place);
            list.Sprite(petal, pose, new Paint(Leaves[i % Leaves.Length].Faded(strength)));
        }
    }

    private static void DrawFireflies(DrawList list, float strength)
    {
        for (int i = 0; i < 16; i++)
        {
            float pulse = 0.5f + 0.5f * MathF.Sin(1.6f * Time.Now + 2.4f * i);
            var place = PlaceOf(i + 40, default, Wander(i, 4), list.View);
            Shine(list, place, 3.6f, Firefly.WithAlpha(0.5f * strength * pulse));
            Shine(list, place, 0.8f, Pale.WithAlpha(strength * (0.2f + 0.8f * pulse)));
        }
    }

    private static void DrawEmbers(DrawList list, float strength)
    {
        for (int i = 0; i < 34; i++)
        {
            var place = PlaceOf(i, new(0.8f, 2.4f + 0.7f * (i % 4)), Wander(i, 1.2f), list.View);
            float flicker = 0.65f + 0.35f * MathF.Sin(9 * Time.Now + 2.1f * i);
            Shine(list, place, 1.7f, Ember.WithAlpha(0.55f * strength * flicker));
            Shine(list, place, 0.55f, Color.White.WithAlpha(strength * flicker));
        }
    }

    private void DrawSteam(DrawList list, float strength)
    {
        for (int i = 0; i < 9; i++)
        {
            float age = Maths.Repeat(0.13f * Time.Now + 0.618f * i, 1);
            var place = PlaceOf(i + 90, default, new(4 * age, 7 * age), list.View);
            var pose =
                Matrix3x2.CreateRotation(i + 0.6f * age)
                * Matrix3x2.CreateScale(0.6f + 1.1f * age)
                * Matrix3x2.CreateTranslation(place);
            list.Sprite(cloud, pose, new Paint(Steam.WithAlpha(0.13f * strength * MathF.Sin(MathF.PI * age))));
        }
    }

    private void DrawSnow(DrawList list, float strength)
    {
        for (int i = 0; i < 44; i++)
        {
            var place = PlaceOf(i, new(-1.6f, -2.2f - 0.8f * (i % 3)), Wander(i, 1), list.View);
            if (i % 3 == 0)
            {
                var pose =
                    Matrix3x2.CreateScale(0.34f + 0.08f * (i % 4))
                    * Matrix3x2.CreateRotation(0.6f * Time.Now + i)
                    * Matrix3x2.CreateTranslation(place);
                list.Sprite(flake, pose, new Paint(Snow.WithAlpha(0.8f * strength)));
            }
            else
                Shine(list, place, 0.7f + 0.2f * (i % 4), Snow.WithAlpha(0.75f * strength));
        }
    }

    /// <summary>The hero's breath freezes.</summary>
    private void DrawBreath(DrawList list, float strength)
    {
        if (!Sc_Cerveau.Exists || Sc_Cerveau.instance._sc_switch.IsKorvan)
            return;
        float age = Maths.Repeat(Time.Now, BreathEvery) / 1.5f;
        if (age > 1)
            return;
        float side = MathF.Sign(Sc_Cerveau.instance.Gun.Right.X);
        for (int i = 0; i < 4; i++)
        {
            var place =
                Sc_Cerveau.instance.Position
                + new Vector2(side * (2 + (1 + 0.7f * i) * 1.6f * age), 2 + 0.5f * i * age);
            var pose = Matrix3x2.CreateScale(0.1f + (0.2f + 0.05f * i) * age) * Matrix3x2.CreateTranslation(place);
            list.Sprite(cloud, pose, new Paint(Snow.WithAlpha(0.6f * strength * (1 - age))));
        }
    }

    private void DrawStardust(DrawList list, float strength)
    {
        for (int i = 0; i < 34; i++)
        {
            float twinkle = MathF.Pow(0.5f + 0.5f * MathF.Sin(1.9f * Time.Now + 2.7f * i), 3);
            var place = PlaceOf(i, new(0.5f, 0.7f), Wander(i, 1.5f), list.View);
            Shine(list, place, 2.4f, Stardust.WithAlpha(0.4f * strength * twinkle));
            var pose =
                Matrix3x2.CreateScale((0.35f + 0.2f * (i % 3)) * (0.4f + 0.6f * twinkle))
                * Matrix3x2.CreateTranslation(place);
            list.Sprite(spark, pose, Paint.Additive(Stardust.WithAlpha(strength * (0.35f + 0.65f * twinkle))));
        }
    }

    /// <summary>A thin golden line that draws itself across the view, never as short or as blue as a shot.</summary>
    private void DrawShootingStar(DrawList list, float strength)
    {
        int number = (int)(Time.Now / StarEvery);
        float age = (Time.Now - number * StarEvery) / StarSeconds;
        if (age > 1)
            return;
        var view = list.View;
        var heading = Maths.Direction(205);
        var start =
            view.Min
            + view.Size
                * new Vector2(
                    0.55f + 0.45f * Maths.Repeat(number * 0.618f, 1),
                    0.75f + 0.25f * Maths.Repeat(number * 0.37f, 1)
                );
        var head = start + heading * 34 * age;
        var tail = head - heading * 17 * MathF.Min(1, 3 * age);
        float alpha = strength * MathF.Sin(MathF.PI * age);
        Color bright = Stardust.WithAlpha(alpha),
            gone = Stardust.WithAlpha(0);
        var aside = heading.Perpendicular() * 0.22f;
        list.Quad(
            Art.White,
            new(tail, head - aside, head + aside, tail),
            DrawList.Whole,
            new(gone, bright, bright, gone),
            Blend.Additive
        );
        Shine(list, head, 4, bright.Faded(0.7f));
        list.Sprite(
            spark,
            Matrix3x2.CreateScale(1.3f) * Matrix3x2.CreateTranslation(head),
            Paint.Additive(Color.White.WithAlpha(alpha))
        );
    }
}
