namespace Korvan.Game;

/// <summary>Closes the doors that it touches, and opens all but the first when the last enemy has left.</summary>
public sealed class _Sc_salleDoorTrigger : Component
{
    /// <summary>The doors' tagged colliders.</summary>
    public readonly List<Entity> doorList = [];

    private readonly List<Entity> enemyList = [];

    public static void setDoorTrueUnique(Entity door) => SetClosed(door, true);

    /// <summary>Closes a door that may not be showing yet.</summary>
    public static void setActiveUnique(Entity door)
    {
        door.Parent!.Active = true;
        setDoorTrueUnique(door);
    }

    public void setDoorTrue() => SetLaterDoors(closed: true);

    public void setDoorFalse() => SetLaterDoors(closed: false);

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag == Tags.Enemy)
            enemyList.Add(other.Entity);
        if (other.Entity.Tag != Tags.Door || doorList.Contains(other.Entity))
            return;
        doorList.Add(other.Entity);
        setActiveUnique(other.Entity);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (enemyList.Remove(other.Entity) && enemyList.Count == 0)
            setDoorFalse();
    }

    private static void SetClosed(Entity door, bool closed)
    {
        var root = door.Parent!;
        root[DoorLayout.Blocker].Active = closed;
        if (root[DoorLayout.FirstLeaf].Get<Animator>() is { IsRunning: true } leaf)
            leaf.SetInt("doorState", closed ? 1 : 0);
    }

    private void SetLaterDoors(bool closed)
    {
        foreach (var door in doorList.Skip(1))
            SetClosed(door, closed);
    }
}
