namespace Korvan.Content;

/// <summary>Tells what of a fight a box in the world would hide.</summary>
public static class Figures
{
    /// <summary>From a hurt box to the edge of the figure around it.</summary>
    private const float Margin = 1.5f;

    /// <summary>The part of a hurt box that is taken for the face, from the middle of its top edge.</summary>
    private static readonly Vector2 FaceShare = new(0.85f, 0.75f);

    /// <summary>The part of a figure as drawn that is taken for the head, likewise.</summary>
    private static readonly Vector2 HeadShare = new(0.6f, 0.6f);

    /// <summary>How far a head may be from its hurt box.</summary>
    private const float HeadReach = 8;

    /// <summary>An item floats over the floor, and can be taken from further away than it is wide.</summary>
    private const float ItemSize = 5;

    /// <summary>With less of a figure out of sight than this, the player still sees who stands there.</summary>
    private const float HidingShare = 0.5f;

    /// <summary>Of what rises over a hurt box: horns, crests and hats.</summary>
    private const float CrestHeight = 3.5f;

    /// <summary>From what of a shot can hit to the rim of its picture.</summary>
    private const float ShotRim = 1;

    private static readonly LayerMask Loot = LayerMask.Of(Layers.Pickup);
    private static readonly LayerMask Shots = LayerMask.Of(Layers.EnemyProj);
    private static readonly LayerMask Small = Loot | Shots;
    private static readonly List<Collider> Found = [];
    private static readonly List<ArrivalGhost> Ghosts = [];
    private static readonly List<BossDemise> Bosses = [];

    /// <summary>The box in the world behind one on the screen.</summary>
    public static Rect InWorld(this Rect onScreen, Camera camera) =>
        Rect.Between(camera.ScreenToWorld(onScreen.Min), camera.ScreenToWorld(onScreen.Max));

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
    public static bool CoversBody(this Rect box, Entity? owner = null) =>
        Covers(box, Masks.Enemies, body => body, owner);

    /// <summary>Whether it lies over an enemy that is still arriving, and so has no hurt box yet.</summary>
    public static bool CoversArrival(this Rect box) => CoversArrival(box, leastShare: 0);

    /// <summary>Whether it lies over any part of the hero, an enemy, an arrival or a turret, or a shot lies on it.</summary>
    public static bool CoversAnyFighter(this Rect box) =>
        box.CoversHero()
        || box.CoversEnemy()
        || box.CoversArrival()
        || KeptInSight.AnyIn(box, landmarks: false)
        || box.CoversShot();

    /// <summary>Whether half of the hero, of an enemy or of an arrival is out of sight behind it.</summary>
    public static bool HidesFigure(this Rect box) =>
        Covers(box, Masks.Enemies, body => body, leastShare: HidingShare)
        || CoversArrival(box, HidingShare)
        || (Scene.Find<Clearing>() is { } hero && box.Covers(hero.Bounds, HidingShare));

    /// <summary>Whether it lies over any part of an enemy, up to the crest, or over one that is arriving in its sigil.</summary>
    public static bool TouchesEnemy(this Rect box) =>
        Covers(
            box.Grown(CrestHeight),
            Masks.Enemies,
            body => Rect.Between(body.Min, body.Max + new Vector2(0, CrestHeight))
        ) || box.Grown(CrestHeight).CoversArrival();

    /// <summary>Whether it hides half of a thing.</summary>
    public static bool Hides(this Rect box, Rect thing) => box.Covers(thing, HidingShare);

    /// <summary>Whether it lies over the face of an enemy other than its owner.</summary>
    public static bool CoversFace(this Rect box, Entity? owner) => Covers(box, Masks.Enemies, FaceOf, owner);

    /// <summary>
    /// Whether it lies over the head of an enemy as drawn, with its crest, also of one that is arriving, or of a beaten
    /// boss, which has lost its hurt box but not yet gone.
    /// </summary>
    public static bool CoversHead(this Rect box)
    {
        Physics.OverlapCircle(box.Centre, box.Size.Length() / 2 + HeadReach, Found, Masks.Enemies);
        bool covers = false;
        foreach (var collider in Found)
            covers |= HeadOf(FigureOf(collider)).Overlaps(box);
        Found.Clear();
        foreach (var boss in Scene.All(Bosses))
            covers |= boss.Figure is { } figure && HeadOf(figure.Renderer.Silhouette).Overlaps(box);
        Bosses.Clear();
        foreach (var ghost in Scene.All(Ghosts))
            covers |= ghost.IsRunning && HeadOf(ghost.Bounds.Grown(-Margin)).Overlaps(box);
        Ghosts.Clear();
        return covers;
    }

    /// <summary>Whether it lies over something to pick up.</summary>
    public static bool CoversLoot(this Rect box) => Covers(box, Loot, ThingIn);

    /// <summary>Whether it lies on an enemy's shot or on something to pick up, which are too small to show around it.</summary>
    public static bool CoversSmallThing(this Rect box) => Covers(box, Small, ThingIn);

    /// <summary>Whether an enemy's shot lies on it.</summary>
    public static bool CoversShot(this Rect box) => Covers(box.Grown(ShotRim), Shots, shot => shot);

    private static Rect ThingIn(Rect reach) =>
        reach.Width > ItemSize ? Rect.Around(reach.Centre + PickupParts.Lift, new(ItemSize)) : reach;

    private static Rect FaceOf(Rect body)
    {
        var size = body.Size * FaceShare;
        return Rect.Around(new(body.Centre.X, body.Max.Y - size.Y / 2), size);
    }

    /// <summary>The box of whoever a hurt box belongs to, as drawn. Of a boss's bodies, some are out of sight.</summary>
    private static Rect FigureOf(Collider hurtBox)
    {
        var owner = hurtBox.Entity.Parent;
        var rig = owner?.Get<BossDemise>() is { } boss ? boss.Figure : owner?.GetInChildren<Rig>();
        return rig?.Renderer.Silhouette ?? hurtBox.Bounds;
    }

    private static Rect HeadOf(Rect figure)
    {
        var size = figure.Size * HeadShare;
        return Rect.Around(new(figure.Centre.X, figure.Max.Y - size.Y / 2), size);
    }

    private static bool CoversArrival(Rect box, float leastShare)
    {
        bool covers = false;
        foreach (var ghost in Scene.All(Ghosts))
            covers |= ghost.IsRunning && box.Covers(ghost.Bounds.Grown(-Margin), leastShare);
        Ghosts.Clear();
        return covers;
    }

    /// <summary>Of a thing that the screen's edge cuts, only the rest counts, unless that is next to nothing.</summary>
    private static bool Covers(this Rect box, Rect thing, float leastShare)
    {
        if (!box.Overlaps(thing))
            return false;
        float whole = thing.Width * thing.Height;
        float inView = Camera.Main is { } camera ? camera.View.Shared(thing) : whole;
        return box.Shared(thing) >= leastShare * MathF.Max(inView, whole / 2);
    }

    private static bool Covers(
        Rect box,
        LayerMask layers,
        Func<Rect, Rect> part,
        Entity? except = null,
        float leastShare = 0
    )
    {
        Physics.OverlapCircle(box.Centre, box.Size.Length() / 2, Found, layers);
        bool covers = false;
        foreach (var collider in Found)
            covers |=
                (except is null || !collider.Entity.IsWithin(except)) && box.Covers(part(collider.Bounds), leastShare);
        Found.Clear();
        return covers;
    }
}
