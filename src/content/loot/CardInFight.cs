namespace Korvan.Content;

/// <summary>Keeps a card or a sign from hiding a fight: it is small and sheer, lies under enemy shots, and fades over an enemy.</summary>
public sealed class CardInFight(Canvas canvas, UiGroup frame, Image plate, UiRect area) : Component
{
    private const float Scale = 0.8f;
    private const float PlateAlpha = 0.55f;
    private const float OverEnemyAlpha = 0.3f;
    private const float FadeSpeed = 8;

    private readonly SortingLayer usualLayer = canvas.SortingLayer;

    public static bool IsOn => Pause.Exists && Pause.instance.inCombat;

    protected override void OnEnabled() => Show(fade: 1);

    protected override void OnLateFrame() => Show(FadeSpeed * Time.RealDelta);

    private void Show(float fade)
    {
        bool inFight = IsOn;
        canvas.SortingLayer = inFight ? SortingLayer.Readouts : usualLayer;
        frame.Entity.LocalScale = new(inFight ? Scale : 1);
        plate.Color = plate.Color.WithAlpha(inFight ? PlateAlpha : 1);
        frame.Alpha = Maths.MoveTowards(frame.Alpha, inFight && area.Bounds.CoversEnemy() ? OverEnemyAlpha : 1, fade);
    }
}
