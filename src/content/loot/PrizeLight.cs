namespace Korvan.Content;

/// <summary>What makes a thing on the floor shine: a pool of light and, in a quiet room, rays behind it and a column over it.</summary>
public sealed class PrizeLight : Renderer
{
    /// <summary>How much of the light is left in a fight, and over a thing that is for sale.</summary>
    private const float Plain = 0.35f;

    private readonly Sprite rays = Art.Sprite("fx/rays");
    private readonly Sprite column = Art.Sprite("fx/pillar");
    private readonly Color color;
    private readonly float worth;
    private PricedPickUp? item;

    public PrizeLight(Color color, float worth) =>
        (this.color, this.worth, SortingLayer, SortingOrder) = (color, worth, SortingLayer.Background, -1);

    public override Rect Bounds => new Rect(-8, -6, 16, 26).Moved(Entity.Position);

    public override void Draw(DrawList list)
    {
        float shine = item is { hasPrice: true } ? Plain : Maths.Lerp(Plain, 1, Calm.Share);
        float breath = 1 + 0.08f * MathF.Sin(2.2f * Time.Now + Entity.Position.X);
        var foot = Entity.Position;
        list.Sprite(
            Art.Halo,
            Rect.Around(foot, new Vector2(11, 8) * worth),
            DrawList.Whole,
            Matrix3x2.Identity,
            Paint.Additive(color.WithAlpha(0.25f + 0.25f * shine))
        );
        if (shine <= Plain)
            return;
        var turned =
            Matrix3x2.CreateRotation(0.25f * Time.Now)
            * Matrix3x2.CreateScale(0.72f * worth * breath)
            * Matrix3x2.CreateTranslation(foot + PickupParts.Lift);
        list.Sprite(rays, turned, Paint.Additive(color.WithAlpha(0.5f * shine)));
        if (worth > 1)
            list.Sprite(
                column,
                Matrix3x2.CreateScale(0.95f * worth, 1.3f * worth) * Matrix3x2.CreateTranslation(foot),
                Paint.Additive(color.WithAlpha(0.28f * shine * breath))
            );
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        item = Entity.Parent?.GetInChildren<PricedPickUp>(includeInactive: true);
    }
}
