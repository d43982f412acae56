namespace Korvan.Content;

/// <summary>Moves a label in the world off the hero, to the first of its places that is free of them.</summary>
/// <param name="places">From the label's parent.</param>
public sealed class StepsAside(params Vector2[] places) : UiComponent
{
    protected override void OnLateFrame()
    {
        Entity.LocalPosition = places[0];
        foreach (var place in places)
        {
            var box = UiRect.Bounds.Moved(Entity.Parent!.Position + place - Position);
            if (box.CoversHero())
                continue;
            Entity.LocalPosition = place;
            return;
        }
    }
}
