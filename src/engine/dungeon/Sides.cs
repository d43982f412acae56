namespace Korvan.Engine;

/// <summary>The geometry of the four sides.</summary>
public static class Sides
{
    public static readonly IReadOnlyList<Side> All = Enum.GetValues<Side>();

    public static Side Opposite(this Side side) => (Side)(((int)side + 2) % 4);

    public static Side Clockwise(this Side side) => (Side)(((int)side + 1) % 4);

    public static bool IsNorthOrSouth(this Side side) => side is Side.North or Side.South;

    /// <summary>The unit vector that leaves a room by this side.</summary>
    public static Vector2 Outward(this Side side) =>
        side switch
        {
            Side.North => Maths.Up,
            Side.East => Vector2.UnitX,
            Side.South => -Maths.Up,
            _ => -Vector2.UnitX,
        };
}
