namespace Korvan.Game;

/// <summary>The kind of device in the player's hands.</summary>
public enum ContolsType
{
    Touch,
    Keyboard,
    JoystickPS,
    JoystickXBOX,
    DefaultGamepad,
}
