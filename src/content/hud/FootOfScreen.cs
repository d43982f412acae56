namespace Korvan.Content;

/// <summary>Keeps a widget as low as what else is on the bottom edge allows, and fades it over anyone who fights there.</summary>
public sealed class FootOfScreen(UiGroup group, Func<float> height) : UiComponent
{
    private const float OverFighterAlpha = 0.3f;
    private const float FadeSpeed = 8;

    protected override void OnLateFrame()
    {
        UiRect.Offset = UiRect.Offset with { Y = height() };
        bool covers =
            CardInFight.IsOn
            && Camera.Main is { } camera
            && CardInFight.Covers(InWorld(camera), Masks.Enemies | Masks.Player);
        group.Alpha = Maths.MoveTowards(group.Alpha, covers ? OverFighterAlpha : 1, FadeSpeed * Time.RealDelta);
    }

    private Rect InWorld(Camera camera) =>
        Rect.Between(camera.ScreenToWorld(UiRect.Bounds.Min), camera.ScreenToWorld(UiRect.Bounds.Max));
}
