namespace Korvan.Content;

/// <summary>Lifts a card's panel off the hero's head, and lowers it as far as keeps its heading on the screen.</summary>
public sealed class CardInView(Entity panel, float height) : Component
{
    /// <summary>In the card's units, as far down as its pickup.</summary>
    private const float MostDrop = 140;

    private const float Headroom = 16;

    /// <summary>In world units. The gap takes in a Korvan's crest, and the price that hangs from the card.</summary>
    private const float HeroGap = 2.5f;
    private const float MostLift = 7;

    protected override void OnLateFrame()
    {
        float scale = Entity.Scale.Y;
        if (Camera.Main is not { } camera || scale <= 0)
            return;
        float room = (camera.View.Max.Y - Position.Y) / scale;
        float lift = Scene.Find<Clearing>() is { } hero
            ? Math.Clamp(hero.Bounds.Max.Y + HeroGap - Position.Y, 0, MostLift) / scale
            : 0;
        panel.At(Anchor.Bottom, 0, Math.Clamp(room - height - Headroom, -MostDrop, lift));
    }
}
