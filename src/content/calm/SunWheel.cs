namespace Korvan.Content;

/// <summary>
/// The picture in a room's floor, which lights up once the room is quiet, as if the sun had come back to it. A wheel of
/// light turns round one that is round.
/// </summary>
public sealed class SunWheel : Component
{
    private const float Squash = 0.74f;

    /// <summary>In degrees a second.</summary>
    private const float Spin = 7;
    private const int Beams = 16;

    /// <summary>From the wheel's middle to its inner edge, its ring and its teeth.</summary>
    private const float InnerRadius = 9.8f;
    private const float RingRadius = 10.8f;
    private const float OuterRadius = 12.6f;

    /// <summary>The least height of a round picture, as a share of its width.</summary>
    private const float Roundness = 0.66f;

    /// <summary>An arena's floor is all one picture, and only its middle lights up.</summary>
    private const float WidestPicture = 60;

    private readonly Sprite wheel = Art.Sprite("fx/sun-wheel");
    private readonly Sprite beam = Art.Sprite("fx/pillar");
    private readonly Sprite picture;
    private readonly float scale;
    private readonly Color color;
    private readonly float wheelScale;

    private SunWheel(Sprite picture, float scale, Color color, bool hasWheel)
    {
        (this.picture, this.scale, this.color) = (picture, scale, color);
        wheelScale = hasWheel ? WheelScale(picture, scale) : 0;
    }

    private bool IsArena => picture.Size.X > WidestPicture;

    private Vector2 Size => IsArena ? new(38, 28) : scale * picture.Size;

    /// <summary>It springs open.</summary>
    private float Opening => Ease.OutBack.Between(0, 1, Calm.Share);

    /// <param name="scale">The picture's.</param>
    public static void AddTo(Entity middle, Sprite picture, float scale, Color color, bool hasWheel)
    {
        var sun = middle.Add(new SunWheel(picture, scale, color, hasWheel));
        sun.Show(SortingLayer.Light, 0, sun.DrawGlow);
        sun.Show(SortingLayer.Ground, -6, sun.DrawPicture);
        sun.Show(SortingLayer.Background, -3, sun.DrawBeams);
    }

    /// <summary>Whether the wheel round a picture would lie on a place, seen from its middle.</summary>
    public static bool Covers(Sprite picture, float scale, Vector2 place) =>
        (place / new Vector2(1, Squash)).Length() < OuterRadius * WheelScale(picture, scale);

    private static float WheelScale(Sprite picture, float scale) =>
        picture.Size.X > WidestPicture ? 1
        : picture.Size.Y < Roundness * picture.Size.X ? 0
        : scale * picture.Size.X / 2 / InnerRadius;

    private void Show(SortingLayer layer, int order, Action<DrawList> paint) =>
        Entity.Add(new Painted(Reach, paint) { SortingLayer = layer, SortingOrder = order });

    private Rect Reach() => Calm.Share > 0 ? Rect.Around(Entity.Position, 1.5f * Size + new Vector2(0, 20)) : default;

    private void DrawGlow(DrawList list) =>
        list.Sprite(
            Art.Halo,
            Rect.Around(Entity.Position, 1.4f * Size),
            DrawList.Whole,
            Matrix3x2.Identity,
            Paint.Additive(color.WithAlpha(0.55f * Calm.Share))
        );

    private void DrawPicture(DrawList list)
    {
        float breath = 0.88f + 0.12f * MathF.Sin(1.3f * Time.Now);
        var place = Matrix3x2.CreateTranslation(Entity.Position);
        if (!IsArena)
            list.Sprite(
                picture,
                Matrix3x2.CreateScale(scale) * place,
                Paint.Additive(Color.Lerp(Color.White, color, 0.6f).WithAlpha(0.5f * Calm.Share * breath))
            );
        float size = wheelScale * Opening;
        list.Sprite(
            wheel,
            Matrix3x2.CreateRotation(Spin * Maths.DegreesToRadians * Time.Now)
                * Matrix3x2.CreateScale(size, size * Squash)
                * place,
            Paint.Additive(Calm.Gold.WithAlpha(0.85f * Calm.Share * breath))
        );
    }

    /// <summary>Light stands on the wheel like the points of a crown.</summary>
    private void DrawBeams(DrawList list)
    {
        for (int i = 0; i < Beams && wheelScale > 0; i++)
        {
            var spoke = Maths.Direction(360f * i / Beams + Spin * Time.Now) * new Vector2(1, Squash);
            float breath = 0.6f + 0.4f * MathF.Sin(1.1f * Time.Now + 2.4f * i);
            list.Sprite(
                beam,
                Matrix3x2.CreateScale(0.5f, 0.8f + 0.4f * breath)
                    * Matrix3x2.CreateTranslation(Entity.Position + wheelScale * Opening * RingRadius * spoke),
                Paint.Additive(Calm.Gold.WithAlpha(0.22f * Calm.Share * breath))
            );
        }
    }
}
