namespace Korvan.Game;

/// <summary>Finds the start room's door, and opens it when the run begins.</summary>
public sealed class _Sc_salleStartTrigger : Component
{
    private bool canGetFalse = true;
    private Entity? firstDoor;

    public void OpenFirstDoor() => RunAfter(Wait.Frame, DisableFirstDoor);

    protected override void OnTriggerEnter(Collider other)
    {
        if (!canGetFalse || other.Entity.Tag != Tags.Door)
            return;
        firstDoor = other.Entity;
        var door = firstDoor.Parent!;
        door[DoorLayout.SecondLeaf].Active = door[DoorLayout.SecondLight].Active = true;
        var culling = door[DoorLayout.Culling].Require<_Sc_doorCulling>();
        culling.setCulling(active: true);
        culling.isStart = true;
    }

    private void DisableFirstDoor()
    {
        if (firstDoor != null)
        {
            firstDoor.Parent!.Require<_Sc_doorResize>().SetClosed(false);
            canGetFalse = false;
        }
        _Sc_roundManager.instance.startGame();
        Entity.Parent![RoomLayout.MapDrawing].Active = true;
    }
}
