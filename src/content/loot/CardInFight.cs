namespace Korvan.Content;

/// <summary>Puts a name tag in the place of a card for as long as a fight lasts.</summary>
public sealed class CardInFight(Canvas canvas, UiGroup card, NameTag tag) : Component
{
    private readonly SortingLayer usualLayer = canvas.SortingLayer;

    public static bool IsOn => Pause.Exists && Pause.instance.inCombat;

    protected override void OnEnabled() => OnFrame();

    protected override void OnFrame()
    {
        tag.IsOn = IsOn;
        card.Alpha = IsOn ? 0 : 1;
        canvas.SortingLayer = IsOn ? SortingLayer.Background : usualLayer;
    }
}
