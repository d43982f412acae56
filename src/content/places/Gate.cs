namespace Korvan.Content;

/// <summary>The look of one end of a passage: a frame, two leaves and a lock. It blocks nothing by itself.</summary>
public sealed class Gate : Component
{
    /// <summary>The share of the opening in which the lock turns and goes; the leaves move in the rest.</summary>
    private const float LockShare = 0.35f;

    private const float MassSpacing = 7;

    private Entity latch = null!;
    private Entity[] leaves = [];
    private Vector2 foldAxis;

    /// <summary>From 0, closed, to 1, open.</summary>
    public float Openness
    {
        get;
        set
        {
            field = value;
            float unlocked = Maths.SmoothStep(Maths.InverseLerp(0, LockShare, value));
            latch.LocalAngle = 90 * unlocked;
            latch.LocalScale = new Vector2(1 - unlocked * unlocked);
            foreach (Entity leaf in leaves)
                leaf.LocalScale =
                    Vector2.One - foldAxis * (0.94f * Maths.SmoothStep(Maths.InverseLerp(LockShare, 1, value)));
        }
    }

    /// <summary>A closed gate, to be placed on a doorway's threshold.</summary>
    /// <param name="side">The side of the room that the doorway is on.</param>
    /// <param name="boss">Only a north wall has the height for the boss's gate.</param>
    public static Gate Build(BiomeKit kit, Side side, bool boss = false)
    {
        string picture = side switch
        {
            Side.North => boss ? "door-boss" : "door",
            Side.South => "door-south",
            _ => "door-side",
        };
        var root = new Entity("Gate") { LocalScale = new Vector2(side == Side.East ? -1 : 1, 1) };
        Entity Piece(string id, SortingLayer layer)
        {
            Sprite sprite = kit[$"{picture}#{id}"];
            Entity piece = root.AddChild(id, sprite.Part!.Pivot);
            piece.Add(
                new SpriteRenderer
                {
                    Sprite = sprite,
                    SortingLayer = layer,
                    SortingOrder = layer == SortingLayer.Walls ? 2 : 0,
                    Color = layer == SortingLayer.Walls ? Color.White : Scenery.PropTint,
                }
            );
            return piece;
        }

        Piece("sill", SortingLayer.Walls);
        Gate gate = root.Add(new Gate { foldAxis = Vector2.Abs(side.Clockwise().Outward()) });
        gate.leaves = [Piece("leaf-right", SortingLayer.Background), Piece("leaf-left", SortingLayer.Background)];
        gate.latch = Piece("lock", SortingLayer.Background);

        // Whoever walks through a north gate passes behind its lintel.
        Piece("frame", side == Side.North ? SortingLayer.Midground : SortingLayer.Background);
        return gate;
    }

    /// <summary>The cracked masonry that stands in a gate's place on the way to a secret room.</summary>
    public static Entity SecretWall(BiomeKit kit, Side side)
    {
        string part = side switch
        {
            Side.North => "north",
            Side.South => "south",
            _ => "side",
        };
        var wall = new Entity("SecretWall");
        wall.Add(
            new SpriteRenderer
            {
                Sprite = kit[$"secret#{part}"],
                FlipX = side == Side.East,
                SortingLayer = SortingLayer.Walls,
                SortingOrder = 3,
            }
        );
        return wall;
    }

    /// <summary>A heap of the surroundings, which buries the stub of passage behind a secret wall.</summary>
    public static Entity Overgrowth(BiomeKit kit, Side side)
    {
        var heap = new Entity("Overgrowth");
        var masses = heap.Add(new SpriteField { SortingLayer = SortingLayer.Walls, SortingOrder = 2 });
        float cellsOut = RoomMap.WallCells(side) + (side == Side.South ? -0.3f : 0.3f);
        Vector2 middle = side.Outward() * cellsOut * RoomMap.CellSize;
        Vector2 step = side.IsNorthOrSouth() ? new(MassSpacing, 0) : new(0, -MassSpacing);
        for (int i = 0; i < 3; i++)
            masses.Add(kit[$"beyond#mass-{2 * i}"], Matrix3x2.CreateTranslation(middle + (i - 1) * step), Color.White);
        return heap;
    }
}
