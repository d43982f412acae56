namespace Korvan.Content;

/// <summary>The look of one end of a passage: a frame, two leaves and a lock. It blocks nothing by itself.</summary>
public sealed class Gate : Component
{
    /// <summary>The share of the opening in which the lock turns and goes; the leaves move in the rest.</summary>
    private const float LockShare = 0.35f;

    private const float MassSpacing = 7;

    // From the threshold: just in front of the wall that each stands in
    private const float SouthFoot = -RoomMap.CellSize - 0.5f;
    private const float SidePostFoot = SouthFoot - Doorway.Width / 2;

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
        Entity Piece(Entity parent, string id, SortingLayer layer)
        {
            Sprite sprite = kit[$"{picture}#{id}"];
            Entity piece = parent.AddChild(id, sprite.Part!.Pivot);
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

        Piece(root, "sill", SortingLayer.Walls);
        Gate gate = root.Add(new Gate { foldAxis = Vector2.Abs(side.Clockwise().Outward()) });
        Entity standing = root.AddChild("Standing");
        gate.leaves =
        [
            Piece(standing, "leaf-right", SortingLayer.Background),
            Piece(standing, "leaf-left", SortingLayer.Background),
        ];
        gate.latch = Piece(standing, "lock", SortingLayer.Background);

        // Whoever walks through a north gate passes behind its lintel, and all of a south gate is in front of the room.
        if (side.IsNorthOrSouth())
            Piece(standing, "frame", side == Side.North ? SortingLayer.Midground : SortingLayer.Background);
        else
            AddPosts(root, kit[$"{picture}#frame"]);
        if (side == Side.South)
            standing.Add(new SortingGroup { SortOffset = SouthFoot });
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
                SortingLayer = side == Side.South ? SortingLayer.Midground : SortingLayer.Walls,
                SortingOrder = side == Side.South ? 0 : 3,
                SortOffset = SouthFoot,
            }
        );
        return wall;
    }

    /// <summary>A heap of the surroundings, which buries the stub of passage behind a secret wall.</summary>
    public static Entity Overgrowth(BiomeKit kit, Side side)
    {
        var heap = new Entity("Overgrowth");
        float cellsOut = RoomMap.WallCells(side) + (side.IsNorthOrSouth() ? 0 : 0.5f);
        Vector2 middle = side.Outward() * cellsOut * RoomMap.CellSize - Maths.Up * (side == Side.South ? 6 : 4);
        Vector2 step = side.IsNorthOrSouth() ? new(MassSpacing, 0) : new(0, -MassSpacing);
        int first = side.IsNorthOrSouth() ? -1 : -3;

        // Beside a room it must also cover the passage's south wall, which sorts among the actors.
        var masses = heap.Add(
            side.IsNorthOrSouth()
                ? new SpriteField { SortingLayer = SortingLayer.Background }
                : new SpriteField { SortingLayer = SortingLayer.Midground, SortOffset = SidePostFoot }
        );
        for (int i = first; i <= 1; i++)
            masses.Add(kit[$"beyond#mass-{i & 1}"], Matrix3x2.CreateTranslation(middle + i * step), kit.Hazed);
        return heap;
    }

    /// <summary>A side gate's frame is one picture of two posts, of which the lower stands in front of whoever passes.</summary>
    private static void AddPosts(Entity gate, Sprite frame)
    {
        var half = new Vector2(frame.Size.X, frame.Size.Y / 2);
        for (int i = 0; i < 2; i++)
        {
            Vector2 corner = frame.Bounds.Min + new Vector2(0, i * half.Y);
            gate.Add(
                    new SpriteField
                    {
                        SortingLayer = i == 0 ? SortingLayer.Midground : SortingLayer.Background,
                        SortOffset = SidePostFoot,
                    }
                )
                .Add(frame, new(corner, corner + half), new(0, i / 2f, 1, 0.5f), Matrix3x2.Identity, Scenery.PropTint);
        }
    }
}
