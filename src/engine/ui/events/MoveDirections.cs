namespace Korvan.Engine;

/// <summary>The geometry of a <see cref="MoveDirection"/>.</summary>
public static class MoveDirections
{
    public static Vector2 Heading(this MoveDirection direction) =>
        direction switch
        {
            MoveDirection.Left => -Vector2.UnitX,
            MoveDirection.Right => Vector2.UnitX,
            MoveDirection.Up => Maths.Up,
            _ => -Maths.Up,
        };
}
