namespace Korvan.Content;

/// <summary>Fades a label in the world while a <see cref="Placard"/>, the HUD's bottom row or the screen's edge would cut through it.</summary>
public sealed class GivesWay(UiGroup group) : UiComponent
{
    /// <summary>Of the view's height.</summary>
    private const float BottomRow = 0.06f;

    /// <summary>A price any nearer to a card is taken for that card's.</summary>
    private const float Gap = 1.5f;
    private const float FadeSpeed = 10;

    protected override void OnLateFrame()
    {
        var box = UiRect.Bounds;
        if (Camera.Main is not { } camera)
            return;
        if (!camera.View.Overlaps(box))
            group.Alpha = 0;
        else
            group.Alpha = Maths.MoveTowards(
                group.Alpha,
                IsInTheWay(box, camera.View) ? 0 : 1,
                FadeSpeed * Time.RealDelta
            );
    }

    private static bool IsInTheWay(Rect box, Rect view) =>
        Placard.AnyIn(box.Grown(Gap)) || !view.Contains(box) || box.Min.Y < view.Min.Y + BottomRow * view.Height;
}
