namespace Korvan.Content;

/// <summary>Lowers a card's panel as far as keeps its heading on the screen.</summary>
public sealed class CardInView(Entity panel, float height) : Component
{
    /// <summary>In the card's units, as far down as its pickup.</summary>
    private const float MostDrop = 140;

    private const float Headroom = 16;

    protected override void OnLateFrame()
    {
        float scale = Entity.Scale.Y;
        if (Camera.Main is not { } camera || scale <= 0)
            return;
        float room = (camera.View.Max.Y - Position.Y) / scale;
        panel.At(Anchor.Bottom, 0, Math.Clamp(room - height - Headroom, -MostDrop, 0));
    }
}
