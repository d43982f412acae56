namespace Korvan.Content;

/// <summary>Scales a row down once it has outgrown a width.</summary>
public sealed class ShrinkToWidth(float width) : UiComponent
{
    protected override void OnLateFrame() => Entity.LocalScale = new(width / Math.Max(UiRect.Width, width));
}
