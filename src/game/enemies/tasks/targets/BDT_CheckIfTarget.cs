namespace Korvan.Game;

/// <summary>Takes the enemy that the owner's detector has noticed as the target.</summary>
public sealed class BDT_CheckIfTarget : AiCondition
{
    public Shared<Entity?> targetToChase = new();

    protected override bool Holds()
    {
        var _detectEnemy = Owner[EnemyLayout.Skeleton].Require<_Sc_DetectEnemiesCol>();
        if (_detectEnemy.ennemyDetected)
            targetToChase.Value = _detectEnemy.enemyTarget;
        return _detectEnemy.ennemyDetected;
    }
}
