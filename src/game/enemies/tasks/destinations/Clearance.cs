namespace Korvan.Game;

/// <summary>The free distance to each side of an enemy. A ray that meets nothing leaves its side as last measured.</summary>
public struct Clearance
{
    public float Right;
    public float Left;
    public float Up;
    public float Down;

    public static void Measure(ref float side, RayHit hit)
    {
        if (hit)
            side = hit.Distance;
    }
}
