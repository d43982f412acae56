namespace Korvan.Engine;

/// <summary>One game's path grid, and the scan that fills it.</summary>
internal sealed class PathService : Service
{
    /// <summary>How far the centre of an open cell is from any obstacle. Half a cell, lest thin walls be missed.</summary>
    private const float Clearance = PathGrid.UsualCellSize / 2;

    private const int TurnsPerFrame = 3;

    private int turnsTaken;

    public PathService() => Finder = new PathFinder(Map);

    public LayerMask Walls { get; set; }
    public LayerMask Holes { get; set; }

    public GroundMap Map { get; private set; } = new(Vector2.Zero, 0, 0, PathGrid.UsualCellSize);
    public PathFinder Finder { get; private set; }

    /// <summary>Agents queue to refresh a plan that still serves, so that a whole wave does not search in one frame.</summary>
    public bool TakeTurn() => turnsTaken++ < TurnsPerFrame;

    protected internal override void BeginFrame() => turnsTaken = 0;

    public void Resize(Vector2 centre, int width, int height, float cellSize)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(width);
        ArgumentOutOfRangeException.ThrowIfNegative(height);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(cellSize);
        Map = new GroundMap(centre, width, height, cellSize);
        Finder = new PathFinder(Map);
    }

    /// <summary>Stamps each obstacle on the cells under it, which is far less work than a query from every cell.</summary>
    public void Scan()
    {
        Map.Clear();
        foreach (Collider collider in Physics.Service.Near(Map.Bounds.Grown(Clearance), Walls | Holes))
            Map.Stamp(collider.Outline, Clearance, Walls.Contains(collider.Entity.Layer) ? Ground.Wall : Ground.Hole);
    }
}
