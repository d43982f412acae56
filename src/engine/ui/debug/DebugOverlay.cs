namespace Korvan.Engine;

/// <summary>Plain text over everything else, for developers.</summary>
public static class DebugOverlay
{
    public static readonly TextStyle Style = new() { Size = 21, Outline = 0.1f };

    private const int Topmost = 30_000;
    private const float Margin = 20;

    /// <summary>Adds a screen canvas that lies over all others and goes with its owner.</summary>
    public static Entity AddCanvas(Entity owner)
    {
        var canvas = owner.AddChild("Debug overlay");
        canvas.Add(new Canvas { SortingOrder = Topmost, TakesPointer = false });
        return canvas;
    }

    /// <summary>Adds a label at one of the screen's <see cref="Anchor"/> points.</summary>
    public static Label AddLabel(Entity owner, Vector2 anchor)
    {
        var label = AddCanvas(owner).AddChild("Label");
        label.Add(
            new UiRect
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = Vector2.One,
                ExtraSize = new Vector2(-2 * Margin),
            }
        );
        return label.Add(new Label { Style = Style, Alignment = anchor });
    }
}
