namespace Korvan.Game;

/// <summary>Nudges its object by a random amount.</summary>
public sealed class _Sc_randomPosition : Component
{
    public float xOffsetRange;
    public float yOffsetRange;

    public void setPosition() =>
        Entity.Position += new Vector2(
            Rng.Visual.Range(-xOffsetRange, xOffsetRange),
            Rng.Visual.Range(-yOffsetRange, yOffsetRange)
        );
}
