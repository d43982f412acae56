namespace Korvan.Content;

/// <summary>
/// Moves labels in the world off the hero, to the first of their places that is free of them. All keep to the same place
/// beside their things, so that neighbours stay in line.
/// </summary>
/// <param name="places">From the label's parent.</param>
public sealed class StepsAside(params Vector2[] places) : UiComponent
{
    private static readonly List<StepsAside> Labels = [];

    protected override void OnLateFrame()
    {
        Scene.All(Labels);
        Entity.LocalPosition = places.FirstOrDefault(IsFree, places[0]);
        Labels.Clear();
    }

    private static bool IsFree(Vector2 place)
    {
        foreach (var label in Labels)
            if (Sight.In(label.BoxAt(place), Manners.Label.Shuns).IsAny)
                return false;
        return true;
    }

    private Rect BoxAt(Vector2 place) => UiRect.Bounds.Moved(Entity.Parent!.Position + place - Position);
}
