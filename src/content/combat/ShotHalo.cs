namespace Korvan.Content;

/// <summary>The glow and tail of a shot. Their colour and shape tell which chips it carries; its head never changes.</summary>
public sealed class ShotHalo(_Sc_pistolBullet shot, string? tail) : Renderer
{
    /// <summary>The tail that takes its shape from the shot's stats.</summary>
    public const string Telling = "shots/tail";

    private const float GlowStrength = 0.5f;

    /// <summary>At this speed the tail has its full length.</summary>
    private const float FullSpeed = 65;

    private static readonly Rect GlowArea = Rect.Around(Vector2.Zero, new(7));
    private static readonly Rect Reach = Rect.Around(Vector2.Zero, new(14, 7));
    private static readonly Sprite Glow = Art.Sprite("fx/glow");
    private static readonly Sprite Bouncing = Art.Sprite("shots/tail-bouncing");
    private static readonly Sprite Homing = Art.Sprite("shots/tail-homing");
    private static readonly Sprite Piercing = Art.Sprite("shots/tail-piercing");
    private static readonly Sprite Splitting = Art.Sprite("shots/tail-splitting");

    private readonly Sprite? plain = tail is null ? null : Art.Sprite(tail);

    public override Rect Bounds => Reach.Transformed(Entity.WorldMatrix);

    private Color Tint =>
        shot switch
        {
            { enemyProj: true } => FxColor.Hostile,
            { bulletCanDot: true } => FxColor.Poison,
            { bulletExplode: true } or { canMolotov: true } or { flameTrail: true } => FxColor.Fire,
            { electrochoc: true } or { delayedLightning: true } or { bulletCanStun: true } => FxColor.Shock,
            { bulletcanFreeze: true } => Color.White,
            { impiousDamage: > 0 } or { charmChance: > 0 } or { bulletCanCurse: true } => FxColor.Arcane,
            { sharpDamages: > 0 } => FxColor.Clay,
            { canPinata: true } or { bulletCanBrand: true } => FxColor.Gold,
            _ => FxColor.Friendly,
        };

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

    public override void Draw(DrawList list)
    {
        var tint = Tint;
        list.Sprite(Glow, GlowArea, DrawList.Whole, Entity.WorldMatrix, Paint.Additive(tint.Faded(GlowStrength)));
        // A shot that slides along a given direction does not point the way it flies.
        if (shot.bulletSpeed <= 0 || shot.doesntReverseFlip || Tail is not { } picture)
            return;
        var stretch = Matrix3x2.CreateScale(Math.Clamp(shot.bulletSpeed / FullSpeed, 0.6f, 1), 1);
        list.Sprite(picture, picture.Bounds, DrawList.Whole, stretch * Entity.WorldMatrix, new Paint(tint));
    }
}
