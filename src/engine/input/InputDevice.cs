namespace Korvan.Engine;

/// <summary>A kind of thing that the player plays with.</summary>
public enum InputDevice
{
    Keyboard,
    Mouse,
    Pad,
    Touch,
}
