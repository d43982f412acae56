namespace Korvan.Content;

/// <summary>The shadow, glow, tail and glints of a shot. They tell which chips it carries; its head never changes.</summary>
public sealed class ShotHalo(_Sc_pistolBullet shot, SpriteRenderer head, string? tail) : Renderer
{
    /// <summary>The tail that takes its shape from the shot's stats.</summary>
    public const string Telling = "shots/tail";

    private const float FirstGlint = 4.5f;
    private const float GlintGap = 2.4f;

    /// <summary>A dart's streak of light covers the way that it flew in this time, up to its greatest length.</summary>
    private const float StreakSeconds = 0.24f;
    private const float LongestStreak = 14;

    /// <summary>At this speed the tail has its full length.</summary>
    private const float FullSpeed = 65;

    /// <summary>The tail and the glow grow for this long, so that they do not cover the gun and its flash.</summary>
    private const float TailSeconds = 0.1f;

    private static readonly Rect ShadowArea = Rect.Around(new(0, -3), new(3, 1.4f));
    private static readonly Paint Shade = new(FxColor.Ink.WithAlpha(0.75f));
    private static readonly Rect Reach = Rect.Around(Vector2.Zero, new(2 * LongestStreak, 7));
    private static readonly Rect GlintArea = Rect.Around(Vector2.Zero, new(3, 1.3f));
    private static readonly Sprite Glint = Art.Sprite("fx/spark");
    private static readonly Sprite Streak = Art.Sprite(Telling);
    private static readonly Sprite Bouncing = Art.Sprite("shots/tail-bouncing");
    private static readonly Sprite Homing = Art.Sprite("shots/tail-homing");
    private static readonly Sprite Piercing = Art.Sprite("shots/tail-piercing");
    private static readonly Sprite Splitting = Art.Sprite("shots/tail-splitting");

    private readonly Sprite? plain = tail is null ? null : Art.Sprite(tail);

    private readonly List<Color> glints = [];
    private Sprite? signature;
    private int notedFlight;

    public override Rect Bounds => Reach.Transformed(Entity.WorldMatrix);

    public _Sc_pistolBullet Shot => shot;

    /// <summary>Whether the shot is drawn over props and flames, and not behind them with the effects on the floor.</summary>
    public bool IsRaised
    {
        get => SortingLayer == SortingLayer.FX;
        set => SortingLayer = head.SortingLayer = value ? SortingLayer.FX : SortingLayer.Background;
    }

    public float FiredAt { get; private set; }

    /// <summary>How solid the shot is drawn.</summary>
    public float Strength
    {
        get => head.Color.A;
        set => head.Color = Color.White.WithAlpha(value);
    }

    private Color Tint =>
        shot switch
        {
            { enemyProj: true } => FxColor.Hostile,
            { bulletCanDot: true } => FxColor.Poison,
            { bulletExplode: true } or { canMolotov: true } or { flameTrail: true } => FxColor.Fire,
            { electrochoc: true } or { delayedLightning: true } or { bulletCanStun: true } => FxColor.Shock,
            { bulletcanFreeze: true } => Color.White,
            { impiousDamage: > 0 } or { charmChance: > 0 } or { bulletCanCurse: true } => FxColor.Cobalt,
            { sharpDamages: > 0 } => FxColor.Bone,
            { canPinata: true } or { bulletCanBrand: true } => FxColor.Gold,
            _ => FxColor.Friendly,
        };

    /// <summary>The player's shots come in swarms and lie in heaps, whose glows would add up to white.</summary>
    private (float Width, float Strength) Glow =>
        shot switch
        {
            { enemyProj: true } => (5.2f, 0.65f),
            { bulletSpeed: <= 0 } or { isNaturalSpred: true } or { isNaturalField: true } => (3.6f, 0.14f),
            _ => (4.6f, 0.32f * Grown),
        };

    private float Grown => Maths.Clamp01((Time.Now - FiredAt) / TailSeconds);

    private Sprite? Tail =>
        shot switch
        {
            _ when tail != Telling || shot.enemyProj => plain,
            { bulletHoming: true } => Homing,
            { bulletBounceNumber: > 0 } => Bouncing,
            { bulletBulletOnDestruction: true } => Splitting,
            { bulletDestroyOnEnemy: false } => Piercing,
            _ => plain,
        };

    public override void DrawShadow(DrawList list)
    {
        if (shot.enemyProj)
            list.Sprite(Art.Halo, ShadowArea, DrawList.Whole, Matrix3x2.CreateTranslation(Entity.Position), Shade);
    }

    public override void Draw(DrawList list)
    {
        if (notedFlight != shot.Flight && tail == Telling)
            NoteFlight();
        var tint = Tint.Faded(Strength);
        var (width, strength) = Glow;
        list.Sprite(
            Art.Halo,
            Rect.Around(Vector2.Zero, new(width)),
            DrawList.Whole,
            Entity.WorldMatrix,
            Paint.Additive(tint.Faded(strength))
        );
        // A shot that slides along a given direction does not point the way it flies.
        if (shot.bulletSpeed <= 0 || shot.doesntReverseFlip)
            return;
        // Fragments go without, or a burst would be all streaks.
        if (tail == Telling && !shot.enemyProj && !shot.isNaturalSpred)
            DrawStreak(list, tint);
        DrawTail(list, tint);
    }

    protected override void OnEnabled()
    {
        FiredAt = Time.Now;
        if (shot.enemyProj)
            return;
        (IsRaised, Strength) = (false, 1);
        if (Tracers.Exists && shot is { isNaturalSpred: false, isNaturalField: false })
            Tracers.Instance.Lend(this);
    }

    private void NoteFlight()
    {
        notedFlight = shot.Flight;
        ShotTokens.Find(shot.Stats, glints);
        signature = shot.originBasicAttk != null ? shot.originBasicAttk.Get<GunSignature>()?.Tail : null;
    }

    private void DrawTail(DrawList list, Color tint)
    {
        if ((signature ?? Tail) is not { } picture)
            return;
        var stretch = Matrix3x2.CreateScale(Math.Clamp(shot.bulletSpeed / FullSpeed, 0.6f, 1) * Grown, 1);
        var paint = new Paint(signature is null ? tint : Color.White.Faded(Strength));
        list.Sprite(picture, picture.Bounds, DrawList.Whole, stretch * Entity.WorldMatrix, paint);
    }

    private void DrawStreak(DrawList list, Color tint)
    {
        // In the shot's own units, so that a large dart's streak does not reach back past the gun.
        float flown = shot.bulletSpeed * Math.Min(Time.Now - FiredAt, StreakSeconds);
        float length = Math.Min(flown, LongestStreak) / Math.Max(1, Math.Abs(Entity.Scale.X));
        var pose = Entity.WorldMatrix;
        list.Sprite(
            Streak,
            new Rect(-length, -1.1f, length, 2.2f),
            DrawList.Whole,
            pose,
            Paint.Additive(tint.Faded(0.5f))
        );
        list.Sprite(
            Streak,
            new Rect(-length, -0.35f, length, 0.7f),
            DrawList.Whole,
            pose,
            new Paint(Color.Lerp(tint, Color.White.WithAlpha(tint.A), 0.7f))
        );
        for (int i = 0; i < glints.Count && FirstGlint + i * GlintGap < length; i++)
        {
            var place = new Vector2(-FirstGlint - i * GlintGap, i % 2 == 0 ? 0.7f : -0.7f);
            list.Sprite(Glint, GlintArea.Moved(place), DrawList.Whole, pose, new Paint(glints[i].Faded(Strength)));
        }
    }
}
