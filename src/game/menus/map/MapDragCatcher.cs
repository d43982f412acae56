namespace Korvan.Game;

/// <summary>Above the rooms' buttons, it takes a drag that began on one, so that panning the map never ends in a click.</summary>
public sealed class MapDragCatcher : Component, IDragHandler
{
    public void OnDrag(Pointer pointer) { }
}
