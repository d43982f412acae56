namespace Korvan.Engine;

/// <summary>A pad's button by its place: <see cref="South"/> confirms and <see cref="East"/> cancels.</summary>
public enum PadButton
{
    South,
    East,
    West,
    North,
    Back,
    Guide,
    Start,
    LeftStick,
    RightStick,
    LeftShoulder,
    RightShoulder,
    Up,
    Down,
    Left,
    Right,
}
