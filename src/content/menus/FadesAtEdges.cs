namespace Korvan.Content;

/// <summary>Fades a rolling line in at the bottom of the screen and out at the top, so that neither edge cuts it.</summary>
public sealed class FadesAtEdges(Graphic line) : UiComponent
{
    /// <summary>Of the screen's height.</summary>
    private const float Band = 0.1f;

    protected override void OnLateFrame()
    {
        var box = UiRect.Bounds;
        line.Alpha = Maths.Clamp01(Math.Min(box.Min.Y, Screen.Size.Y - box.Max.Y) / (Band * Screen.Size.Y));
    }
}
