namespace Korvan.Engine;

/// <summary>A shock wave that bends the main camera's picture around its object. Scale the object to spread it.</summary>
public sealed class DistortionRing : Component
{
    /// <summary>The radius at a scale of 1.</summary>
    public float Radius { get; set; } = 1;

    /// <summary>The width of the wave, as a fraction of its radius.</summary>
    public float Thickness { get; set; } = 0.3f;

    /// <summary>How far the picture is pushed at the crest, in world units.</summary>
    public float Strength { get; set; } = 1.2f;

    public float WorldRadius => Radius * MathF.Abs(Entity.Scale.X);
}
