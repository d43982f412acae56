namespace Korvan.Content;

/// <summary>Turns a price's tag pale while its figures are pure red, which does not read on ink.</summary>
public sealed class PriceGround(Label price, Image ground) : Component
{
    private static readonly Color Unpayable = new(1, 0, 0);

    private readonly Color usual = ground.Color;

    protected override void OnLateFrame()
    {
        var color = price.Color;
        bool isRed = color == Unpayable;
        ground.Color = isRed ? Color.White : usual;
        var outline = isRed ? Color.White : Palette.Ink;
        if (price.Style.OutlineColor != outline)
            price.Style = price.Style with { OutlineColor = outline, Color = color };
    }
}
