namespace Korvan.Content;

/// <summary>Carries a chosen card from its place in the row to the hero's side, so that both are in sight.</summary>
public sealed class CardToHero : UiComponent
{
    /// <summary>Of the card, once it is there.</summary>
    public const float Scale = 0.62f;

    /// <summary>In the world, from the figure to the card.</summary>
    private const float Gap = 2.5f;

    private Vector2 home;
    private Vector2 goal;

    /// <summary>Looks for the side on which it will hide the least.</summary>
    public void Aim()
    {
        home = goal = Position;
        if (Camera.Main is not { } camera)
            return;
        var card = UiRect.Size * Entity.Parent!.Scale * Scale / camera.PixelSize * camera.View.Size;
        var hero = Sc_Cerveau.instance.sc_anim.Figure.Rig.Renderer.Silhouette;
        var reach = new Vector2((hero.Width + card.X) / 2 + Gap, 0);
        var (left, right) = (Rect.Around(hero.Centre - reach, card), Rect.Around(hero.Centre + reach, card));
        goal = camera.WorldToScreen((Cost(left, camera.View) < Cost(right, camera.View) ? left : right).Centre);
    }

    /// <param name="share">From 0, in the row, to 1, beside the hero.</param>
    public void Move(float share) => Entity.Position = Vector2.Lerp(home, goal, share);

    private static float Cost(Rect place, Rect view) =>
        view.Contains(place) ? Clutter.Under(place) : float.PositiveInfinity;
}
