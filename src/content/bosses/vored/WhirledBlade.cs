namespace Korvan.Content;

/// <summary>Draws a blade that circles a figure behind it on the far side, and before it on the near one.</summary>
public sealed class WhirledBlade(Renderer blade) : Component
{
    protected override void OnLateFrame() =>
        blade.SortingLayer = Entity.Right.Y > 0 ? SortingLayer.Background : SortingLayer.Foreground;
}
