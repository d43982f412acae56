namespace Korvan.Content;

/// <summary>
/// A slanting beam with dust in it, which falls on its object and draws the eye there. It lies behind the actors, and is
/// far stronger in a quiet room.
/// </summary>
public sealed class LightShaft : Renderer
{
    public const float Slant = 24 * Maths.DegreesToRadians;

    private const float Length = 40;
    private const int Motes = 9;

    /// <summary>What a quiet room adds to the beam, as a share of it, and to its pool of light.</summary>
    private const float CalmGain = 0.25f;
    private const float CalmPoolGain = 0.22f;

    private readonly Sprite beam = Art.Sprite("fx/shaft");
    private readonly Sprite mote = Art.Sprite("fx/glow");
    private readonly Color color;
    private readonly Rect area;
    private readonly Light pool;
    private readonly float poolIntensity;

    private LightShaft(Color color, float width, Light pool)
    {
        (this.color, this.pool, poolIntensity) = (color, pool, pool.Intensity);
        (area, SortingLayer) = (new(-width / 2, -width / 4, width, Length), SortingLayer.Background);
    }

    public override Rect Bounds => area.Transformed(Pose);

    private Matrix3x2 Pose => Matrix3x2.CreateRotation(Slant) * Matrix3x2.CreateTranslation(Position);

    /// <summary>Adds the beam, and the pool of light in which it ends.</summary>
    public static void FallOn(Entity thing, Color color, float width, float strength = 1)
    {
        var pool = thing.Add(
            new Light
            {
                Color = color.WithAlpha(1),
                Intensity = 0.45f * strength,
                Radius = 1.3f * width,
            }
        );
        thing.Add(new LightShaft(color.WithAlpha(0.4f * strength), width, pool));
    }

    public override void Draw(DrawList list)
    {
        Matrix3x2 pose = Pose;
        Color color = Color.Lerp(this.color, Calm.Gold.WithAlpha(this.color.A), 0.6f * Calm.Share);
        float breath = (1 + CalmGain * Calm.Share) * (1 + 0.12f * MathF.Sin(0.9f * Time.Now + Position.X));
        list.Sprite(beam, area, DrawList.Whole, pose, Paint.Additive(color.Faded(breath)));
        for (int i = 0; i < Motes; i++)
        {
            float age = Maths.Repeat(0.08f * Time.Now + i / (float)Motes, 1);
            var place = new Vector2(0.36f * area.Width * MathF.Sin(2.4f * i + 2 * age), 0.5f * Length * age);
            var shine = Paint.Additive(color.WithAlpha(MathF.Sin(MathF.PI * age)));
            list.Sprite(mote, Rect.Around(place, new Vector2(0.8f + 0.3f * (i % 3))), DrawList.Whole, pose, shine);
        }
    }

    protected override void OnFrame()
    {
        pool.Intensity = poolIntensity + CalmPoolGain * Calm.Share;
        pool.Color = Color.Lerp(color.WithAlpha(1), Calm.Sun, 0.7f * Calm.Share);
    }
}
