namespace Korvan.Content;

/// <summary>Marks a thing without a hurt box, such as a turret, a chest or a status sign, that no readout may hide.</summary>
/// <param name="area">Around the object's position.</param>
public sealed class KeptInSight(Rect area) : Component
{
    /// <summary>The share of a warning ring's width that its sign takes.</summary>
    private static readonly Vector2 WarningSign = new(0.12f, 0.32f);

    private static readonly List<KeptInSight> Shown = [];

    /// <summary>Whether it plays no part in a fight, in which the HUD matters more.</summary>
    public bool IsLandmark { get; init; }

    /// <summary>What shows it, if that is switched off at times.</summary>
    public Renderer? Picture { get; init; }

    /// <summary>Keeps numbers off the sign in the middle of a warning ring.</summary>
    /// <param name="width">The ring's.</param>
    public static void MarkWarning(Entity ring, float width, Renderer? picture = null) =>
        ring.Add(
            new KeptInSight(Rect.Around(Vector2.Zero, WarningSign * width)) { IsLandmark = true, Picture = picture }
        );

    /// <summary>Marks the whole of a figure as a landmark.</summary>
    public static void Mark(Rig figure) => figure.Entity.Add(new KeptInSight(figure.LocalBounds) { IsLandmark = true });

    /// <summary>Marks a piece of a level as a landmark.</summary>
    public static void Mark(SpriteRenderer piece) =>
        piece.Entity.Add(new KeptInSight(piece.Sprite!.Bounds) { IsLandmark = true });

    private Rect Bounds => area.Moved(Position);

    /// <param name="landmarks">Whether those count too.</param>
    /// <param name="except">Whose own things do not count.</param>
    public static bool AnyIn(Rect box, bool landmarks = true, Entity? except = null)
    {
        bool found = false;
        foreach (var thing in Scene.All(Shown))
            found |=
                (landmarks || !thing.IsLandmark)
                && thing.Picture is null or { IsRunning: true }
                && thing.Bounds.Overlaps(box)
                && (except is null || !thing.Entity.IsWithin(except));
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
