namespace Korvan.Content;

/// <summary>Divides a map's low walls into the pieces of furniture that show them.</summary>
public static class LowWalls
{
    private const int LongestPiece = 3;

    /// <summary>From the south edge of a piece to the point that it sorts by.</summary>
    private const float FootInset = 1.3f;

    /// <summary>How far the pictures reach over the far edge of their cells.</summary>
    private const float Rise = 2;

    /// <summary>Up to three cells wide, or two deep.</summary>
    public static IEnumerable<Rect> Pieces(RoomMap map)
    {
        var left = map.Cells.Where(cell => map.TerrainAt(cell) == Terrain.LowWall).ToList();
        while (left.Count > 0)
        {
            Cell first = left[0];
            int width = 1;
            while (width < LongestPiece && left.Contains(first.Towards(Side.East, width)))
                width++;
            Cell below = first.Towards(Side.South);
            Cell last = width == 1 && left.Contains(below) ? below : first.Towards(Side.East, width - 1);
            left.RemoveAll(Cell.Block(first, last).Contains);
            yield return map.Area(first, last);
        }
    }

    /// <summary>What the tallest of its looks covers.</summary>
    public static Rect PictureOf(Rect piece) => new(piece.Min, piece.Max + Rise * Maths.Up);

    public static Vector2 FootOf(Rect piece) => new(piece.Centre.X, piece.Min.Y + FootInset);
}
