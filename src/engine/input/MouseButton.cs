namespace Korvan.Engine;

/// <summary>A button of the mouse.</summary>
public enum MouseButton
{
    Left,
    Middle,
    Right,
}
