namespace Korvan.Content;

public sealed partial class RoomScenery
{
    /// <summary>How far the walls shade the land below them.</summary>
    private const float DropShadow = 5;

    private const float DropShadowStrength = 0.7f;

    /// <summary>How far a side wall's shadow runs on past it, to the foot of the footings.</summary>
    private const float ShadowTail = 7;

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
            {
                Vector2 edge = EdgeOf(cell, side) - side.Outward() * 0.5f - 2 * Maths.Up;
                Shade(footings, edge, side, DropShadow, DropShadowStrength);
                foreach (Side end in (Side[])[Side.North, Side.South])
                    if (!built.Contains(cell.Towards(end)))
                        EndShade(footings, edge + end.Outward() * HalfCell, side, end);
            }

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

    /// <summary>Rounds off the shadow beside a wall, which would end in a hard line.</summary>
    private static void EndShade(SpriteField field, Vector2 corner, Side side, Side end)
    {
        Vector2 far = corner + side.Outward() * DropShadow * RoundShadowSpread + end.Outward() * ShadowTail;
        field.Add(
            Art.Sprite("fx/glow"),
            Rect.Between(corner, far),
            new Rect(side == Side.West ? 0 : 0.5f, end == Side.South ? 0 : 0.5f, 0.5f, 0.5f),
            Matrix3x2.Identity,
            Ink.WithAlpha(DropShadowStrength)
        );
    }
}
