/*
 * Moves the shots of a BenchArena and counts their overlaps with walls and hurt boxes, all taken
 * as circles. The constructor files each obstacle under the grid cells it can be hit from. Step
 * then looks in a single cell for each shot.
 */
namespace Korvan.Tools;

/// <summary>The floor under the engine's time: the arena as bare circles against a fixed grid, with no solver or events.</summary>
internal sealed class BareCircles
{
    private const int CellSize = 4;
    private const int Side = 128;
    private const float LargestShot = 0.5f;

    private readonly List<(Vector2 Centre, float Radius)>?[] cells = new List<(Vector2, float)>[Side * Side];
    private readonly (Vector2 Position, Vector2 Velocity, float Radius)[] shots;
    private int step;

    public BareCircles(BenchArena arena)
    {
        shots = [.. arena.Shots.Select(shot => (shot.Position, shot.Velocity, shot.Half.X))];
        foreach (var piece in arena.Walls.Concat(arena.HurtBoxes))
        {
            // A shot looks only in the cell of its centre, so an obstacle must stand in each cell
            // from which a shot of radius up to 0.5 could touch it.
            Rect reach = new Rect(piece.Position, piece.Position).Grown(piece.Half.X + LargestShot);
            for (int y = (int)reach.Min.Y / CellSize; y <= (int)reach.Max.Y / CellSize; y++)
            for (int x = (int)reach.Min.X / CellSize; x <= (int)reach.Max.X / CellSize; x++)
                (cells[CellAt(x, y)] ??= []).Add((piece.Position, piece.Half.X));
        }
    }

    public long Overlaps { get; private set; }

    public void Step()
    {
        step++;
        for (int i = 0; i < shots.Length; i++)
        {
            ref var shot = ref shots[i];
            shot.Position = BenchArena.Fly(shot.Position, shot.Velocity);
            // A resting shot has already moved; it just skips the search.
            if (
                (i + step) % BenchArena.RestCycle == 0
                || cells[CellAt((int)shot.Position.X / CellSize, (int)shot.Position.Y / CellSize)] is not { } cell
            )
                continue;
            foreach (var (centre, radius) in cell)
                if (Vector2.DistanceSquared(centre, shot.Position) <= (radius + shot.Radius) * (radius + shot.Radius))
                    Overlaps++;
        }
    }

    /// <summary>
    /// The mask wraps the grid, which needs Side to be a power of two: x 3000 is cell 750, kept as
    /// 110. The grid spans 512 units and the arena about 340, so separate rooms do not fall
    /// together.
    /// </summary>
    private static int CellAt(int x, int y) => (y & (Side - 1)) * Side + (x & (Side - 1));
}
