namespace Korvan.Game;

/// <summary>Scrolls a long list so that the focused entry stays in view.</summary>
public sealed class _Sc_scrollWithButtonNavigation : Component
{
    private const float totalHeight = 295.6246f;

    /// <summary>One for each entry, top first.</summary>
    public List<Entity> anchors = [];
    public UiRect content = null!;

    public void checkRatio(Entity anchor)
    {
        var index = anchors.IndexOf(anchor);
        if (index < 0)
            return;
        var ratioValue = index == 0 ? 0 : (float)index / (anchors.Count - 1);
        content.Offset = content.Offset with { Y = ratioValue * totalHeight };
    }
}
