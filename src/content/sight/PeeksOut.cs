namespace Korvan.Content;

/// <summary>
/// Keeps the picture of a find off the figures of a fight, by drawing it below them. A free find floats out to the side of
/// a hero who stands before it or seems to wear it, in a fight and while its card is open.
/// </summary>
public sealed class PeeksOut(Rig picture) : InSight(Manners.Find.Kind, () => null)
{
    private const float Gap = 0.5f;
    private const float Smoothing = 12;

    /// <summary>How far over a head it still seems to be worn.</summary>
    private const float HatHeight = 1.5f;

    private readonly Vector2 home = picture.Entity.LocalPosition;
    private float aside;

    /// <summary>Cards and the HUD know its usual place by its body.</summary>
    public override Rect? Picture => MathF.Abs(aside) < Gap ? null : picture.Renderer.Silhouette;

    protected override void OnEnabled()
    {
        aside = 0;
        Entity.LocalPosition = home;
    }

    protected override void OnLateFrame()
    {
        picture.Renderer.SortingLayer = Combat.IsOn ? SortingLayer.Background : SortingLayer.Midground;
        float wanted = Combat.IsOn || IsDescribed() ? WayOut() : 0;
        if (wanted == aside)
            return;
        aside = Maths.Lerp(aside, wanted, 1 - MathF.Exp(-Smoothing * Time.Delta));
        Entity.LocalPosition = home + new Vector2(aside, 0);
    }

    private bool IsDescribed() =>
        _Sc_popUpLists.Exists
        && _Sc_popUpLists.instance.selected is PricedPickUp { hasPrice: false } selected
        && Entity.IsWithin(selected.myParent);

    /// <summary>How far to the side it is out of the hero's shade: 0 if it is not in it.</summary>
    private float WayOut()
    {
        var box = Rect.Around(Entity.Parent!.Position + home, picture.LocalBounds.Size * picture.Entity.Scale);
        if (!Sight.In(new(box.Min - new Vector2(0, HatHeight), box.Max), Manners.Find.Betters).IsAny)
            return 0;
        var hero = Sight.Hero;
        float left = hero.Min.X - Gap - box.Max.X;
        float right = hero.Max.X + Gap - box.Min.X;
        bool goesLeft = -left < right;
        if (Sight.In(box.Moved(new(goesLeft ? left : right, 0)), Manners.Find.Shuns, except: Entity).IsAny)
            goesLeft = !goesLeft;
        return goesLeft ? left : right;
    }
}
