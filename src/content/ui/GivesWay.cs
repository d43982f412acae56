namespace Korvan.Content;

/// <summary>Hides a label in the world while the hero, a <see cref="Placard"/>, the HUD or the screen's edge would cut through it.</summary>
public sealed class GivesWay(UiGroup group) : UiComponent
{
    /// <summary>Of the view's height.</summary>
    private const float BottomRow = 0.06f;

    /// <summary>A price any nearer to a card is taken for that card's.</summary>
    private const float Gap = 1.5f;

    /// <summary>It goes at once, since half a text is none, and waits a little so as not to flicker.</summary>
    private const float ReturnSeconds = 0.15f;

    private static readonly List<GivesWay> Labels = [];

    private float clearFor = ReturnSeconds;

    /// <summary>How much of such labels lies in a box, as an area.</summary>
    public static float Under(Rect box)
    {
        float covered = 0;
        foreach (var label in Scene.All(Labels))
            covered += label.UiRect.Bounds.Shared(box);
        Labels.Clear();
        return covered;
    }

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera)
            return;
        clearFor = IsInTheWay(UiRect.Bounds, camera.View) ? 0 : clearFor + Time.RealDelta;
        group.Alpha = clearFor > ReturnSeconds ? 1 : 0;
    }

    private static bool IsInTheWay(Rect box, Rect view) =>
        box.CoversHero()
        || Placard.AnyIn(box.Grown(Gap))
        || !view.Contains(box)
        || SheerOverFight.Under(box, always: false) > 0
        || box.Min.Y < view.Min.Y + BottomRow * view.Height;
}
