namespace Korvan.Game;

/// <summary>Takes the enemy that the owner's detector has noticed as the target.</summary>
public sealed class BDT_CheckIfTarget : AiCondition
{
    public Shared<Entity?> targetToChase = new();

    protected override bool Holds()
    {
        var detector = Owner[EnemyLayout.Skeleton].Require<_Sc_DetectEnemiesCol>();
        if (detector.ennemyDetected)
            targetToChase.Value = detector.enemyTarget;
        return detector.ennemyDetected;
    }
}
