namespace Korvan.Content;

public sealed partial class RoomScenery
{
    /// <summary>In cells; behind a wider wall the surroundings show.</summary>
    private const int WidestRoof = 5;

    /// <summary>The rows, from the north, in which a face's cap is beyond the daylight.</summary>
    private const int CapsInShade = 3;

    private const float CapHeight = 13.2f;

    /// <summary>How far a south wall rises over the floor behind it, so that nobody there seems to stand on its cap.</summary>
    private const float ParapetRise = 0.4f;
    private const float CapDepth = 3.2f;

    /// <summary>The round falloff is steeper than the straight one.</summary>
    private const float RoundShadowSpread = 1.1f;

    private static readonly Color CapLight = Color.Hex(0x485040);

    /// <summary>How far the feet of whoever presses against a south wall are below its far edge. Any lower, and they are beside it.</summary>
    private const float FeetDepth = 2.4f;

    private readonly Dictionary<(int Row, bool HasEnd), SpriteField> parapets = [];

    private void RaiseWalls()
    {
        PavePassages();
        Cell[] walls = [.. grid.Cells().Where(grid.IsWall)];
        Cell[] tops = [.. walls.Where(grid.IsTop)];
        foreach (Cell cell in walls)
            CastShadows(cell);
        foreach (Cell cell in tops.Where(IsRoofed))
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
            (float reach, float strength) = ShadowTowards(side);
            Shade(masonry, EdgeOf(wall, side), side, reach, strength);
            if (!grid.IsWall(wall.Towards(side.Clockwise())))
                RoundShadow(wall, side);
        }
    }

    /// <summary>A shadow one cell wide, which fades from an edge towards a side.</summary>
    private static void Shade(SpriteField field, Vector2 edge, Side side, float reach, float strength) =>
        field.Add(
            Art.Sprite("fx/fade"),
            new Rect(-HalfCell, -reach, CellSize, reach),
            new Rect(0.25f, 0.01f, 0.5f, 0.98f),
            Facing(side.Opposite(), edge),
            Ink.WithAlpha(strength)
        );

    /// <summary>Carries the shadows around a jutting corner, with a quarter of a round one.</summary>
    private void RoundShadow(Cell wall, Side side)
    {
        Side next = side.Clockwise();
        var (first, second) = (ShadowTowards(side), ShadowTowards(next));
        masonry.Add(
            Art.Sprite("fx/glow"),
            new Rect(0, 0, second.Reach * RoundShadowSpread, first.Reach * RoundShadowSpread),
            new Rect(0.5f, 0.5f, 0.5f, 0.5f),
            Facing(side, EdgeOf(wall, side) + next.Outward() * HalfCell),
            Ink.WithAlpha((first.Strength + second.Strength) / 2)
        );
    }

    private static (float Reach, float Strength) ShadowTowards(Side side) =>
        side switch
        {
            Side.South => (5.5f, 0.75f),
            Side.North => (2f, 0.5f),
            _ => (4.5f, 0.65f),
        };

    /// <summary>Wall that stands in the room or juts into it.</summary>
    private bool IsRoofed(Cell cell)
    {
        int StepsToRoom(Side side) =>
            Enumerable.Range(1, WidestRoof).FirstOrDefault(steps => IsRoom(cell.Towards(side, steps)), WidestRoof + 1);
        bool IsRoom(Cell near) => roomCells.Contains(near) && !grid.IsPassage(near);
        bool IsNarrow(Side one, Side other) => StepsToRoom(one) + StepsToRoom(other) - 1 <= WidestRoof;
        return IsNarrow(Side.West, Side.East) || (map.Contains(cell) && IsNarrow(Side.North, Side.South));
    }

    private void RaiseFace(Cell foot)
    {
        Vector2 place = EdgeOf(foot, Side.South);
        Put(masonry, Any("wall#face", 4), place);
        // Further in, the room's own light falls on the cap.
        if (foot.Row < CapsInShade)
            LightCap(Rect.Around(place + new Vector2(0, CapHeight), new Vector2(CellSize, CapDepth)));

        foreach (Side side in (Side[])[Side.West, Side.East])
            if (!grid.IsWall(foot.Towards(side)))
                Put(masonry, kit["wall#quoin"], place + side.Outward() * HalfCell, mirrored: side == Side.East);
    }

    private void Cap(Cell cell)
    {
        bool isSouthWall = !grid.IsTop(cell.Towards(Side.North));
        bool hasSouthCap =
            isSouthWall || HasElbow(cell) || (HasElbow(cell.Towards(Side.West)) && HasElbow(cell.Towards(Side.East)));
        SpriteField field = hasSouthCap ? Parapet(cell) : caps;
        if (hasSouthCap)
            field.Add(
                isSouthWall ? Any("wall#south", 3) : kit["wall#south-0"],
                Matrix3x2.CreateScale(1, 1 + ParapetRise / CellSize)
                    * Matrix3x2.CreateTranslation(EdgeOf(cell, Side.North) + ParapetRise * Maths.Up),
                Color.White
            );

        foreach (Side side in (Side[])[Side.East, Side.West])
            if (!grid.IsTop(cell.Towards(side)))
                Put(field, Any("wall#side", 3), EdgeOf(cell, side), mirrored: side == Side.West);
    }

    /// <summary>A row of south walls gives way to whoever stands against it. It is also drawn behind them, so that only a hint of their feet shows through.</summary>
    private SpriteField Parapet(Cell cell)
    {
        // A gatepost or a secret wall stands at the mouth of a passage.
        if (grid.Open.Any(doorway => doorway.Cell.Towards(doorway.Side).Offset(0, 2) == cell))
            return caps;
        bool hasEnd = EndsInRoom(cell, Side.West) || EndsInRoom(cell, Side.East);
        if (!parapets.TryGetValue((cell.Row, hasEnd), out SpriteField? row))
        {
            row = parapets[(cell.Row, hasEnd)] = Field(SortingLayer.Background, order: -1);
            SpriteField front = root.Add(row.Twin());
            float foot = hasEnd ? EdgeOf(cell, Side.North).Y - FeetDepth : EdgeOf(cell, Side.South).Y;
            (front.SortingLayer, front.SortOffset) = (SortingLayer.Midground, foot);
            front.Veil = Veils.Wall;
        }
        return row;
    }

    /// <summary>Whether somebody can stand beside the wall, at its end.</summary>
    private bool EndsInRoom(Cell wall, Side side)
    {
        while (map.Contains(wall) && grid.IsWall(wall))
            wall = wall.Towards(side);
        return map.Contains(wall) && !grid.IsPassage(wall);
    }

    private bool HasElbow(Cell cell) =>
        grid.IsTop(cell) && CornersOf(cell, grid.IsTop).Any(corner => IsElbow(cell, corner));

    /// <summary>Where a side wall comes down onto a south wall, whose cap runs on below it.</summary>
    private bool IsElbow(Cell cell, Vector2 corner) => corner.Y > 0 && grid.IsTop(cell.Towards(Side.North));

    /// <summary>A post covers any other corner at which two caps meet. A face's cap lies in the cell below the top.</summary>
    private void SetPosts(Cell cell)
    {
        foreach (Vector2 corner in CornersOf(cell, grid.IsTop).Where(corner => !IsElbow(cell, corner)))
            Put(
                corner.Y > 0 ? Parapet(cell) : caps,
                kit["wall#post"],
                map.CentreOf(cell) + new Vector2(corner.X * -0.2f, corner.Y < 0 ? -3.4f : 0.6f + ParapetRise)
            );
    }

    private void LightCap(Rect area) => Fill(lighting, area, Paint.Additive(CapLight.WithAlpha(0.25f)));
}
