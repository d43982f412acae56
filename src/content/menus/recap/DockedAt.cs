namespace Korvan.Content;

/// <summary>Holds a panel on a place of the page, wherever its parent is put.</summary>
public sealed class DockedAt(Entity place) : Component
{
    protected override void OnLateFrame() => Entity.Position = place.Position;
}
