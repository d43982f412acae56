/*
 * Measures the clearance on four sides of the ruler, turns the mean into a step, and puts the
 * headings' destinations at that step. Headings whose ray meets nothing stay in a random draw, and
 * the winner's world position goes to finalDestination. With none left the task fails and
 * finalDestination is unchanged.
 */
namespace Korvan.Game;

/// <summary>Picks a direction with nothing at all in the way, at a step of the mean clearance around the enemy.</summary>
public sealed class BDT_PickARandomDestination : AiCondition
{
    public List<Heading> directionTable = [];
    public Shared<Vector2> finalDestination = Vector2.Zero;
    public LayerMask myLayerMask = LayerMask.None;

    /// <summary>Where the clearance is measured from; the skeleton by default.</summary>
    public Entity rulerSpawnpoint = null!;
    public float rulerlaserRange;
    public float maximumDistance = 20;

    private readonly List<Heading> possibleDirections = [];
    private Clearance room;

    protected override void OnAwake() => rulerSpawnpoint ??= Owner[EnemyLayout.Skeleton];

    protected override bool Holds()
    {
        Measure(ref room.Right, rulerSpawnpoint.Right);
        Measure(ref room.Left, -rulerSpawnpoint.Right);
        Measure(ref room.Up, rulerSpawnpoint.Up);
        Measure(ref room.Down, -rulerSpawnpoint.Up);
        // Sides of 10, 30, 20 and 40 have a mean of 25, which the default maximumDistance caps at
        // 20.
        float medianDistance = MathF.Min((room.Right + room.Left + room.Up + room.Down) / 4, maximumDistance);

        possibleDirections.Clear();
        foreach (var way in directionTable)
        {
            way.destination.LocalPosition = new(medianDistance, 0);
            // The ray is only as long as the step, so a wall beyond the destination does not rule
            // the way out.
            if (!Probe.Ahead(way.spawnPoint, medianDistance, myLayerMask))
                possibleDirections.Add(way);
        }
        if (possibleDirections.Count == 0)
            return false;
        finalDestination.Value = Rng.Rules.Pick(possibleDirections).destination.Position;
        return true;
    }

    private void Measure(ref float side, Vector2 direction) =>
        Clearance.Measure(ref side, Physics.Ray(rulerSpawnpoint.Position, direction, rulerlaserRange, myLayerMask));
}
