namespace Korvan.Content;

public sealed partial class RoomScenery
{
    /// <summary>How far the walls shade the land below them.</summary>
    private const float DropShadow = 5;

    /// <summary>One in this many footings has an arch, a spout or a window.</summary>
    private const int FootingRhythm = 4;

    /// <summary>Stands the room over its surroundings, on footings that show below the south walls.</summary>
    private void Surround()
    {
        Cell[] covering = [.. roomCells, .. grid.Cells().Where(cell => grid.IsTop(cell) && IsRoofed(cell))];
        root.Add(new Landscape.Plot(kit, [.. map.Rectangles(covering)]));

        // Side and south walls stand in the cells next to the room's.
        HashSet<Cell> built = [.. covering.SelectMany(cell => Cell.Block(cell.Offset(-1, 0), cell.Offset(1, 1)))];
        Cell[] rim = [.. grid.Cells().Where(built.Contains)];
        SpriteField footings = Field(SortingLayer.Floor, Landscape.FootingOrder);
        foreach (Cell cell in rim)
        foreach (Side side in (Side[])[Side.West, Side.East])
            if (!built.Contains(cell.Towards(side)))
                Shade(footings, EdgeOf(cell, side) - side.Outward() * 0.5f - 2 * Maths.Up, side, DropShadow, 0.7f);

        foreach (Cell cell in rim.Where(cell => !built.Contains(cell.Towards(Side.South))))
        {
            bool isEnd = !built.Contains(cell.Towards(Side.West)) || !built.Contains(cell.Towards(Side.East));
            int look =
                isEnd ? 1
                : cell.Column % FootingRhythm == 0 ? 2 + (cell.Column / FootingRhythm & 1)
                : Math.Abs(cell.Column) % FootingRhythm == 2 ? 1
                : 0;
            footings.Add(kit[$"beyond-footing#footing-{look}"], Pose(EdgeOf(cell, Side.South)), kit.Hazed);
        }
    }
}
