/*
 * Draws X and Y separately between their bounds and adds them to the enemy's position. The bounds
 * are signed offsets: X bounds of 3 and 8 take an enemy at 100 to somewhere from 103 to 108.
 */
namespace Korvan.Game;

/// <summary>Picks a random point in a box around the enemy.</summary>
public sealed class BDT_SetRandomDestination : AiAction
{
    public Shared<float> minDistanceX = 0;
    public Shared<float> maxDisatnceX = 0;
    public Shared<float> minDistanceY = 0;
    public Shared<float> maxDistanceY = 0;
    public Shared<Vector2> destination = Vector2.Zero;

    protected override void Act() =>
        destination.Value =
            Owner.Position
            + new Vector2(
                Rng.Rules.Range(minDistanceX.Value, maxDisatnceX.Value),
                Rng.Rules.Range(minDistanceY.Value, maxDistanceY.Value)
            );
}
