namespace Korvan.Tests;

/// <summary>Generated dungeons and their doorways.</summary>
public class DungeonTests
{
    private static readonly Rect Limits = Rect.Around(new Vector2(530, 530), new Vector2(1200));

    [Fact]
    public void AThousandSeedsGiveConnectedDungeonsWithoutOverlap()
    {
        DungeonFlow flow = Flow();
        int misses = 0;
        for (int seed = 0, found = 0; found < 1000; seed++)
        {
            if (DungeonLayout.TryPlan(flow, Limits, allowRepeats: false, seed) is not { } layout)
            {
                Assert.True(++misses < 100, "too many attempts fail");
                continue;
            }
            found++;

            var reached = new HashSet<PlacedTile> { layout.Tiles[0] };
            foreach (Connection passage in layout.Connections)
            {
                Assert.Contains(passage.From, reached);
                Assert.Equal(passage.From.Position + passage.Exit.Joint, passage.To.Position + passage.Entry.Joint);
                reached.Add(passage.To);
            }
            Assert.Equal(layout.Tiles.Count, reached.Count);
            Assert.Equal(layout.Connections.Count * 2, layout.Tiles.Sum(tile => tile.OpenDoorways.Count));
            Assert.Equal(Vector2.Zero, layout.Tiles[0].Position);
            Assert.Distinct(layout.Tiles.Select(tile => tile.Kind));
            Assert.Equal(layout.Bounds.Min, Vector2.Max(layout.Bounds.Min, Limits.Min));
            Assert.Equal(layout.Bounds.Max, Vector2.Min(layout.Bounds.Max, Limits.Max));

            foreach (PlacedTile a in layout.Tiles)
            foreach (PlacedTile b in layout.Tiles.Where(other => other != a))
            {
                Vector2 shared = Vector2.Min(a.Bounds.Max, b.Bounds.Max) - Vector2.Max(a.Bounds.Min, b.Bounds.Min);
                Assert.False(shared.X > 0 && shared.Y > 0, $"seed {seed} overlaps");
            }

            PlacedTile goal = layout.Tiles.Single(tile => tile.Map.File == "goal");
            PlacedTile shop = layout.Tiles.Single(tile => tile.Map.File == "shop");
            Assert.Equal((1, 1), (goal.Depth, goal.OpenDoorways.Count));
            Assert.InRange(layout.Connections.Single(passage => passage.To == shop).From.Depth, 0.4f, 1);
        }
    }

    [Fact]
    public void TheGeneratorBuildsOnALaterFrameAndReportsFailureWithNothingLeftBehind()
    {
        using var host = new Host();
        var root = new Entity("Dungeon");
        DungeonGenerator generator = root.Add(new DungeonGenerator { Flow = Flow(), LimitsCentre = Limits.Centre });
        Scene.Add(root);
        int completed = 0,
            failed = 0;
        generator.Completed += () => completed++;
        generator.Failed += () => failed++;

        generator.Generate();
        Assert.Equal(0, root.ChildCount);
        host.Frames(25);
        Assert.Equal((1, 0), (completed, failed));
        Assert.Equal(generator.Layout!.Tiles.Count * 2 - 1, root.ChildCount);
        Assert.Equal(generator.Layout.Tiles[1].Position, root[1].Position);

        generator.LimitsSize = new Vector2(10);
        generator.Generate();
        host.Frames(25);
        Assert.Equal((1, 1, 0), (completed, failed, root.ChildCount));
    }

    [Fact]
    public void ADoorwaySitsAtItsMarkOrInTheLongestStretchOfFloor()
    {
        RoomMap map = RoomMap.Parse("map", "..#.....\n#......#\n#.D....#", "");

        Assert.Equal(
            [(Side.North, new Cell(5, 0)), (Side.South, new Cell(2, 2))],
            map.Doorways.Select(doorway => (doorway.Side, doorway.Cell))
        );
    }

    [Theory]
    [InlineData("...\n..\n...", 2)]
    [InlineData("// note\n...\n.?.", 3)]
    [InlineData("...\n\n...", 3)]
    [InlineData("a: b\ndoors: up\n...", 2)]
    [InlineData("doors: west\n...\n#..\n...", 1)]
    [InlineData("...\n...\n#D.", 3)]
    [InlineData("a: b", 1)]
    public void AMalformedMapNamesItsFileAndLine(string text, int line) =>
        Assert.StartsWith(
            $"bad.txt:{line}: ",
            Assert.Throws<FormatException>(() => RoomMap.Parse("bad.txt", text, "")).Message
        );

    private static DungeonFlow Flow()
    {
        TileKind[] fights = [.. Enumerable.Range(0, 18).Select(i => Tile($"fight{i}", 15 + i % 6 * 2, 9 + i % 7))];
        return new DungeonFlow
        {
            MainPath =
            [
                new([Tile("start", 15, 9)]),
                new(fights, 6, 8) { HostsBranches = true },
                new([Tile("goal", 19, 13, "doors: south")]),
            ],
            Branches =
            [
                new(new FlowStep([Tile("shop", 13, 7)])) { Depths = (0.4f, 1) },
                new(new FlowStep(fights, 1, 2)) { Min = 2, Max = 4 },
            ],
            Door = _ => new Entity("Door"),
        };
    }

    private static TileKind Tile(string name, int columns, int rows, string header = "")
    {
        string grid = string.Join('\n', Enumerable.Repeat(new string('.', columns), rows));
        return new TileKind(RoomMap.Parse(name, $"{header}\n{grid}", ""), _ => new Entity(name));
    }
}
