namespace Korvan.Content;

/// <summary>Keeps a widget as low as whatever else is on the bottom edge allows.</summary>
public sealed class FootOfScreen(Func<float> height) : UiComponent
{
    protected override void OnLateFrame() => UiRect.Offset = UiRect.Offset with { Y = height() };
}
