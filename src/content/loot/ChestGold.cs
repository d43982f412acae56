namespace Korvan.Content;

/// <summary>The gold of a chest: rays about it while it is shut, a burst as it opens, and then a heap that brims over and glows for good.</summary>
public sealed class ChestGold : Component
{
    private const float BurstSeconds = 0.9f;

    /// <summary>The lid is out of the way after this time.</summary>
    private const float LidSeconds = 0.2f;
    private const int Glints = 7;

    /// <summary>The brass band over which the gold is seen.</summary>
    private static readonly Vector2 Mouth = new(0, 2.85f);

    /// <summary>Deeper than the coins', or the glow would run to white.</summary>
    private static readonly Color Glow = Color.Hex(0xff9a1c);

    private readonly Sprite rays = Art.Sprite("fx/rays");
    private readonly Sprite column = Art.Sprite("fx/pillar");
    private readonly Sprite spark = Art.Sprite("fx/spark");
    private readonly Sprite hoard = Art.Sprite("loot/hoard");
    private readonly Sprite spill = Art.Sprite("loot/spill");
    private readonly _Sc_Chest chest;
    private readonly Color color;
    private float openFor;

    private ChestGold(_Sc_Chest chest, Color color) => (this.chest, this.color) = (chest, color);

    private float Strength => Maths.Lerp(0.35f, 1, Calm.Share);

    /// <summary>From 1 as the chest opens down to 0.</summary>
    private float Burst => chest.alreadyOpen ? MathF.Pow(Maths.Clamp01(1 - openFor / BurstSeconds), 2) : 0;

    public static void AddTo(Entity visual, _Sc_Chest chest, Color color)
    {
        var gold = visual.Add(new ChestGold(chest, color));
        visual.Add(new Painted(gold.Reach, gold.DrawBehind) { SortingLayer = SortingLayer.Background });
        visual.Add(new Painted(gold.Reach, gold.DrawInFront) { SortOffset = Scenery.PropDepth - 0.1f });
    }

    protected override void OnFrame()
    {
        if (chest.alreadyOpen)
            openFor += Time.Delta;
    }

    private Rect Reach() => Rect.Around(Entity.Position + Mouth, new Vector2(44, 40));

    private void DrawBehind(DrawList list)
    {
        var middle = Entity.Position + Mouth;
        float size = 1.35f + 1.3f * Burst;
        list.Sprite(
            Art.Halo,
            Rect.Around(middle, new Vector2(17, 14) * size),
            DrawList.Whole,
            Matrix3x2.Identity,
            Paint.Additive((chest.alreadyOpen ? Glow : color).WithAlpha(0.22f * Strength + 0.15f * Burst))
        );
        var turned =
            Matrix3x2.CreateRotation(0.16f * Time.Now)
            * Matrix3x2.CreateScale(size)
            * Matrix3x2.CreateTranslation(middle);
        list.Sprite(
            rays,
            turned,
            Paint.Additive((chest.alreadyOpen ? Glow : color).WithAlpha(0.45f * Strength + 0.35f * Burst))
        );
    }

    private void DrawInFront(DrawList list)
    {
        if (!chest.alreadyOpen || openFor < LidSeconds)
            return;
        var pose = Matrix3x2.CreateTranslation(Entity.Position);
        var mouth = Matrix3x2.CreateTranslation(Entity.Position + Mouth);
        list.Sprite(hoard, mouth, Paint.Plain);
        list.Sprite(spill, pose, Paint.Plain);
        float breath = 1 + 0.1f * MathF.Sin(2 * Time.Now);
        list.Sprite(
            column,
            Matrix3x2.CreateScale(1.35f, 0.9f + 1.5f * Burst) * mouth,
            Paint.Additive(Glow.WithAlpha((0.4f * Strength + 0.4f * Burst) * breath))
        );
        for (int i = 0; i < Glints; i++)
        {
            float age = Maths.Repeat(0.45f * Time.Now + i * 0.618f, 1);
            var place = new Vector2(2.6f * MathF.Sin(2.4f * i), 0.4f + 5 * age);
            list.Sprite(
                spark,
                Matrix3x2.CreateScale(0.9f * MathF.Sin(MathF.PI * age)) * Matrix3x2.CreateTranslation(place) * mouth,
                new Paint(Color.Lerp(Color.White, FxColor.Gold, age).WithAlpha(Strength))
            );
        }
    }
}
