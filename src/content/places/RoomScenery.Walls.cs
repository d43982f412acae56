namespace Korvan.Content;

public sealed partial class RoomScenery
{
    private const float CapHeight = 13.2f;
    private const float CapDepth = 3.2f;

    private static readonly Color CapLight = Color.Hex(0x485040);

    private void RaiseWalls()
    {
        PavePassages();
        Cell[] walls = [.. grid.Cells().Where(grid.IsWall)];
        Cell[] tops = [.. walls.Where(grid.IsTop)];
        foreach (Cell cell in walls)
            CastShadows(cell);
        foreach (Cell cell in tops.Where(IsIsland))
            Put(masonry, Any("wall#roof", 2), map.CentreOf(cell), Chance(0.5f));
        foreach (Cell cell in walls.Where(grid.IsFoot))
            RaiseFace(cell);
        foreach (Cell cell in tops)
            Cap(cell);
        foreach (Cell cell in tops)
            SetPosts(cell);
    }

    private void PavePassages()
    {
        foreach (Doorway doorway in grid.Open)
            for (int step = 1; step <= RoomMap.WallCells(doorway.Side); step++)
            {
                Vector2 place = map.CentreOf(doorway.Cell.Towards(doorway.Side, step));
                masonry.Add(
                    kit["floor#passage"],
                    Facing(doorway.Side.IsNorthOrSouth() ? Side.North : Side.West, place),
                    Paint.Plain
                );
            }
    }

    private void CastShadows(Cell wall)
    {
        foreach (Side side in Sides.All.Where(side => !grid.IsWall(wall.Towards(side))))
        {
            (float reach, float strength) = side switch
            {
                Side.South => (5.5f, 0.8f),
                Side.North => (2f, 0.4f),
                _ => (4.5f, 0.6f),
            };
            var area = new Rect(-HalfCell, -reach, CellSize, reach);
            masonry.Add(
                Art.Sprite("fx/fade"),
                area,
                new Rect(0.25f, 0.01f, 0.5f, 0.98f),
                Facing(side.Opposite(), EdgeOf(wall, side)),
                Ink.WithAlpha(strength)
            );
        }
    }

    /// <summary>Wall with the room on every side of it, which is roofed.</summary>
    private bool IsIsland(Cell cell) =>
        Sides.All.All(side =>
            Enumerable.Range(1, map.Columns).Any(steps => map.TerrainAt(cell.Towards(side, steps)) != Terrain.Wall)
        );

    private void RaiseFace(Cell foot)
    {
        Vector2 place = EdgeOf(foot, Side.South);
        Put(masonry, Any("wall#face", 4), place);
        LightCap(Rect.Around(place + new Vector2(0, CapHeight), new Vector2(CellSize, CapDepth)));

        foreach (Side side in (Side[])[Side.West, Side.East])
            if (!grid.IsWall(foot.Towards(side)))
                Put(masonry, kit["wall#quoin"], place + side.Outward() * HalfCell, mirrored: side == Side.East);
    }

    private void Cap(Cell cell)
    {
        foreach (Side side in (Side[])[Side.North, Side.East, Side.West])
        {
            if (grid.IsTop(cell.Towards(side)))
                continue;
            Vector2 edge = EdgeOf(cell, side);
            if (side == Side.North)
            {
                Put(masonry, Any("wall#south", 3), edge);
                LightCap(new Rect(edge.X - HalfCell, edge.Y - CapDepth, CellSize, CapDepth));
            }
            else
            {
                Put(masonry, Any("wall#side", 3), edge, mirrored: side == Side.West);
                LightCap(Rect.Around(edge - side.Outward() * 2.8f, new Vector2(CapDepth, CellSize)));
            }
        }
    }

    /// <summary>A post covers each corner at which two caps meet. A face's cap lies in the cell below the top.</summary>
    private void SetPosts(Cell cell)
    {
        foreach (Vector2 corner in CornersOf(cell, grid.IsTop))
            Put(
                masonry,
                kit["wall#post"],
                map.CentreOf(cell) + new Vector2(corner.X * -0.2f, corner.Y < 0 ? -3.4f : 0.6f)
            );
    }

    private void LightCap(Rect area) => Fill(lighting, area, Paint.Additive(CapLight.WithAlpha(0.25f)));
}
