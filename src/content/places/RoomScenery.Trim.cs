namespace Korvan.Content;

public sealed partial class RoomScenery
{
    /// <summary>The cells aimed at between two lamps on a side or south wall.</summary>
    private const int CellsPerLamp = 7;

    private const int TrimLooks = 3;
    private const float TrimShare = 0.55f;

    private int trimsLaid = Rng.Visual.Range(0, TrimLooks);

    /// <summary>Sets lamps and trim along the walls that show only their cap, so that every side of a room has warmth.</summary>
    private void TrimWalls()
    {
        foreach (Side side in (Side[])[Side.West, Side.East, Side.South])
        {
            Side along = side == Side.South ? Side.East : Side.South;
            bool IsRim(Cell cell) =>
                !grid.IsWall(cell)
                && grid.IsTop(cell.Towards(side))
                && (side == Side.South || grid.IsTop(cell.Towards(side).Towards(Side.North)))
                && !IsRoofed(cell.Towards(side))
                && !grid.IsNearDoorway(cell);
            foreach (Cell first in map.Cells.Where(cell => IsRim(cell) && !IsRim(cell.Towards(along.Opposite()))))
                TrimStretch(
                    [.. Enumerable.InfiniteSequence(0, 1).Select(i => first.Towards(along, i)).TakeWhile(IsRim)],
                    side
                );
        }
    }

    /// <param name="stretch">The cells inside the room that the wall runs along.</param>
    private void TrimStretch(Cell[] stretch, Side side)
    {
        int lamps = (stretch.Length + CellsPerLamp - 3) / CellsPerLamp;
        int[] lit = [.. Enumerable.Range(0, lamps).Select(i => (2 * i + 1) * stretch.Length / (2 * lamps))];
        foreach (int i in lit)
            SetWallLamp(stretch[i], side);

        // A piece lies over two cells.
        for (int i = 0; i + 1 < stretch.Length; i++)
        {
            bool underFlame = side != Side.South && lit.Contains(i + 2);
            if (lit.Contains(i) || lit.Contains(i + 1) || underFlame || !Chance(TrimShare))
                continue;
            Vector2 edge = (EdgeOf(stretch[i], side) + EdgeOf(stretch[i + 1], side)) / 2;
            Sprite Trim(int first) => kit[$"wall-trim#trim-{first + trimsLaid++ % TrimLooks}"];
            if (side == Side.South)
                Put(Parapet(stretch[i].Towards(side)), Trim(0), edge + (ParapetRise - 1.6f) * Maths.Up, Chance(0.5f));
            else
                Put(caps, Trim(TrimLooks), edge + 2.8f * side.Outward(), mirrored: side == Side.East);
            i += 2;
        }
    }

    private void SetWallLamp(Cell inside, Side side)
    {
        Cell wall = inside.Towards(side);
        Vector2 middle = map.CentreOf(wall);
        if (side != Side.South)
        {
            Put(caps, kit["wall#post"], middle);
            root.AddChild(Scenery.WallLamp(kit, middle - 5 * side.Outward(), 5 * side.Outward() + 2.6f * Maths.Up));
            return;
        }

        // It hangs on the outer face, its flame below the edge, where it hides nobody, and lights the floor over the wall.
        Put(Parapet(wall), kit["wall#post"], middle + (0.4f + ParapetRise) * Maths.Up);
        var lamp = root.AddChild(Scenery.WallLamp(kit, middle + 4 * Maths.Up, -5.4f * Maths.Up))
            .Require<SortingGroup>();
        (lamp.SortingLayer, lamp.SortOffset) = (SortingLayer.Midground, -2 * CellSize);
    }
}
