namespace Korvan.Content;

/// <summary>Fades a health bar while it lies on another enemy or a turret, crosses the hero or their gun, or a bar in front of it.</summary>
public sealed class BarInCrowd(Canvas canvas, UiGroup group) : UiComponent
{
    private const float FadedAlpha = 0.1f;

    /// <summary>Two bars any closer are read as one.</summary>
    private const float Gap = 0.6f;
    private const float FadeSpeed = 12;

    private static readonly List<BarInCrowd> Bars = [];

    /// <summary>Whether a box lies over a bar that is shown, and that is lower in the world than a height.</summary>
    public static bool AnyIn(Rect box, float below = float.PositiveInfinity)
    {
        bool found = false;
        foreach (var bar in Scene.All(Bars))
            found |= bar.IsShown && bar.Position.Y < below && bar.UiRect.Bounds.Overlaps(box);
        Bars.Clear();
        return found;
    }

    private bool IsShown => canvas.Enabled && group.Alpha > FadedAlpha;

    protected override void OnLateFrame()
    {
        if (!canvas.Enabled)
            return;
        var box = UiRect.Bounds;
        var owner = canvas.Entity.Parent;
        bool isInTheWay =
            box.CoversFace(owner)
            || Rect.Around(box.Centre, box.Size / 2).CoversBody(owner)
            || box.CoversHero()
            || KeptInSight.AnyIn(box, landmarks: false, except: owner)
            || AnyIn(box.Grown(Gap), below: Position.Y);
        group.Alpha = Maths.MoveTowards(group.Alpha, isInTheWay ? FadedAlpha : 1, FadeSpeed * Time.RealDelta);
    }
}
