namespace Korvan.Tests;

/// <summary>The room maps and what is built from them.</summary>
public class RoomTests
{
    [Fact]
    public void EveryMapIsSoundAndBuildsWithAllItsPictures()
    {
        using var host = new Host();
        Assert.Empty(new RoomPass().Problems());
        foreach (string name in RoomPlans.Names)
            RoomGallery.Dress(host, RoomPlans.Load(name)).Destroy();
    }

    [Theory]
    [InlineData(
        "doors: none\n.....~...\n.....~.C.\n.....~...",
        "treasure.txt:3: the 'C' in column 8 cannot be reached"
    )]
    [InlineData("doors: none\n.....I...\n.......C.\n.....I...", "cannot be reached")]
    [InlineData("doors: east\n..C...~..\n......~..\n......~..", "the East doorway is blocked")]
    [InlineData("doors: none\n..C......\n......#..\n.........", "a wall needs 3 rows")]
    [InlineData("doors: none\n..C......\n.........\n.p..=..p.", "a clear track")]
    [InlineData("doors: none\n..C......\n.........\n..F......", "in line with the 'C'")]
    [InlineData("doors: none\n..C......\n.........\n.........\n......H..", "a statue needs a wall")]
    [InlineData("...\n...\n...", "needs a 'C'")]
    [InlineData("doors: none\nfloor: seal\n.*.C.*.\n.......", "one picture for each '*'")]
    public void LintFindsWhatCannotBePlayed(string map, string problem) =>
        Assert.Contains(problem, Assert.Single(RoomPass.ProblemsOf(RoomPlans.Parse("court/treasure", map))));

    [Fact]
    public void OnlyJoinedDoorwaysLetARayOutAndEachHasItsGate()
    {
        using var host = new Host();
        DungeonLayout layout = PlaceScenarios.Dungeon(host);

        foreach (PlacedTile tile in layout.Tiles)
        foreach (Doorway doorway in tile.Map.Doorways)
        {
            Vector2 outward = doorway.Side.Outward(),
                inside = tile.Position + doorway.Threshold - outward;
            bool Stopped(Vector2 from, Vector2 direction, float reach) =>
                Physics.Ray(from, direction, reach, Masks.Walls);

            bool open = tile.OpenDoorways.Contains(doorway);
            Assert.Equal(!open, Stopped(inside, outward, doorway.Side.IsNorthOrSouth() ? 32 : 22));
            Assert.True(
                Stopped(tile.Position + doorway.Joint - outward, outward.Perpendicular(), Doorway.Width / 2 + 0.1f)
            );
        }
        foreach (Connection passage in layout.Connections)
        {
            Vector2 nearGate = Doors.Plain(BiomeKit.Court, passage)[DoorLayout.FirstLeaf].LocalPosition;
            Vector2 threshold = passage.From.Position + passage.Exit.Threshold;
            Assert.Equal(0, Vector2.Distance(threshold, passage.Centre + nearGate), 0.01f);
        }
    }

    [Fact]
    public void TheOutlineAndTheFloorFollowTheRoomsShape()
    {
        RoomPlan plan = RoomPlans.Parse("court/fight", "..##\n.~..");

        Assert.Equal(
            [new(-1, 4), new(-1, -1), new(9, -1), new(9, -4), new(-9, -4), new(-9, 4)],
            plan.Map.Outline(inset: 1)
        );
        Assert.Equal(5 * 25, plan.FloorRects.Sum(area => area.Width * area.Height));
    }

    [Fact]
    public void ThePiecesOfLowWallsCoverEachOfTheirCellsOnce()
    {
        RoomMap map = RoomPlans.Parse("court/fight", "=====.=\n.==...=\n=.=...=").Map;

        Assert.All(
            map.Cells,
            cell =>
                Assert.Equal(
                    map.TerrainAt(cell) == Terrain.LowWall ? 1 : 0,
                    LowWalls.Pieces(map).Count(piece => piece.Contains(map.CentreOf(cell)))
                )
        );
    }

    [Fact]
    public void NoGateIsSoHighThatWhoeverIsPastItSeemsToStandOnIt()
    {
        using var host = new Host();
        foreach (BiomeKit kit in BiomeKit.All)
        foreach ((string gate, float height) in new[] { ("door-south", 0.75f), ("door", 17.6f), ("door-boss", 17.6f) })
            Assert.InRange(kit[$"{gate}#frame"].Bounds.Max.Y, 0, height);
    }

    [Fact]
    public void FurnitureIsAsSolidAsItLooksHigh()
    {
        using var host = new Host();
        foreach (BiomeKit kit in BiomeKit.All)
        foreach (
            (Marker marker, Entity look) in new[]
            {
                (Marker.Column, Scenery.TallProp(Art.Sprite(kit.Column))),
                (Marker.Statue, Scenery.Statue(kit, default)),
                // The Court's rooms have none.
                (Marker.Landmark, Scenery.Landmark(kit == BiomeKit.Court ? BiomeKit.Engine : kit, default)),
                (Marker.Brazier, Scenery.ColdBrazier(kit, default)),
            }
        )
        {
            RoomPlan plan = RoomPlans.Parse($"{kit.Name}/fight", $"#####\n..{(char)marker}..\n.....\n.....");
            Entity solids = RoomSolids.Build(plan, []);
            var piece = solids.GetAllInChildren<CapsuleCollider>().Find(part => part.Entity.Tag == Tags.Wall)!;
            float top = piece.Offset.Y + piece.Size.Y / 2;
            Assert.InRange(look.GetInChildren<SpriteRenderer>()!.Sprite!.Bounds.Max.Y - top, 0, 1);
        }
    }

    [Fact]
    public void TheTutorialsRoomsChainUpInOrder()
    {
        var flow = new DungeonFlow
        {
            MainPath =
            [
                .. RoomPlans
                    .Of(BiomeKit.Court, RoomKind.Tutorial)
                    .Select(plan => new FlowStep([new TileKind(plan.Map, _ => new Entity())])),
            ],
        };

        DungeonLayout? layout = DungeonLayout.TryPlan(
            flow,
            Rect.Around(new Vector2(530), new Vector2(1200)),
            allowRepeats: false,
            seed: 0
        );

        Assert.Equal(12, layout?.Tiles.Count);
    }
}
