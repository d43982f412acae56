namespace Korvan.Engine;

/// <summary>A finger on the screen, in pixels from the bottom left; <paramref name="Delta"/> is its move in this frame.</summary>
public readonly record struct Touch(int Finger, Vector2 Position, Vector2 Delta, TouchPhase Phase)
{
    /// <summary>This is the last frame in which the touch is listed.</summary>
    public bool IsOver => Phase is TouchPhase.Ended or TouchPhase.Cancelled;
}
