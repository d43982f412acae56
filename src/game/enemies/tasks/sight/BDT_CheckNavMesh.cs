/*
 * Succeeds when PathGrid reports no block between the character and the target, and leaves the
 * opposite answer in blocked for other readers.
 */
namespace Korvan.Game;

/// <summary>Whether a character can walk straight to a point.</summary>
public sealed class BDT_CheckNavMesh : AiCondition
{
    public Shared<Entity?> character = new();
    public Shared<Vector2> characterCurrentPosition = Vector2.Zero;
    public Shared<Vector2> targetPosition = Vector2.Zero;
    public Shared<bool> blocked = false;

    protected override bool Holds()
    {
        // Read anew at each check, so the test starts from where the character stands now;
        // character must hold an entity.
        characterCurrentPosition.Value = character.Value!.Position;
        blocked.Value = PathGrid.IsBlocked(characterCurrentPosition.Value, targetPosition.Value);
        return !blocked.Value;
    }
}
