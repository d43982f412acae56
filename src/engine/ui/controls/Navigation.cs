namespace Korvan.Engine;

/// <summary>How the focus reaches and leaves a control.</summary>
public enum Navigation
{
    /// <summary>To the nearest control in the direction, unless a neighbour is named.</summary>
    Automatic,

    /// <summary>Only to the neighbours that are named.</summary>
    Explicit,

    /// <summary>Never: the control is for the pointer, or is selected from code.</summary>
    None,
}
