namespace Korvan.Game;

/// <summary>Writes the frame time in one corner of the screen and the build in another.</summary>
public sealed class _Sc_DebugFrameRate : Component
{
    private FrameTimeAverage average;
    private Label rate = null!;

    protected override void OnCreated()
    {
        rate = DebugOverlay.AddLabel(Entity, Anchor.TopLeft);
        DebugOverlay.AddLabel(Entity, Anchor.BottomLeft).Text = "build " + App.Version;
    }

    protected override void OnFrame()
    {
        average.Sample();
        rate.Color = average.Color;
        rate.Text = string.Format("{0:0.0} ms ({1:0.} fps)", average.deltaTime * 1000, average.Rate);
    }
}
