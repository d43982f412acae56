namespace Korvan.Content;

/// <summary>Keeps a card from hiding a fight: it is small and sheer, lies under enemy shots, and fades over an enemy.</summary>
public sealed class CardInFight(Canvas canvas, UiGroup frame, Image plate) : Component
{
    private const float Scale = 0.8f;
    private const float PlateAlpha = 0.55f;
    private const float OverEnemyAlpha = 0.3f;
    private const float FadeSpeed = 8;

    /// <summary>From a hurt box to the edge of the figure around it.</summary>
    private const float Margin = 2;

    protected override void OnEnabled() => Show(fade: 1);

    protected override void OnLateFrame() => Show(FadeSpeed * Time.RealDelta);

    private void Show(float fade)
    {
        bool inFight = Pause.Exists && Pause.instance.inCombat;
        canvas.SortingLayer = inFight ? SortingLayer.Readouts : SortingLayer.UI;
        frame.Entity.LocalScale = new(inFight ? Scale : 1);
        plate.Color = plate.Color.WithAlpha(inFight ? PlateAlpha : 1);
        frame.Alpha = Maths.MoveTowards(frame.Alpha, inFight && CoversEnemy() ? OverEnemyAlpha : 1, fade);
    }

    private bool CoversEnemy()
    {
        var box = plate.UiRect.Bounds;
        var aside = new Vector2((box.Width - box.Height) / 2, 0);
        for (int side = -1; side <= 1; side++)
            if (Physics.OverlapCircle(box.Centre + side * aside, box.Height / 2 + Margin, Masks.Enemies) != null)
                return true;
        return false;
    }
}
