namespace Korvan.Engine;

/// <summary>The geometry of a <see cref="MoveDirection"/>.</summary>
public static class MoveDirections
{
    public static Vector2 Heading(this MoveDirection direction) =>
        direction switch
        {
            MoveDirection.Left => -Vector2.UnitX,
            MoveDirection.Right => Vector2.UnitX,
            MoveDirection.Up => Vector2.UnitY,
            _ => -Vector2.UnitY,
        };
}
