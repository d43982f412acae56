using System.Runtime.InteropServices;

namespace Korvan.Content;

/// <summary>Knows what is where in the view. Each kind of thing is gathered once a frame, when first asked for.</summary>
public sealed class Sight : Service
{
    /// <summary>An item floats over the floor, and can be taken from further away than it is wide.</summary>
    private const float ItemSize = 5;

    private const float ShotSize = 3;

    /// <summary>Of the view's height, at its foot.</summary>
    private const float FootShare = 0.06f;

    /// <summary>How much worse it is to hide somebody than a thing.</summary>
    private const float FighterWeight = 3;

    /// <summary>How far beyond the view something can still be cut by its edge.</summary>
    private const float Beyond = 40;

    /// <summary>The part of a figure that is its head, from the middle of the top.</summary>
    private static readonly Vector2 HeadShare = new(0.6f, 0.6f);

    private static readonly int Kinds = Enum.GetValues<Seen>().Max(kind => BitOperations.Log2((uint)kind)) + 1;

    private readonly List<Thing>[] things = [.. Enumerable.Range(0, Kinds).Select(_ => new List<Thing>())];
    private readonly List<InSight> marked = [];
    private readonly List<Collider> found = [];
    private Seen gathered;
    private Rect view;

    /// <summary>The box of the hero's figure, without the gun.</summary>
    public static Rect Hero => Sc_Cerveau.instance.sc_anim.Figure.Rig.Renderer.Silhouette;

    /// <summary>The box that the hero's figure keeps to in any pose, if there is a hero.</summary>
    public static Rect? HeroRoom => Scene.Find<Clearing>()?.Bounds;

    /// <summary>Tells what of some kinds lies in a box in the world.</summary>
    /// <param name="except">Whose own things do not count.</param>
    /// <param name="below">Only what starts lower than this counts.</param>
    public static Hidden In(Rect box, Seen kinds, Entity? except = null, float below = float.PositiveInfinity)
    {
        var sight = World.Service<Sight>();
        var (share, area) = (0f, 0f);
        for (var left = (uint)kinds; left != 0; left &= left - 1)
            foreach (ref readonly var thing in sight.All(BitOperations.TrailingZeroCount(left)))
                if (
                    thing.Box.Overlaps(box)
                    && thing.Box.Min.Y < below
                    && (except is null || thing.Owner?.IsWithin(except) != true)
                )
                {
                    float shared = thing.Box.Shared(box);
                    (share, area) = (MathF.Max(share, shared / thing.Room), area + thing.Weight * shared);
                }
        return new(share, area);
    }

    /// <summary>It outlives scenes, and must let go of all that is in them.</summary>
    protected override void EndFrame()
    {
        gathered = Seen.Nothing;
        foreach (var kind in things)
            kind.Clear();
    }

    private ReadOnlySpan<Thing> All(int index)
    {
        var kind = (Seen)(1 << index);
        if ((gathered & kind) == 0)
            Gather(kind);
        return CollectionsMarshal.AsSpan(things[index]);
    }

    private List<Thing> ThingsOf(Seen kind) => things[BitOperations.Log2((uint)kind)];

    private void Gather(Seen kind)
    {
        view = Camera.Main?.View ?? default;
        gathered |= kind;
        if (kind is Seen.Loot)
            GatherBodies(kind, LayerMask.Of(Layers.Pickup), PictureOfItem);
        else if (kind is Seen.Shot)
            GatherShots();
        else if (kind is Seen.Solid)
            GatherBodies(kind, Masks.Bodies | LayerMask.Of(Layers.Prop), body => body);
        else if (kind is Seen.Edge)
            GatherEdges();
        else
            GatherMarked();
    }

    /// <summary>All that say themselves what they are, in one walk.</summary>
    private void GatherMarked()
    {
        const Seen ByLayer = Seen.Loot | Seen.Shot | Seen.Solid | Seen.Edge;
        gathered |= ~ByLayer;
        foreach (var thing in Scene.All(marked))
        {
            if (!thing.IsRunning || thing.Picture is not { } box)
                continue;
            Add(thing.Kind, box, thing.Entity);
            if (thing.Kind == Seen.Enemy)
                Add(Seen.Head, HeadOf(box), thing.Entity);
        }
        marked.Clear();
    }

    private void GatherBodies(Seen kind, LayerMask layers, Func<Rect, Rect> picture)
    {
        Physics.OverlapCircle(view.Centre, view.Size.Length() / 2, found, layers);
        foreach (var collider in found)
            Add(kind, picture(collider.Bounds), collider.Entity);
        found.Clear();
    }

    private void GatherShots()
    {
        foreach (var shot in _Sc_enemyProjectileList.instance.enemyProjectiles)
            Add(Seen.Shot, Rect.Around(shot.Position, new(ShotSize * shot.LocalScale.X)), shot);
    }

    private void GatherEdges()
    {
        var around = view.Grown(Beyond);
        AddEdge(new(around.Min, new(around.Max.X, view.Min.Y + FootShare * view.Height)));
        AddEdge(new(around.Min, new(view.Min.X, around.Max.Y)));
        AddEdge(new(new(view.Max.X, around.Min.Y), around.Max));
        AddEdge(new(new(around.Min.X, view.Max.Y), around.Max));
    }

    private void AddEdge(Rect side) =>
        ThingsOf(Seen.Edge).Add(new(side, side.Width * side.Height, Weight: 1, Owner: null));

    /// <summary>Of a thing that the view's edge cuts, only the rest counts, unless that is next to nothing.</summary>
    private void Add(Seen kind, Rect box, Entity owner)
    {
        if (!box.Overlaps(view))
            return;
        float whole = box.Width * box.Height;
        float weight = (kind & Seen.Fighters) != 0 ? FighterWeight : 1;
        ThingsOf(kind).Add(new(box, MathF.Max(view.Shared(box), whole / 2), weight, owner));
    }

    private static Rect PictureOfItem(Rect reach) =>
        reach.Width > ItemSize ? Rect.Around(reach.Centre + PickupParts.Lift, new(ItemSize)) : reach;

    private static Rect HeadOf(Rect figure)
    {
        var size = figure.Size * HeadShare;
        return Rect.Around(new(figure.Centre.X, figure.Max.Y - size.Y / 2), size);
    }

    /// <param name="Room">How much of it can be hidden, as an area.</param>
    private readonly record struct Thing(Rect Box, float Room, float Weight, Entity? Owner);
}
