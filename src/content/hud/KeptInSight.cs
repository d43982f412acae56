namespace Korvan.Content;

/// <summary>Marks a thing without a hurt box, such as a turret, a chest or a status sign, that no readout may hide.</summary>
/// <param name="area">Around the object's position.</param>
public sealed class KeptInSight(Rect area) : Component
{
    private static readonly List<KeptInSight> Shown = [];

    /// <summary>Whether it plays no part in a fight, in which the HUD matters more.</summary>
    public bool IsLandmark { get; init; }

    /// <summary>Marks the whole of a figure as a landmark.</summary>
    public static void Mark(Rig figure) => figure.Entity.Add(new KeptInSight(figure.LocalBounds) { IsLandmark = true });

    /// <summary>Marks a piece of a level as a landmark.</summary>
    public static void Mark(SpriteRenderer piece) =>
        piece.Entity.Add(new KeptInSight(piece.Sprite!.Bounds) { IsLandmark = true });

    private Rect Bounds => area.Moved(Position);

    /// <param name="landmarks">Whether those count too.</param>
    public static bool AnyIn(Rect box, bool landmarks = true)
    {
        bool found = false;
        foreach (var thing in Scene.All(Shown))
            found |= (landmarks || !thing.IsLandmark) && thing.Bounds.Overlaps(box);
        Shown.Clear();
        return found;
    }

    /// <summary>Whether a box hides half of something that matters in a fight.</summary>
    public static bool AnyFighterBehind(Rect box)
    {
        bool found = false;
        foreach (var thing in Scene.All(Shown))
            found |= !thing.IsLandmark && box.Hides(thing.Bounds);
        Shown.Clear();
        return found;
    }
}
