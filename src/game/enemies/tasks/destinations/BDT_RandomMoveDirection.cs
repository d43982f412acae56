/*
 * Sizes the step first if asked to, then casts rays along the headings and keeps those whose hit
 * carries none of the tags. The first of them, or a random one, gives finalDestination, and the
 * index of its opposite is remembered so that, with canWalkback off, the next run leaves it out.
 * Going straight back is then a last resort. When that is not open either, the task fails, and
 * both finalDestination and the remembered index stay as they were.
 */
namespace Korvan.Game;

/// <summary>Picks an open direction to wander in. It can size its step to the room, and refuse to turn straight back.</summary>
public sealed class BDT_RandomMoveDirection : AiCondition
{
    public List<Heading> directionTable = [];
    public Shared<Vector2> finalDestination = Vector2.Zero;
    public float laserRange;
    public LayerMask myLayerMask = LayerMask.None;
    public string? tagToDetect;
    public string? tagToDetect2 = Tags.Door;
    public string? tagToDetect3 = Tags.Hole;
    public string? tagToDetect4 = Tags.Chest;
    public bool pickFirstAvailable;
    public bool canWalkback = true;

    /// <summary>Sizes the step by four rays first.</summary>
    public bool hasRandomRange;
    public float testLaserRange;
    public Entity spawnPointR = null!;
    public Entity spawnPointL = null!;
    public Entity spawnPointU = null!;
    public Entity spawnPointD = null!;
    public float maxDistance;

    /// <summary>How far short of the step the markers stand.</summary>
    public float offsetSpawnpoint;

    /// <summary>The markers that the sizing moves.</summary>
    public List<Entity> spawnpoints = [];

    private readonly List<Heading> possibleDirections = [];
    private Clearance room;
    private float midDistance;
    /// <summary>
    /// An index into directionTable, taken from directionOppose. It starts at 0, so with
    /// canWalkback off the first heading is held back until a way has been chosen.
    /// </summary>
    private int forbiddenDirection;

    protected override bool Holds()
    {
        if (hasRandomRange)
            SizeStep();
        possibleDirections.Clear();
        for (int i = 0; i < directionTable.Count; i++)
        {
            if (
                (canWalkback || i != forbiddenDirection)
                && !Look(i).HasTag(tagToDetect, tagToDetect2, tagToDetect3, tagToDetect4)
            )
                possibleDirections.Add(directionTable[i]);
        }
        // Stricter than the loop above: here the ray must meet nothing at all, whatever the tag.
        if (possibleDirections.Count == 0 && !canWalkback && !Look(forbiddenDirection))
            possibleDirections.Add(directionTable[forbiddenDirection]);
        if (possibleDirections.Count == 0)
            return false;

        var way = pickFirstAvailable ? possibleDirections[0] : Rng.Rules.Pick(possibleDirections);
        finalDestination.Value = way.destination.Position;
        forbiddenDirection = way.directionOppose;
        return true;
    }

    private RayHit Look(int direction) => Probe.Ahead(directionTable[direction].spawnPoint, laserRange, myLayerMask);

    private void SizeStep()
    {
        Clearance.Measure(ref room.Right, Probe.Ahead(spawnPointR, testLaserRange, myLayerMask));
        Clearance.Measure(ref room.Left, Probe.Ahead(spawnPointL, testLaserRange, myLayerMask));
        Clearance.Measure(ref room.Up, Probe.Ahead(spawnPointU, testLaserRange, myLayerMask));
        Clearance.Measure(ref room.Down, Probe.Ahead(spawnPointD, testLaserRange, myLayerMask));
        float vertiDistance = room.Up + room.Down;
        float horiDistance = room.Left + room.Right;
        // With 10 up, 20 down, 8 left and 8 right, the vertical span of 30 beats 16, and the step
        // is 30 / 3 = 10.
        if (vertiDistance != horiDistance)
            midDistance =
                vertiDistance > horiDistance ? StepAlong(room.Up, room.Down) : StepAlong(room.Left, room.Right);
        // Overwrites laserRange too, so the rays that Holds casts afterwards reach exactly as far
        // as the step. A laserRange set by hand therefore counts only while hasRandomRange is off.
        laserRange = midDistance = MathF.Min(midDistance, maxDistance);
        foreach (var marker in spawnpoints)
            marker.LocalPosition = new(midDistance - offsetSpawnpoint, 0);
    }

    // Half of the span from its very middle, and a third from anywhere else.
    private static float StepAlong(float one, float other) => (one + other) / (one == other ? 2 : 3);
}
