namespace Korvan.Content;

/// <summary>Marks a card or a speech bubble in the world, to which lesser labels give way.</summary>
public sealed class Placard : UiComponent
{
    private static readonly List<Placard> Open = [];

    public static bool AnyIn(Rect box)
    {
        bool found = false;
        foreach (var placard in Scene.All(Open))
            found |= placard.UiRect.Bounds.Overlaps(box);
        Open.Clear();
        return found;
    }
}
