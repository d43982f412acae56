/*
 * Multiplies the walking speed and later divides by the same ratio, so SpeedRatio must be nonzero
 * and stay unchanged between the two calls.
 */
namespace Korvan.Game;

/// <summary>The prototype chip that speeds walking up.</summary>
public sealed class PuceSpeed : Component, PuceInterface
{
    public float SpeedRatio = 1.3f;
    public Sc_MovementValues sc_MovementValues = null!;

    public void UpdateStats() => sc_MovementValues.actualPlayerSpeed *= SpeedRatio;

    public void DownGradeStats() => sc_MovementValues.actualPlayerSpeed /= SpeedRatio;
}
