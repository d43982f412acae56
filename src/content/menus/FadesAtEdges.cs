namespace Korvan.Content;

/// <summary>Fades a rolling piece in at the bottom of its window and out at the top, so that neither edge cuts it.</summary>
public sealed class FadesAtEdges(Action<float> show, UiRect window) : UiComponent
{
    /// <summary>Of the window's height.</summary>
    private const float Band = 0.1f;

    protected override void OnLateFrame()
    {
        var (box, view) = (UiRect.Bounds, window.Bounds);
        show(Maths.Clamp01(Math.Min(box.Min.Y - view.Min.Y, view.Max.Y - box.Max.Y) / (Band * view.Height)));
    }
}
