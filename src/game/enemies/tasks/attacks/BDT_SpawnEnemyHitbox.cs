/*
 * Places the named effect on the target, arms it when it carries a _Sc_EnemyAttackHitBox, and
 * shares it through storedHitBox.
 */
namespace Korvan.Game;

/// <summary>Places a pooled hit box on a target and arms it.</summary>
public sealed class BDT_SpawnEnemyHitbox : AiAction
{
    public Shared<Entity?> target = new();
    public string objectToSpawn = Effects.None;
    public Shared<Entity?> storedHitBox = new();
    public bool getRotation;
    public bool isLastOfSerie;

    protected override void Act()
    {
        // With no target or no usable name, storedHitBox keeps its earlier value and the task
        // still succeeds.
        if (target.Value is not { } aimed || !Effects.IsNamed(objectToSpawn))
            return;
        if (Effects.Place(objectToSpawn, aimed.Position, getRotation ? aimed.Angle : null) is not { } hitBox)
            return;
        hitBox.Get<_Sc_EnemyAttackHitBox>()?.manualStart(Health, aimed, isLastOfSerie);
        storedHitBox.Value = hitBox;
    }
}
