namespace Korvan.Tests;

/// <summary>What stands in a room: nobody may seem to stand on it, and everybody must get past it.</summary>
public sealed class FurnitureTests
{
    private const float KorvanRadius = 2.45f;
    private const float Step = 1.25f;

    [Theory]
    [InlineData("fight-nave", 'I')]
    [InlineData("fight-nave", 'F')]
    [InlineData("fight-watch", '=')]
    public void WhoeverWalksAtFurnitureFromBehindStopsShortOfItsPicture(string room, char piece)
    {
        const float Top = 4.5f;
        using var host = new Host();
        var arena = host.StartArena(0, room);
        RoomMap map = arena.Plan.Map;
        Vector2 place = arena.At(map.CentreOf(map.Cells.Last(cell => map[cell] == piece)));

        host.MovePlayer(place + new Vector2(0, 14));
        host.Input.Tilt(PadAxis.LeftY, -1);
        host.Seconds(2);

        Assert.InRange(arena.Player.Position.Y - PlayerRoot.Ground - place.Y, Top, Top + 3.5f);
        Vector2 over = place + new Vector2(0, Top + 1),
            aside = new(8, 0);
        Assert.False(Physics.Line(over - aside, over + aside, Masks.Walls));
    }

    [Fact]
    public void AKorvanGetsFromDoorToDoorInEveryRoomWithASetPieceOrAChest()
    {
        using var host = new Host();
        foreach (RoomPlan plan in RoomPlans.Names.Select(RoomPlans.Load))
            if (plan.Kind is RoomKind.Special or RoomKind.Treasure)
                Assert.True(
                    IsOneFloor(host.StartArena(plan.Kit.Biome, plan.Name.Split('/')[1], enter: false)),
                    plan.Name
                );
    }

    [Fact]
    public void AChestThatAFightPaysBarsNoDoor()
    {
        using var host = new Host();
        foreach (RoomPlan plan in RoomPlans.Names.Select(RoomPlans.Load).Where(plan => plan.Kind == RoomKind.Fight))
        {
            Arena arena = host.StartArena(plan.Kit.Biome, plan.Name.Split('/')[1], enter: false);
            Chests.Plain.Spawn(arena.At(plan.FreeSpot), 0, arena.Room.Entity);
            host.Frames();
            Assert.True(IsOneFloor(arena), plan.Name);
        }
    }

    /// <summary>Floods the room with a Korvan from one door, and looks for the others.</summary>
    private static bool IsOneFloor(Arena arena)
    {
        var doors = arena.Plan.Map.Doorways.Select(door => CellOf(door.Threshold - 2.5f * Step * door.Side.Outward()));
        var seen = new HashSet<Cell>();
        var frontier = new Queue<Cell>(doors.Take(1));
        var found = new List<Collider>();
        while (frontier.TryDequeue(out Cell cell))
            if (!seen.Contains(cell) && IsFree(cell))
            {
                seen.Add(cell);
                foreach (Side side in Sides.All)
                    frontier.Enqueue(cell.Towards(side));
            }
        return doors.All(seen.Contains);

        static Cell CellOf(Vector2 place) => new(Maths.Round(place.X / Step), Maths.Round(-place.Y / Step));

        bool IsFree(Cell cell)
        {
            Vector2 place = new Vector2(cell.Column, -cell.Row) * Step;
            Physics.OverlapCircle(arena.At(place), KorvanRadius, found, Masks.Standing);
            return Vector2.Abs(place).X < arena.Plan.Map.Size.X / 2
                && Vector2.Abs(place).Y < arena.Plan.Map.Size.Y / 2
                && found.TrueForAll(thing => thing.IsTrigger || thing.Entity.Tag == Tags.Door);
        }
    }
}
