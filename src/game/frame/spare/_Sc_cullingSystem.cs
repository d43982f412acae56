namespace Korvan.Game;

/// <summary>The simple form of room culling: shows the content of each room whose box it overlaps.</summary>
public sealed class _Sc_cullingSystem : Component
{
    protected override void OnTriggerEnter(Collider other) => Show(other, true);

    protected override void OnTriggerExit(Collider other) => Show(other, false);

    private static void Show(Collider box, bool shown)
    {
        if (box.Entity.Tag == Tags.RoomBox)
            box.Entity.Parent![TileLayout.Dressing].Active = shown;
    }
}
