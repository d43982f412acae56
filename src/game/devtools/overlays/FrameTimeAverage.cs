namespace Korvan.Game;

/// <summary>A smoothed frame time, and the colour that it earns.</summary>
public struct FrameTimeAverage
{
    private const float Smoothing = 0.1f;
    private const float SlowRate = 25;

    public float deltaTime { get; private set; }

    public readonly float Rate => 1 / deltaTime;

    public readonly Color Color => Rate < SlowRate ? new(1, 0, 0) : new(0, 1, 0);

    public void Sample() => deltaTime += ((Screen.PictureInterval ?? Time.RealDelta) - deltaTime) * Smoothing;
}
