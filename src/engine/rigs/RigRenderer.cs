namespace Korvan.Engine;

/// <summary>Draws a <see cref="Rig"/> in the world. Switching it off hides the figure while its clips run on.</summary>
public sealed class RigRenderer : Renderer
{
    private static readonly Vector2 RimShift = new(-0.16f, 0.18f);
    private static readonly Vector2[] OutlineShifts = [new(-0.28f, 0.17f), new(0.28f, 0.17f), new(0, -0.3f)];

    private readonly Rig rig;

    internal RigRenderer(Rig rig) => this.rig = rig;

    public Blend Blend { get; set; }

    /// <summary>Whether it is someone whom scenery must not hide.</summary>
    public bool IsFigure { get; set; }

    /// <summary>A thin light outside the ink on the upper left, which parts the figure from whatever is behind it.</summary>
    public Color Rim { get; set; }

    /// <summary>A light all around the ink, while it overlaps another figure. It must not be wholly opaque.</summary>
    public Color Outline { get; set; }

    public override Rect? Figure => IsFigure ? Silhouette : null;

    public override Rect Silhouette => rig.LocalBounds.Transformed(Entity.WorldMatrix);

    public override Rect Bounds
    {
        get
        {
            var box = rig.LocalBounds;
            var margin = box.Size * rig.Reach;
            return new Rect(box.Min - margin, box.Max + margin).Transformed(Entity.WorldMatrix);
        }
    }

    public override void Draw(DrawList list) => rig.Draw(list, Entity.WorldMatrix, Color.White, Blend);

    internal override void Finish(DrawList list, int first, Figures figures, int place)
    {
        // A rim draws a figure twice, which costs too much in a crowd.
        if (Rim.A > 0 && !figures.IsCrowd)
            list.Rim(first, Rim, RimShift);
        if (Outline.A > 0 && Figure is { } box && figures.Mingles(box, place))
            foreach (var shift in OutlineShifts)
                list.Rim(first, Outline, shift);
    }
}
