namespace Korvan.Game;

/// <summary>Hides every room's content and every breakable prop at once.</summary>
public sealed class _Sc_disableRooms : Component
{
    public void HideRooms()
    {
        foreach (var room in Scene.AllByTag(Tags.Room))
            room[TileLayout.Dressing].Active = false;
        foreach (var objDestru in Scene.AllByTag(Tags.ObjDestruMaster))
            objDestru.Active = false;
    }
}
