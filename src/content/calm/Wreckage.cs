namespace Korvan.Content;

/// <summary>What is left of the last of the fallen: a charred piece of each, flush on the floor, and in a quiet room small fires and smoke on them.</summary>
public sealed class Wreckage : Singleton<Wreckage>
{
    /// <summary>Any more of them would be litter.</summary>
    private const int Most = 8;

    /// <summary>How many of the oldest are already fading away.</summary>
    private const float Fading = 3;
    private const int Places = 5;

    /// <summary>Only the newest burn, and not for ever.</summary>
    private const int MostFires = 3;
    private const float BurningSeconds = 60;

    /// <summary>The flying pieces of a death land after this time.</summary>
    private const float LandingSeconds = 0.35f;

    /// <summary>How plain the pieces are during a fight.</summary>
    private const float FightAlpha = 0.3f;

    /// <summary>How far a piece keeps from what may be picked up or opened, and from other flames.</summary>
    private const float Berth = 2.5f;
    private const float FadingSeconds = 0.25f;

    private const int Puffs = 4;
    private const int Embers = 5;

    /// <summary>From the feet to the tips of its tongues, as shares of a fire's size.</summary>
    private static readonly Rect Blaze = new(-0.2f, -0.05f, 0.4f, 0.6f);

    private static readonly LayerMask Things = Masks.Bare | LayerMask.Of(Layers.Pickup, Layers.LdObject);

    /// <summary>Lies over the pieces, by biome: the colour of the floor's joints, so that no living one is left.</summary>
    private static readonly Color[] Charred =
    [
        Color.Hex(0x2a4654, 0.8f),
        Color.Hex(0x2e2832, 0.74f),
        Color.Hex(0x3c3036, 0.74f),
        Color.Hex(0x2a1c3c, 0.74f),
    ];
    private static readonly Color Dull = Color.Hex(0xa49aa4);
    private static readonly Color Soot = Color.Hex(0xffffff, 0.9f);
    private static readonly Color Glow = Color.Hex(0xff7a20);
    private static readonly Color Tongue = Color.Hex(0xff9a2e);
    private static readonly Color Heart = Color.Hex(0xfff0a8);
    private static readonly Color Smoke = Color.Hex(0x57506c);

    /// <summary>Parts that burn up or are too thin to be told on the floor.</summary>
    private static readonly string[] Lost =
    [
        "flame",
        "halo",
        "eye",
        "core",
        "ribbon",
        "tassel",
        "tail",
        "jet",
        "crack",
        "hand",
        "fist",
        "arm",
        "leg",
        "--",
    ];

    /// <summary>Where each tongue of a fire stands and how large it is, as shares of the wreck's size; the tallest is in front.</summary>
    private static readonly (Vector2 Offset, float Share)[] Tongues =
    [
        (new(-0.085f, 0.03f), 0.62f),
        (new(0.095f, 0.02f), 0.5f),
        (new(0, 0), 0.85f),
    ];

    private readonly Sprite scorch = Art.Sprite("fx/scorch");
    private readonly Sprite flame = Art.Sprite("fx/flame");
    private readonly Sprite cloud = Art.Sprite("fx/cloud");
    private readonly Wreck[] wrecks = new Wreck[Most];
    private readonly List<Collider> things = [];
    private int count;

    public static void AddTo(Entity parent)
    {
        var wreckage = parent.AddChild("Wreckage").Add<Wreckage>();
        wreckage.Show(SortingLayer.Floor, order: 5, wreckage.DrawPieces);
        wreckage.Show(SortingLayer.Light, order: 0, wreckage.DrawFirelight);
        wreckage.Show(SortingLayer.Background, order: -2, wreckage.DrawFires);
    }

