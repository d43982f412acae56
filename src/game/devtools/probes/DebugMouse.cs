namespace Korvan.Game;

/// <summary>Logs the widget under each click.</summary>
public sealed class DebugMouse : Component
{
    protected override void OnFrame()
    {
        if (Input.Pressed(MouseButton.Left) && UiEvents.At(Input.MousePosition) is { } hit)
            Log.Info(hit.Path);
    }
}
