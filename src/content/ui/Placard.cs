namespace Korvan.Content;

/// <summary>Marks a card, a tag or a speech bubble in the world, to which lesser labels give way while its group shows it.</summary>
public sealed class Placard : UiComponent
{
    private static readonly List<Placard> Open = [];

    public UiGroup? Group { get; init; }

    private bool IsShown => Group is not { Alpha: <= 0 };

    public static bool AnyIn(Rect box, Placard? except = null)
    {
        bool found = false;
        foreach (var placard in Scene.All(Open))
            found |= placard != except && placard.IsShown && placard.UiRect.Bounds.Overlaps(box);
        Open.Clear();
        return found;
    }
}
