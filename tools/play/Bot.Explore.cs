/*
 * Decides where the bot goes when it is not fighting. NoteRoom keeps track of the dungeon and the
 * room, and Explore ends, picks and pursues one errand at a time. Subjects of ended errands go
 * into a set and are passed over until Wander or a new dungeon clears it. Errands ranks the work:
 * lessons, the room's own errands, rooms next door, then the ways out.
 */
namespace Korvan.Tools;

internal sealed partial class Bot
{
    private const float RoomInset = 3;
    private const float RewardRoomSpan = 200;
    private const float ErrandSeconds = 14;
    /// <summary>
    /// Journeys to another room get this long, all other errands ErrandSeconds.
    /// </summary>
    private const float JourneySeconds = 70;

    /// <summary>Rewards, doors and the next wave all take a moment to come.</summary>
    private const float LingerSeconds = 1.2f;

    private readonly HashSet<PlacedTile> entered = [];
    /// <summary>
    /// Subjects that had their try, whether it worked or not.
    /// </summary>
    private readonly HashSet<object> settled = [];
    private DungeonLayout? dungeon;
    private PlacedTile? room;
    private Errand? errand;
    /// <summary>
    /// The moment from which the lingering is counted. Entering a room or pressing a key sets it
    /// too, not only the end of a fight.
    /// </summary>
    private float errandEnds,
        fightEnded;

    public static DungeonLayout? CurrentDungeon => Scene.Find<DungeonGenerator>()?.Layout;

    /// <summary>The controller of the room in which it is.</summary>
    public _Sc_TriggerSalleEnemies? Fight { get; private set; }

    /// <summary>The floor and walls of the room in which it is. The reward room is no part of the dungeon.</summary>
    private Rect Surroundings =>
        room == null || Pause.instance.inrewardRoom ? Rect.Around(Here, new(RewardRoomSpan)) : room.Bounds;

    private void NoteRoom()
    {
        var layout = CurrentDungeon;
        // A new layout object means a new dungeon, so all that was remembered about the old one
        // has to go.
        if (!ReferenceEquals(layout, dungeon))
        {
            (dungeon, room, errand, Kind) = (layout, null, null, null);
            entered.Clear();
            settled.Clear();
            lowestHealth.Clear();
            shunnedUntil.Clear();
        }
        // While it stands on the known floor the room is kept, without a search.
        if (room != null && FloorOf(room).Contains(Here))
            return;
        // Between two floors, as in a passage, the last room still counts.
        if (dungeon?.Tiles.FirstOrDefault(tile => FloorOf(tile).Contains(Here)) is not { } now)
            return;
        // Relies on each placed tile having its DungeonTile in the scene; First throws otherwise.
        var root = Scene.All<DungeonTile>().First(tile => tile.Placement == now).Entity;
        (room, Place, Fight) = (now, root.Name, root.GetInChildren<_Sc_TriggerSalleEnemies>(includeInactive: true));
        Kind = RoomPlans.Load(Place).Kind;
        // A first visit drops the old errand and sets the moment back by half the lingering, so
        // 0.6 of the 1.2 seconds are left to wait.
        if (entered.Add(now))
            (RoomsEntered, errand, fightEnded) = (RoomsEntered + 1, null, Time.Now - LingerSeconds / 2);
    }

    /// <summary>
    /// A tile's position is its centre: at (100, 50) with a size of (40, 20) the floor runs from
    /// (80, 40) to (120, 60).
    /// </summary>
    private static Rect FloorOf(PlacedTile tile) =>
        new(tile.Position - tile.Map.Size / 2, tile.Position + tile.Map.Size / 2);

    private static string NameOf(PlacedTile tile) => Path.GetFileNameWithoutExtension(tile.Map.File);

    /// <summary>
    /// True when a cracked wall stands nearer to the middle of a way into the tile than that way is
    /// long.
    /// </summary>
    private bool IsWalledUp(PlacedTile tile) =>
        Scene
            .All<_Sc_destroyWall>()
            .Exists(wall =>
                dungeon!.Connections.Any(way =>
                    way.To == tile && Vector2.Distance(way.Centre, wall.Position) < way.Length
                )
            );

    private void Explore()
    {
        // Releases the trigger at each step; the errand presses it again if it needs to.
        hands.Fire(false);
        // A target left over from a fight is dropped along with the errand. That errand is not
        // settled, so it can be taken up again.
        if (target != null)
            (target, errand, fightEnded) = (null, null, Time.Now);
        if (errand != null && (Time.Now > errandEnds || !errand.IsOpen()))
        {
            if (errand.IsOpen())
                Tell($"giving up {errand.Name}");
            // Done, expired and no longer possible are treated alike, and only an errand that is
            // still open is announced as given up.
            settled.Add(errand.Subject);
            errand = null;
        }
        // The list is lazy, so journeys and ways out are looked at only when nothing before them
        // is open and unsettled.
        if (errand == null && Time.Now > fightEnded + LingerSeconds)
            TakeOn(
                Errands().Where(open => !settled.Contains(open.Subject) && open.IsOpen()).FirstOrDefault() ?? Wander()
            );
        if (errand == null)
            Move(Vector2.Zero);
        else
            Pursue(errand);
    }