    /// <summary>Leaves the largest piece of a figure beside the place where it fell.</summary>
    public void Leave(Rig figure)
    {
        if (figure.Data is not { } data || !PathGrid.IsOpen(figure.Position))
            return;
        float size = figure.LocalBounds.Height;
        var parts = Art.Sheet(Art.Exists(data.Sheet) ? data.Sheet : data.Sheet + "-side").Parts;
        var piece = parts
            .Where(part => !part.Hidden && !IsLost(part.Id))
            .MaxBy(part => part.Sprite.Size.LengthSquared());
        var place = PlaceNear(figure.Position, size);
        var pose =
            Matrix3x2.CreateRotation(Rng.Visual.Range(-2.4f, 2.4f))
            * Matrix3x2.CreateScale(figure.Size * new Vector2(0.72f, 0.55f))
            * Matrix3x2.CreateTranslation(place ?? figure.Position);
        wrecks[count++ % Most] = new(place == null ? null : piece?.Sprite, pose, size, Time.Now + LandingSeconds)
        {
            Room = 1,
        };
    }

    /// <summary>It vanishes under whatever is dropped on it later, and its fire also under the hero.</summary>
    protected override void OnFrame()
    {
        for (int age = 0; age < Math.Min(count, Most); age++)
        {
            ref var wreck = ref wrecks[IndexOf(age)];
            bool isCovered = wreck.Sprite == null || IsTaken(wreck.Place);
            wreck.Room = Faded(wreck.Room, isCovered);
            var blaze = new Rect(wreck.Place + wreck.FireSize * Blaze.Min, wreck.Place + wreck.FireSize * Blaze.Max);
            wreck.Warmth = Faded(wreck.Warmth, isCovered || Sight.In(blaze, Seen.Hero).IsAny);
        }
    }

    private Vector2? PlaceNear(Vector2 fall, float size)
    {
        float turn = Rng.Visual.Range(0f, 360f);
        for (int i = 0; i < Places; i++, turn += EffectRecipes.GoldenAngle)
        {
            var offset = Maths.Direction(turn) * size * Rng.Visual.Range(0.25f, 0.6f);
            var place = fall + offset * new Vector2(1, EffectRecipes.FloorSquash);
            if (PathGrid.IsOpen(place) && !IsTaken(place))
                return place;
        }
        return null;
    }

    private static float Faded(float share, bool hidden) =>
        Maths.MoveTowards(share, hidden ? 0 : 1, Time.Delta / FadingSeconds);

    private int IndexOf(int age) => (count - 1 - age) % Most;

    private bool IsTaken(Vector2 place)
    {
        Physics.OverlapCircle(place, Berth, things, Things);
        foreach (var thing in things)
            if (thing.Entity.Layer != Layers.LdObject || thing.Entity.Tag == Tags.Chest)
                return true;
        return false;
    }

    private static bool IsLost(string part)
    {
        foreach (string word in Lost)
            if (part.Contains(word))
                return true;
        return false;
    }

    private void Show(SortingLayer layer, int order, Action<DrawList> paint) =>
        Entity.Add(new Painted(BoundsOfAll, paint) { SortingLayer = layer, SortingOrder = order });

    private Rect BoundsOfAll() => count > 0 && Camera.Main is { } camera ? camera.View : default;

    private void DrawPieces(DrawList list)
    {
        float alpha = Maths.Lerp(FightAlpha, 1, Calm.Share);
        var charred = Charred[Math.Min(Calm.Biome, Charred.Length - 1)];
        var view = list.View.Grown(6);
        for (int age = Math.Min(count, Most) - 1; age >= 0; age--)
        {
            var wreck = wrecks[IndexOf(age)];
            if (wreck.Sprite is not { } sprite || !view.Contains(wreck.Place))
                continue;
            float landed =
                Maths.Clamp01(8 * (Time.Now - wreck.LandsAt)) * Maths.Clamp01((Most - age) / (Fading + 1)) * alpha;
            list.Sprite(
                scorch,
                Matrix3x2.CreateScale(0.16f * wreck.Size) * Matrix3x2.CreateTranslation(wreck.Place),
                new Paint(Soot.Faded(landed))
            );
            list.Sprite(sprite, wreck.Pose, new Paint(Dull.Faded(landed * wreck.Room), Flash: charred));
        }
    }

    private void DrawFirelight(DrawList list)
    {
        for (int i = 0; i < MostFires; i++)
            if (FireAt(i, list.View) is var (place, size, heat))
                list.Sprite(
                    Art.Halo,
                    Rect.Around(place, new Vector2(2.6f, 1.8f) * size),
                    DrawList.Whole,
                    Matrix3x2.Identity,
                    Paint.Additive(Glow.WithAlpha(0.55f * heat))
                );
    }

