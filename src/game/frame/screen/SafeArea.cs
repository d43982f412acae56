namespace Korvan.Game;

/// <summary>Fits a rectangle to the part of the screen that no notch or bar covers.</summary>
public sealed class SafeArea : UiComponent
{
    protected override void OnFrame()
    {
        UiRect.AnchorMin = Screen.SafeArea.Min;
        UiRect.AnchorMax = Screen.SafeArea.Max;
    }
}