    private void TakeOn(Errand next) =>
        (errand, errandEnds) = (next, Time.Now + (next.Subject is PlacedTile ? JourneySeconds : ErrandSeconds));

    private void Pursue(Errand job)
    {
        Tell(job.Name);
        var place = job.Place();
        // The job is tried before each step, and once it can be done from here the bot stands
        // still.
        if (job.Work?.Invoke() == true)
        {
            Move(Vector2.Zero);
            return;
        }
        var way = navigator.Towards(Here, place, job.Reach);
        bool blocked = navigator.ObstacleAt(Here + way * 2) is { Entity.Layer: Layers.Prop };
        hands.Aim(Here + way * 5);
        // Shoots a prop out of its way, but not within 8 of the goal, where the shots could hit
        // what it came for.
        hands.Fire(blocked && Vector2.Distance(Here, place) > 8);

        // With time running out, it stops waiting for a gap between the traps.
        float caution = errandEnds - Time.Now < ErrandSeconds / 2 || dice.Next(4) == 0 ? 0.3f : 2;
        Move(way, caution);
        // Dashes only on long, clear stretches between rooms, and by chance, so that it does not
        // dash at each step.
        if (
            job.Subject is PlacedTile
            && navigator.Reaches
            && Vector2.Distance(Here, place) > 60
            && FreeLength(lastWay) == Feelers * FeelerStep
            && dice.Next(12) == 0
        )
            hands.Tap("Dash");
        // Arrived or cut off, it gets about 4.7 more seconds. The minimum keeps later calls from
        // pushing that end back.
        if (!navigator.Reaches || Vector2.Distance(Here, place) < job.Reach)
            errandEnds = MathF.Min(errandEnds, Time.Now + ErrandSeconds / 3);
    }

    /// <summary>All that is worth doing, the most pressing first.</summary>
    private IEnumerable<Errand> Errands()
    {
        foreach (var job in Lessons().Concat(RoomErrands().OrderBy(job => Vector2.Distance(Here, job.Place()))))
            yield return job;
        // In a real fight, or without a dungeon, the room's own errands are all there is.
        if (Pause.instance.inCombat && !InTutorial || dungeon == null)
            yield break;

        var unseen = dungeon
            .Tiles.Where(tile => !entered.Contains(tile) && !Pause.instance.inrewardRoom && !IsWalledUp(tile))
            .ToList();
        // False sorts before true, so side rooms come before the main path, and the nearest comes
        // first within each group.
        foreach (
            var tile in unseen
                .Where(IsNextDoor)
                .OrderBy(tile => (tile.OnMainPath, Vector2.Distance(Here, tile.Position)))
        )
            yield return Journey(tile);
        // Every other game takes the lift, so that both ways out get played.
        foreach (var lift in InRoom<_Sc_speedrunAscenseur>().Where(_ => options.Seed % 2 == 0))
            yield return new(lift, "taking the lift", () => CentreOf(lift), () => IsThere(lift) && !lift.ascenseurUsed);
        foreach (
            var portal in Scene.All<_Sc_EndSalleTrigger>().OrderBy(portal => Vector2.Distance(Here, portal.Position))
        )
            yield return new(
                portal,
                "taking the portal",
                () => portal.Position,
                () => portal != null && portal.Entity.ActiveInScene
            );
    }

    private bool IsNextDoor(PlacedTile tile) =>
        dungeon!.Connections.Any(way => way.To == tile && entered.Contains(way.From));

    private Errand Journey(PlacedTile tile)
    {
        // The caller passes only tiles with a way in from a visited room, so there is one to find.
        var door = dungeon!.Connections.First(way => way.To == tile);
        // Aims 8 past the end of the way, so that the bot ends up on the new floor: with a length
        // of 10 that is 13 from its centre. NoteRoom then enters the tile, which closes the
        // errand.
        var inside = door.Centre + door.Direction.Outward() * (door.Length / 2 + 8);
        return new(tile, $"going to {NameOf(tile)}", () => inside, () => !entered.Contains(tile));
    }

    /// <summary>With nothing left to do it roams the room, and then gives everything another try.</summary>
    private Errand Wander()
    {
        // In a real fight the settled errands come back only about one time in eight.
        if (!Pause.instance.inCombat || InTutorial || dice.Next(8) == 0)
            settled.Clear();
        var floor =
            room == null || Pause.instance.inrewardRoom ? Rect.Around(Here, new(30)) : FloorOf(room).Grown(-RoomInset);
        // A random point may fall on an obstacle, hence the nearest open one.
        var spot = PathGrid.NearestOpen(floor.Min + floor.Size * new Vector2(dice.NextSingle(), dice.NextSingle()));
        float until = Time.Now + 1.5f;
        // The fresh object as subject matches nothing in the settled set, so roaming can be
        // repeated.
        return new(new(), "looking for something to do", () => spot, () => Time.Now < until);
    }

    /// <summary>Something to walk up to and deal with.</summary>
    /// <param name="Subject">Each gets one try.</param>
    private sealed record Errand(object Subject, string Name, Func<Vector2> Place, Func<bool> IsOpen)
    {
        /// <summary>How near to the place the way must lead.</summary>
        public float Reach { get; init; } = 2.5f;

        /// <summary>Does the job if it can be done from here, and says whether it could.</summary>
        public Func<bool>? Work { get; init; }
    }
}
