namespace Korvan.Content;

/// <summary>Draws another component's share of a layer, for one that shows in several.</summary>
public sealed class Painted(Func<Rect> bounds, Action<DrawList> paint) : Renderer
{
    public override Rect Bounds => bounds();

    public override void Draw(DrawList list) => paint(list);
}