    private void DrawFires(DrawList list)
    {
        for (int i = 0; i < MostFires; i++)
        {
            if (FireAt(i, list.View) is not var (place, size, heat))
                continue;
            DrawSmoke(list, place, size, heat);
            list.Sprite(
                Art.Halo,
                Rect.Around(place + Maths.Up, new Vector2(0.9f * size)),
                DrawList.Whole,
                Matrix3x2.Identity,
                Paint.Additive(Glow.WithAlpha(0.5f * heat))
            );
            for (int tongue = 0; tongue < 3; tongue++)
                DrawTongue(list, place + size * Tongues[tongue].Offset, tongue + i, size * Tongues[tongue].Share, heat);
            DrawEmbers(list, place, size, heat);
        }
    }

    private void DrawTongue(DrawList list, Vector2 foot, int seed, float size, float heat)
    {
        float lick = 1 + 0.18f * MathF.Sin(11 * Time.Now + 2.3f * seed) + 0.1f * MathF.Sin(17 * Time.Now + seed);
        float width = 0.085f * size * heat;
        var pose =
            Matrix3x2.CreateSkew(0.12f * MathF.Sin(5 * Time.Now + seed), 0)
            * Matrix3x2.CreateScale(width, width * lick)
            * Matrix3x2.CreateTranslation(foot);
        list.Sprite(flame, pose, new Paint(Tongue));
        list.Sprite(flame, Matrix3x2.CreateScale(0.55f) * pose, new Paint(Heart));
    }

    private void DrawSmoke(DrawList list, Vector2 place, float size, float heat)
    {
        for (int puff = 0; puff < Puffs; puff++)
        {
            float age = Maths.Repeat(0.22f * Time.Now + puff / (float)Puffs + 0.37f * place.X, 1);
            var drift = new Vector2(MathF.Sin(3 * age + puff) + 2.5f * age, 1.5f + 8 * age);
            var pose =
                Matrix3x2.CreateRotation(puff + age)
                * Matrix3x2.CreateScale(size * (0.05f + 0.09f * age))
                * Matrix3x2.CreateTranslation(place + drift);
            list.Sprite(cloud, pose, new Paint(Smoke.WithAlpha(0.34f * heat * MathF.Sin(MathF.PI * age))));
        }
    }

    private static void DrawEmbers(DrawList list, Vector2 place, float size, float heat)
    {
        for (int ember = 0; ember < Embers; ember++)
        {
            float age = Maths.Repeat(0.5f * Time.Now + ember * 0.618f + place.Y, 1);
            var drift = new Vector2(0.3f * size * MathF.Sin(2.4f * ember + 3 * age), 7 * age);
            list.Sprite(
                Art.Halo,
                Rect.Around(place + drift, new Vector2(0.55f)),
                DrawList.Whole,
                Matrix3x2.Identity,
                Paint.Additive(Tongue.WithAlpha(heat * (1 - age)))
            );
        }
    }

    /// <summary>Where one of the newest wrecks burns, how large it is and how hot, or null if it does not or is not seen.</summary>
    private (Vector2 Place, float Size, float Heat)? FireAt(int age, in Rect view)
    {
        if (age >= count || Calm.Share <= 0)
            return null;
        var wreck = wrecks[IndexOf(age)];
        float heat = Calm.Share * wreck.Warmth * Maths.Clamp01((wreck.LandsAt + BurningSeconds - Time.Now) / 10);
        return heat > 0 && view.Grown(12).Contains(wreck.Place) ? (wreck.Place, wreck.FireSize, heat) : null;
    }

    /// <param name="Sprite">The piece, or null if there was no place for it.</param>
    private record struct Wreck(Sprite? Sprite, Matrix3x2 Pose, float Size, float LandsAt)
    {
        public readonly Vector2 Place => Pose.Translation;
        public readonly float FireSize => MathF.Min(Size, 16);

        /// <summary>From 0, when something lies on it, to 1.</summary>
        public float Room { get; set; }

        /// <summary>How much of its fire is left, from 0 to 1.</summary>
        public float Warmth { get; set; }
    }
}
