namespace Korvan.Game;

/// <summary>Switches canvases off while their group is fully transparent.</summary>
public sealed class _Sc_canvasPerformanceManager : Component
{
    private const float Invisible = 0.005f;

    public List<Canvas> canvasList = [];

    protected override void OnFrame()
    {
        foreach (var canvas in canvasList)
            if (canvas.Get<UiGroup>() is { } group)
                canvas.Enabled = group.Alpha > Invisible;
    }
}
