namespace Korvan.Engine;

/// <summary>What a particle was born with; everything else follows from its age.</summary>
internal record struct Particle(
    float Age,
    float Lifetime,
    Matrix3x2 Origin,
    Vector2 Start,
    Vector2 Velocity,
    float Size,
    float Angle,
    float Spin
)
{
    /// <summary>The share of its life that has passed.</summary>
    public readonly float Life => Math.Min(1, Age / Lifetime);
}
