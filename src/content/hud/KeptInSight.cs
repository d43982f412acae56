namespace Korvan.Content;

/// <summary>Marks a thing without a hurt box, such as a turret or a status sign, that no readout may hide.</summary>
/// <param name="area">Around the object's position.</param>
public sealed class KeptInSight(Rect area) : Component
{
    private static readonly List<KeptInSight> Shown = [];

    private Rect Bounds => area.Moved(Position);

    public static bool AnyIn(Rect box)
    {
        bool found = false;
        foreach (var thing in Scene.All(Shown))
            found |= thing.Bounds.Overlaps(box);
        Shown.Clear();
        return found;
    }
}
