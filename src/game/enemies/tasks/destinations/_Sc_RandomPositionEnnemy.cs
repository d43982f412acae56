/*
 * Offsets the character's position by a random amount along X and stores the start, the chosen X
 * and the finished point in shared variables.
 */
namespace Korvan.Game;

/// <summary>Picks a random point to the left or right of a character.</summary>
public sealed class _Sc_RandomPositionEnnemy : AiAction
{
    public Shared<Entity?> character = new();
    public Shared<Vector2> characterCurrentPosition = Vector2.Zero;
    public Shared<float> minRangeX = 0;
    public Shared<float> maxRangeX = 0;
    public Shared<float> storeResultX = 0;
    public Shared<Vector2> destination = Vector2.Zero;

    protected override void Act()
    {
        var start = characterCurrentPosition.Value = character.Value!.Position;
        // With a start X of 10 and a range of -3 to 3, the result lies between 7 and 13, and Y
        // stays that of the character.
        storeResultX.Value = start.X + Rng.Rules.Range(minRangeX.Value, maxRangeX.Value);
        destination.Value = start with { X = storeResultX.Value };
    }

    protected override void OnReset()
    {
        minRangeX.Value = maxRangeX.Value = storeResultX.Value = 0;
        destination.Value = Vector2.Zero;
    }
}
