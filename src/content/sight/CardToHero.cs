namespace Korvan.Content;

/// <summary>Carries a chosen card from its place in the row to the hero's side, so that both are in sight.</summary>
public sealed class CardToHero : UiComponent
{
    /// <summary>Of the card, once it is there.</summary>
    public const float Scale = 0.62f;

    /// <summary>In the world, from the figure to the card.</summary>
    private const float Gap = 2;

    /// <summary>How much worse it is to hide another card than a thing.</summary>
    private const float CardWeight = 3;

    private Vector2 home;
    private bool isOnLeft;

    /// <summary>Chooses the side on which it will hide the least.</summary>
    public void Aim()
    {
        home = Position;
        isOnLeft = Camera.Main is { } camera && Cost(camera, left: true) < Cost(camera, left: false);
    }

    /// <param name="share">From 0, in the row, to 1, beside the hero, whom the camera may still be following.</param>
    public void Move(float share)
    {
        if (Camera.Main is { } camera)
            Entity.Position = Vector2.Lerp(home, camera.WorldToScreen(PlaceBeside(camera, isOnLeft).Centre), share);
    }

    private float Cost(Camera camera, bool left)
    {
        var place = PlaceBeside(camera, left);
        if (!camera.View.Contains(place))
            return float.PositiveInfinity;
        // Two cards on top of each other are the worst of all.
        var manners = Manners.LearntCard;
        return Sight.In(place, manners.Betters).Area + CardWeight * Sight.In(place, manners.Kind).Area;
    }

    private Rect PlaceBeside(Camera camera, bool left)
    {
        var size = UiRect.Size * Entity.Parent!.Scale * Scale / camera.PixelSize * camera.View.Size;
        return Places.Beside(Sight.Hero, new(left ? -1 : 1, 0), size, Gap);
    }
}
