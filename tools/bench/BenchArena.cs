namespace Korvan.Tools;

/// <summary>
/// The engine benchmark's scene as plain data: 25 rooms of 80 walls, far from the origin, with all the bodies
/// and shots crowded into the first.
/// </summary>
internal sealed class BenchArena
{
    public const float Step = 0.02f;

    public static readonly Vector2 Corner = new(3000, 3000);
    public static readonly Vector2 RoomSize = new(60, 40);

    private readonly Random random = new(1);

    public BenchArena(int shots)
    {
        for (int room = 0; room < 25; room++)
        {
            Vector2 corner = Corner + new Vector2(room % 5 * 70, room / 5 * 50);
            for (int i = 0; i < 30; i++)
                Walls.Add(new(Form.Box, corner + new Vector2(2 + i / 2 * 4, i % 2 * RoomSize.Y), new(2, 0.5f)));
            for (int i = 0; i < 20; i++)
                Walls.Add(new(Form.Box, corner + new Vector2(i % 2 * RoomSize.X, 2 + i / 2 * 4), new(0.5f, 2)));
            for (int i = 0; i < 30; i++)
                Walls.Add(
                    new(
                        (Form)(i % 3),
                        corner + Spot(margin: 4),
                        new(Between(0.5f, 1.5f), Between(0.5f, 1)),
                        Between(0, 180)
                    )
                );
        }
        for (int i = 0; i < 40; i++)
            HurtBoxes.Add(new(Form.Box, Corner + Spot(margin: 3), new(0.6f, 0.9f)));
        for (int i = 0; i < shots; i++)
        {
            float angle = Between(0, 360),
                speed = i % 50 == 0 ? 150 : Between(8, 40);
            var (form, half) = i % 5 == 0 ? (Form.Box, new Vector2(0.5f, 0.15f)) : (Form.Circle, new Vector2(0.25f));
            Shots.Add(new(form, Corner + Spot(margin: 0), half, angle, Maths.Direction(angle) * speed));
        }
    }

    /// <summary>The shape of an obstacle.</summary>
    public enum Form
    {
        Circle,
        Box,
        Edge,
    }

    public List<Piece> Walls { get; } = [];

    /// <summary>One for each body.</summary>
    public List<Piece> HurtBoxes { get; } = [];

    public List<Piece> Shots { get; } = [];

    /// <summary>A shot that leaves the room comes back in on the other side.</summary>
    public static Vector2 Fly(Vector2 position, Vector2 velocity)
    {
        position += velocity * Step;
        return new(Wrap(position.X, Corner.X, RoomSize.X), Wrap(position.Y, Corner.Y, RoomSize.Y));
    }

    /// <summary>Each shot is off for one step in this many.</summary>
    public const int RestCycle = 20;

    private static float Wrap(float value, float start, float size) =>
        value < start ? value + size
        : value > start + size ? value - size
        : value;

    private float Between(float low, float high) => low + (high - low) * random.NextSingle();

    private Vector2 Spot(float margin) =>
        new(Between(margin, RoomSize.X - margin), Between(margin, RoomSize.Y - margin));

    /// <summary>One obstacle of the arena.</summary>
    public readonly record struct Piece(
        Form Form,
        Vector2 Position,
        Vector2 Half,
        float Angle = 0,
        Vector2 Velocity = default
    );
}
