namespace Korvan.Engine;

/// <summary>The grid of ground, holes and walls that agents find their way over. Before a scan, all is open ground.</summary>
public static class PathGrid
{
    public const float UsualCellSize = 2.5f;

    internal static PathService Service => World.Service<PathService>();

    /// <summary>The layers whose colliders stop every agent.</summary>
    public static LayerMask Walls
    {
        get => Service.Walls;
        set => Service.Walls = value;
    }

    /// <summary>The layers whose colliders stop all but flyers.</summary>
    public static LayerMask Holes
    {
        get => Service.Holes;
        set => Service.Holes = value;
    }

    /// <summary>Lays out a new grid of so many cells around a centre. It is open ground until scanned.</summary>
    public static void Resize(Vector2 centre, int width, int height, float cellSize = UsualCellSize) =>
        Service.Resize(centre, width, height, cellSize);

    /// <summary>Reads the whole grid from the colliders that are switched on now.</summary>
    public static void Scan() => Service.Scan();

    /// <summary>Whether a point is on a cell that can be stood on. Beyond the grid, all can.</summary>
    public static bool IsOpen(Vector2 point, bool flying = false) => Service.Map.IsOpen(point, flying);

    /// <summary>The point itself if it is open, or else the nearest open one within a few dozen cells.</summary>
    public static Vector2 NearestOpen(Vector2 point, bool flying = false) => Service.Map.NearestOpen(point, flying);

    /// <summary>The navigation ray: whether the straight way between two points is interrupted.</summary>
    public static bool IsBlocked(Vector2 from, Vector2 to, bool flying = false) =>
        Service.Map.IsBlocked(NearestOpen(from, flying), to, flying);

    /// <summary>
    /// Refills a list with the corners of a short way, without its start. When the goal cannot be reached the way
    /// ends as near to it as it can, and the result is false.
    /// </summary>
    public static bool FindPath(Vector2 from, Vector2 to, List<Vector2> corners, bool flying = false) =>
        Service.Finder.Find(from, to, flying, corners);
}
