namespace Korvan.Engine;

/// <summary>A step through a menu.</summary>
public enum MoveDirection
{
    Left,
    Right,
    Up,
    Down,
}
