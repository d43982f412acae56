namespace Korvan.Engine;

/// <summary>What a control shows of itself.</summary>
public enum ControlState
{
    Normal,

    /// <summary>Under the pointer, or holding the focus.</summary>
    Highlighted,
    Pressed,
    Disabled,
}
