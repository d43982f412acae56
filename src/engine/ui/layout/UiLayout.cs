namespace Korvan.Engine;

/// <summary>Brings rectangles up to date. Canvases do so once a frame; call it to read fresh places sooner.</summary>
public static class UiLayout
{
    public static void Rebuild(Entity root)
    {
        Measure(root);
        Arrange(root);
    }

    /// <summary>Sizes grow from the leaves up.</summary>
    private static void Measure(Entity entity)
    {
        for (var i = 0; i < entity.ChildCount; i++)
        {
            if (IsShown(entity[i]))
                Measure(entity[i]);
        }

        if (entity.Get<FitToText>() is { Enabled: true } fitter)
            fitter.Fit();
        if (entity.Get<LayoutGroup>() is { Enabled: true } group)
            group.Fit();
    }

    /// <summary>Places follow from the root down.</summary>
    private static void Arrange(Entity entity)
    {
        entity.Get<UiRect>()?.Follow();
        if (entity.Get<LayoutGroup>() is { Enabled: true } group)
            group.Arrange();

        for (var i = 0; i < entity.ChildCount; i++)
        {
            if (IsShown(entity[i]))
                Arrange(entity[i]);
        }
    }

    internal static bool IsShown(Entity entity) => entity.Active && entity.Get<Canvas>() is not { Enabled: false };
}
