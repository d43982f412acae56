/*
 * Casts one ray per heading; when the hit carries one of the tags, it stores the hit's distance
 * from the enemy and moves the heading's marker there. Headings at minimumDistance or more go into
 * a random draw, and when there are none, Longest chooses by stored distance. Distances and
 * markers outlive a run, so a ray without a suitable hit leaves the heading with its last
 * measurement.
 */
namespace Korvan.Game;

/// <summary>Picks a point by a far wall, or failing that by the farthest. Each destination hangs from a marker that is put on the wall.</summary>
public sealed class BDT_PickFarDestination : AiAction
{
    public List<Heading> directionTable = [];
    public Shared<Vector2> finalDestination = Vector2.Zero;
    public float laserRange;
    public float minimumDistance = 20;
    public LayerMask myLayerMask = LayerMask.None;
    public string? tagToDetect;
    public string? tagToDetect2 = Tags.Door;
    public string? tagToDetect3 = Tags.Hole;
    public string? tagToDetect4 = Tags.Chest;
    public string? tagToDetect5 = Tags.Chest;

    private readonly List<Heading> randomTransformList = [];
    private float[] hitDistance = [];
    private int forbiddenDirection = 10;
    private int lastDirection;

    /// <summary>
    /// Sized once and matched to directionTable by index, so a heading added to the table later
    /// would fall outside it.
    /// </summary>
    protected override void OnAwake() => hitDistance = new float[directionTable.Count];

    protected override void Act()
    {
        randomTransformList.Clear();
        for (int i = 0; i < directionTable.Count; i++)
        {
            var way = directionTable[i];
            var hit = Probe.Ahead(way.spawnPoint, laserRange, myLayerMask);
            if (hit.HasTag(tagToDetect, tagToDetect2, tagToDetect3, tagToDetect4, tagToDetect5))
            {
                hitDistance[i] = Vector2.Distance(Owner.Position, hit.Point);
                way.destination.Parent!.Position = hit.Point;
            }
            // With the default minimum of 20, stored distances of 12, 20 and 35 put the last two
            // in the draw.
            if (hitDistance[i] >= minimumDistance)
                randomTransformList.Add(way);
        }
        finalDestination.Value = (randomTransformList.Count > 0 ? Rng.Rules.Pick(randomTransformList) : Longest())
            .destination
            .Position;
    }

    private Heading Longest()
    {
        float best = 0;
        for (int i = 0; i < directionTable.Count; i++)
        {
            if ((i != lastDirection || i != forbiddenDirection) && hitDistance[i] >= best)
                (lastDirection, forbiddenDirection, best) = (i, directionTable[i].directionOppose, hitDistance[i]);
        }
        return directionTable[lastDirection];
    }
}
