namespace Korvan.Content;

/// <summary>A tutorial room while it is being furnished. Each is entered from the west or the south, and left by another side.</summary>
public sealed class Lesson
{
    /// <summary>How far in a lesson begins: clear of the door that shuts behind the player.</summary>
    private const float EntranceDepth = 9;

    private const float SignpostPitch = 6;

    private readonly Doorway? entrance;

    /// <param name="index">Its place among the tutorial's rooms, from 0.</param>
    public Lesson(Room room, int index)
    {
        Room = room;
        foreach (var doorway in room.Plan.Map.Doorways)
        {
            if (doorway.Side is Side.West or Side.South)
                entrance = doorway;
            else
                Exit = doorway;
        }
        Checkpoint = AddCheckpoint(index);
        AddSignposts();
    }

    public Room Room { get; }

    public _Sc_TriggerSalleEnemies Fight => Room.Fight;

    public _Sc_CheckPointCollider Checkpoint { get; }

    public Doorway? Exit { get; }

    public Vector2 SetPiece => Room.Plan[Marker.SetPiece][0];

    /// <summary>All of the room but a strip inside its entrance, so that there is no way round it.</summary>
    private Rect Inside
    {
        get
        {
            var half = Room.Plan.Map.Size / 2;
            return new Rect(-half - (entrance?.Side.Outward() ?? Vector2.Zero) * EntranceDepth, half);
        }
    }

    /// <summary>Adds a trigger that the player cannot miss.</summary>
    public T OnEntry<T>(T component)
        where T : Component => Room.Entity.AddChild(typeof(T).Name).AsZone(Inside).Add(component);

    /// <summary>Has the pilot speak on entry, and then starts an objective.</summary>
    public _Sc_onBoardingObjectiveTrigger Announce(dialogueData lines, string objective) =>
        OnEntry(
            new _Sc_onBoardingObjectiveTrigger
            {
                endObjectiveTrigger = true,
                endObjectiveLaunchDial = true,
                myDialogueDataToSend = lines,
                myObjectiveDataToSend = Objectives.Of(objective),
            }
        );

    /// <summary>The same, behind doors that stay shut until the room's fight is ended. A room with enemies waits for its cue.</summary>
    public _Sc_onBoardingObjectiveTrigger Confine(dialogueData lines, string objective)
    {
        Fight.isOnBoarding = Fight.forceCloseDoor = true;

        // A room that believes the player was here already starts no combat music.
        Fight.playerIsHere = Room.Spawners.Count == 0;
        var zone = Announce(lines, objective);
        (zone.doorToClose, zone.roomToSend) = (Room.Doors, Fight);
        return zone;
    }

    /// <summary>Completes the running objective when the player first steps into an area.</summary>
    public _Sc_onBoardingObjectiveTrigger AddGoal(Rect area) =>
        Room
            .Entity.AddChild("Goal")
            .AsZone(area)
            .Add(new _Sc_onBoardingObjectiveTrigger { endObjectiveTrigger = true });

    /// <summary>Completes the objective that led here, in the passage before the room.</summary>
    public void AddArrival() =>
        AddGoal(
            Rect.Around(
                entrance!.Value.Threshold + entrance.Value.Side.Outward() * RoomMap.CellSize,
                new(Doorway.Width)
            )
        );

    /// <summary>Makes the spawners give these kinds in turn.</summary>
    public void Cast(params string[] kinds)
    {
        foreach (var (index, spawner) in Room.Spawners.Index())
            (spawner.enemyTable, spawner.isCapped) = (Roster.Only(kinds[index % kinds.Length]), false);
    }

    /// <summary>Stands a tablet on each of the map's anchors, which shows its tip to whoever comes near.</summary>
    public void AddTips(params (string Name, ActionType? Action)[] tips)
    {
        foreach (var (place, (name, action)) in Room.Plan[Marker.Anchor].Zip(tips))
            Room.Add(TutorialProps.Tablet($"tablet{name}", action), place);
    }

    private _Sc_CheckPointCollider AddCheckpoint(int index)
    {
        // A checkpoint tells its number by the place of its parent among its siblings.
        var holder = Room.Entity.AddChild("Checkpoints").Ensure(new ChildPath(index), "Holder");
        var checkpoint = holder.AddChild("Checkpoint").AsZone(Inside);
        return checkpoint.Add(
            new _Sc_CheckPointCollider
            {
                PlayerSpawnPoint = holder.AddChild("Spawn point", Room.Plan[Marker.Arrival][0]),
                _salleEnm = Room.Spawners.Count > 0 ? Fight : null,
            }
        );
    }

    private void AddSignposts()
    {
        if (Exit is not { } exit)
            return;

        // From the middle of the room, so that some are in sight wherever a lesson ends.
        for (float back = SignpostPitch; back < exit.Threshold.Length() - SignpostPitch; back += SignpostPitch)
        {
            var arrow = Room.Dressing.AddPiece(
                "tutorial#arrow",
                SortingLayer.Floor,
                exit.Threshold - exit.Side.Outward() * back,
                order: 20
            );
            arrow.Entity.LocalAngle = exit.Side.Outward().Angle();
            arrow.Color = Color.White.WithAlpha(0.8f);
        }
    }
}
