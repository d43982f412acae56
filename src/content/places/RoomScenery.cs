namespace Korvan.Content;

/// <summary>Builds all that is seen of a room: floor, holes, walls, furniture, lights and dressing. None of it collides.</summary>
public sealed partial class RoomScenery
{
    private const float CellSize = RoomMap.CellSize;
    private const float HalfCell = CellSize / 2;

    /// <summary>What the camera clears to.</summary>
    public static readonly Color Void = Color.Hex(0x0e0d1c);
    private static readonly Color Ink = Color.Hex(0x0c0c22);

    private readonly RoomPlan plan;
    private readonly RoomMap map;
    private readonly BiomeKit kit;
    private readonly RoomGrid grid;
    private readonly Action<Vector2>? fillNiche;
    private readonly RandomSource random = Rng.Visual;
    private readonly Entity root = new("Scenery");
    private readonly SpriteField floor;
    private readonly SpriteField masonry;
    private readonly SpriteField lighting;

    /// <summary>The tops of the side walls. They are not lit, or a lamp that stands on one would bleach it.</summary>
    private readonly SpriteField caps;

    /// <summary>The ground that is paved.</summary>
    private readonly IReadOnlyList<Rect> paved;

    /// <summary>The cells in which the room's floor and its walls' faces are seen.</summary>
    private readonly HashSet<Cell> roomCells;

    private RoomScenery(RoomPlan plan, IReadOnlyList<Doorway> open, Action<Vector2>? fillNiche)
    {
        (this.plan, map, kit, this.fillNiche) = (plan, plan.Map, plan.Kit, fillNiche);
        grid = new RoomGrid(map, open);
        paved = map.Rectangles(map.Cells.Where(cell => map.TerrainAt(cell) is Terrain.Floor or Terrain.LowWall));
        roomCells = [.. grid.Cells().Where(cell => !grid.IsTop(cell))];
        floor = Field(SortingLayer.Floor);
        masonry = Field(SortingLayer.Walls, order: 1);
        caps = Field(SortingLayer.Background, order: -1);
        lighting = Field(SortingLayer.Light);
    }

    /// <summary>The dressing differs from call to call, and never draws on the rules' random numbers.</summary>
    /// <param name="open">The doorways that lead somewhere; the others stay wall.</param>
    /// <param name="fillNiche">Stands something on the ledge of a niche in the north wall; without it there is none.</param>
    public static Entity Build(RoomPlan plan, IReadOnlyList<Doorway> open, Action<Vector2>? fillNiche = null)
    {
        var scenery = new RoomScenery(plan, open, fillNiche);
        scenery.Surround();
        scenery.LayFloor();
        scenery.LayBorder();
        scenery.LayCentrepiece();
        scenery.ScatterGrowth();
        scenery.DigHoles();
        scenery.RaiseWalls();
        scenery.DressWalls();
        scenery.TrimWalls();
        scenery.Furnish();
        scenery.SetLowWalls();
        scenery.LetLightIn();
        return scenery.root;
    }

    private static void Put(
        SpriteField field,
        Sprite sprite,
        Vector2 place,
        bool mirrored = false,
        float scale = 1,
        Color? tint = null
    ) => field.Add(sprite, Pose(place, mirrored, scale), tint ?? Color.White);

    private static Matrix3x2 Pose(Vector2 place, bool mirrored = false, float scale = 1) =>
        Matrix3x2.CreateScale(mirrored ? -scale : scale, scale) * Matrix3x2.CreateTranslation(place);

    private static void Fill(SpriteField field, Rect area, Paint paint, Sprite? sprite = null) =>
        field.Add(sprite ?? Art.White, area, DrawList.Whole, Matrix3x2.Identity, paint);

    /// <summary>The pose that turns a picture's top towards a side.</summary>
    private static Matrix3x2 Facing(Side side, Vector2 place) =>
        Matrix3x2.CreateRotation(-(int)side * MathF.PI / 2) * Matrix3x2.CreateTranslation(place);

    private SpriteField Field(SortingLayer layer, int order = 0) =>
        root.Add(new SpriteField { SortingLayer = layer, SortingOrder = order });

    private Vector2 EdgeOf(Cell cell, Side side) => map.CentreOf(cell) + side.Outward() * HalfCell;

    private bool Chance(float share) => random.Value < share;

    /// <summary>One of the numbered parts "name-0", "name-1" and so on.</summary>
    private Sprite Any(string name, int count) => kit[$"{name}-{random.Range(0, count)}"];
}
