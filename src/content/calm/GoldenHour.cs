namespace Korvan.Content;

/// <summary>The low sun that falls across a quiet room's floor in broad slanting bands.</summary>
public sealed class GoldenHour : Renderer
{
    private const float Band = 0.52f;

    /// <summary>Between the bands it is dusk, or they would only bleach the floor.</summary>
    private static readonly Color Dusk = Color.Hex(0x2c2c58, 0.36f);

    /// <summary>The place of each band, as a share of the room's width from its middle, and its width.</summary>
    private static readonly (float Place, float Width)[] Bands = [(-0.42f, 12), (-0.14f, 20), (0.2f, 14), (0.44f, 18)];

    private readonly Sprite beam = Art.Sprite("fx/sunbeam");
    private readonly Vector2 size;

    public GoldenHour(Vector2 size) => (this.size, SortingLayer, SortingOrder) = (size, SortingLayer.Light, -10);

    public override Rect Bounds => Calm.Share > 0 ? Rect.Around(Entity.Position, size) : default;

    public override void Draw(DrawList list)
    {
        float strength = Calm.Share;
        list.Fill(Bounds, Dusk.Faded(strength));
        list.PushClip(Bounds);
        float length = 1.5f * size.Y;
        foreach (var (place, width) in Bands)
        {
            var pose =
                Matrix3x2.CreateRotation(2 * LightShaft.Slant)
                * Matrix3x2.CreateTranslation(Entity.Position + new Vector2(place * size.X, 0));
            float breath = 0.85f + 0.15f * MathF.Sin(0.4f * Time.Now + 9 * place);
            list.Sprite(
                beam,
                new Rect(-width / 2, -length / 2, width, length),
                DrawList.Whole,
                pose,
                Paint.Additive(Calm.Sun.WithAlpha(Band * strength * breath))
            );
        }
        list.PopClip();
    }
}
