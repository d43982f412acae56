namespace Korvan.Content;

/// <summary>Tells what of a fight a box in the world would hide.</summary>
public static class Figures
{
    /// <summary>From a hurt box to the edge of the figure around it.</summary>
    private const float Margin = 1.5f;

    /// <summary>The part of a hurt box that is taken for the face, from the middle of its top edge.</summary>
    private static readonly Vector2 FaceShare = new(0.85f, 0.75f);

    /// <summary>An item floats over the floor, and can be taken from further away than it is wide.</summary>
    private const float ItemSize = 5;

    private static readonly LayerMask Loot = LayerMask.Of(Layers.Pickup);
    private static readonly LayerMask Small = Loot | LayerMask.Of(Layers.EnemyProj);
    private static readonly List<Collider> Found = [];
    private static readonly List<ArrivalGhost> Ghosts = [];

    /// <summary>Whether it lies over the hero or their gun.</summary>
    public static bool CoversHero(this Rect box)
    {
        if (Scene.Find<Clearing>() is not { } hero)
            return false;
        var gun = hero.Entity.Parent!.Parent![BodyLayout.GunSkeleton].Require<Rig>();
        return box.Overlaps(hero.Bounds) || box.Overlaps(gun.LocalBounds.Transformed(gun.Entity.WorldMatrix));
    }

    public static bool CoversEnemy(this Rect box) => box.Grown(Margin).CoversBody();

    /// <summary>Whether it lies over the bulk of an enemy, and not just over the figure's edge.</summary>
    public static bool CoversBody(this Rect box) => Covers(box, Masks.Enemies, body => body);

    /// <summary>Whether it lies over an enemy that is still arriving, and so has no hurt box yet.</summary>
    public static bool CoversArrival(this Rect box)
    {
        bool covers = false;
        foreach (var ghost in Scene.All(Ghosts))
            covers |= ghost.IsRunning && ghost.Bounds.Grown(-Margin).Overlaps(box);
        Ghosts.Clear();
        return covers;
    }

    /// <summary>Whether it lies over the face of an enemy other than its owner.</summary>
    public static bool CoversFace(this Rect box, Entity? owner) => Covers(box, Masks.Enemies, FaceOf, owner);

    /// <summary>Whether it lies over something to pick up.</summary>
    public static bool CoversLoot(this Rect box) => Covers(box, Loot, ThingIn);

    /// <summary>Whether it lies on an enemy's shot or on something to pick up, which are too small to show around it.</summary>
    public static bool CoversSmallThing(this Rect box) => Covers(box, Small, ThingIn);

    private static Rect ThingIn(Rect reach) =>
        reach.Width > ItemSize ? Rect.Around(reach.Centre + PickupParts.Lift, new(ItemSize)) : reach;

    private static Rect FaceOf(Rect body)
    {
        var size = body.Size * FaceShare;
        return Rect.Around(new(body.Centre.X, body.Max.Y - size.Y / 2), size);
    }

    private static bool Covers(Rect box, LayerMask layers, Func<Rect, Rect> part, Entity? except = null)
    {
        Physics.OverlapCircle(box.Centre, box.Size.Length() / 2, Found, layers);
        bool covers = false;
        foreach (var collider in Found)
            covers |= (except is null || !collider.Entity.IsWithin(except)) && part(collider.Bounds).Overlaps(box);
        Found.Clear();
        return covers;
    }
}
