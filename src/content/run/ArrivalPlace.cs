namespace Korvan.Content;

/// <summary>Where fast travel arrives: just inside the door through which the room is first entered on foot.</summary>
public sealed class ArrivalPlace : Component
{
    /// <summary>Room for a Korvan, and short of whatever guards the door.</summary>
    private const float StepsIn = 3;

    protected override void OnCreated()
    {
        if (Entity.GetInParents<DungeonTile>() is { Placement: { OpenDoorways: [var door, ..] } placement })
            Entity.Position = placement.Position + door.Threshold - StepsIn * door.Side.Outward();
    }
}
