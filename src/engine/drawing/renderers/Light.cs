namespace Korvan.Engine;

/// <summary>A soft light on the floor and walls around its object. It follows the object's scale but not its angle.</summary>
public sealed class Light : Renderer
{
    private const float FlickerHertz = 8;

    /// <summary>The pool covers this much of the light's radius.</summary>
    private const float PoolReach = 0.5f;

    /// <summary>A halo is fuller than a light's falloff, so it takes less to look as bright.</summary>
    private const float PoolGain = 0.8f;

    public Light() => SortingLayer = SortingLayer.Light;

    public Color Color { get; set; } = Color.White;

    public float Intensity { get; set; } = 1;

    public float Radius { get; set; } = 12;

    /// <summary>Height over width: the floor is seen at a slant.</summary>
    public float Squash { get; set; } = 0.65f;

    /// <summary>How much the intensity wavers; 0.06 suits a flame.</summary>
    public float Flicker { get; set; }

    /// <summary>The strength of a glow added on the floor, which colours even dark stone; 0.25 suits a lamp.</summary>
    public float Pool { get; set; }

    public Sprite Shape { get; set; } = Art.Sprite("fx/glow");

    public override Rect Bounds => AreaOf(Radius);

    public override void Draw(DrawList list) => Draw(list, Shape, Radius, 1);

    internal override void DrawGlow(DrawList list) => Draw(list, Art.Halo, Radius * PoolReach, Pool * PoolGain);

    private Rect AreaOf(float radius)
    {
        var reach = Vector2.Abs(Entity.Scale) * new Vector2(radius, radius * Squash);
        return new Rect(Entity.Position - reach, Entity.Position + reach);
    }

    private void Draw(DrawList list, Sprite shape, float radius, float strength)
    {
        // Neighbouring lamps are out of phase because they stand in different places.
        float phase = Time.Now * FlickerHertz * MathF.Tau + Entity.Position.X * 1.7f + Entity.Position.Y;
        float waver = 0.6f * MathF.Sin(phase) + 0.4f * MathF.Sin(phase * 0.37f);
        float alpha = Color.A * Intensity * strength * (1 + Flicker * waver);
        if (alpha > 0)
            list.Sprite(
                shape,
                AreaOf(radius),
                DrawList.Whole,
                Matrix3x2.Identity,
                Paint.Additive(Color with { A = alpha })
            );
    }
}
