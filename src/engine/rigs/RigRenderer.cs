namespace Korvan.Engine;

/// <summary>Draws a <see cref="Rig"/> in the world. Switching it off hides the figure while its clips run on.</summary>
public sealed class RigRenderer : Renderer
{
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
}
