namespace Korvan.Engine;

/// <summary>
/// Keeps a figure in sight. It draws nothing: whatever of <see cref="SortingLayer.FX"/> and
/// <see cref="SortingLayer.Readouts"/> would cover its area is drawn in its place in the order instead.
/// </summary>
/// <remarks>Put it in the figure's <see cref="SortingGroup"/>, where it comes first. Only the frontmost one counts.</remarks>
public sealed class Clearing : Renderer
{
    public Clearing() => SortingLayer = SortingLayer.Background;

    /// <summary>Around the object's position.</summary>
    public Rect Area { get; init; }

    public override Rect Bounds => Area.Moved(Entity.Position);

    public override void Draw(DrawList list) => list.OpenClearing(Bounds);
}
