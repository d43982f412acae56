namespace Korvan.Game;

/// <summary>A trigger that notices the first active enemy to enter it, and keeps it until it is destroyed.</summary>
public sealed class _Sc_DetectEnemiesCol : Component
{
    public string targetTag = Tags.Enemy;
    public int targetLayer = Layers.EnemyTrigger;
    public bool ennemyDetected;
    public Entity? enemyTarget;

    protected override void OnTriggerEnter(Collider other)
    {
        if (enemyTarget == null)
            ennemyDetected = false;
        var seen = other.Entity;
        if (ennemyDetected || seen.Tag != targetTag || seen.Layer != targetLayer)
            return;
        if (seen.Parent?.Get<_Sc_enemySpawnSteps>() is { isActive: true })
            (ennemyDetected, enemyTarget) = (true, seen);
    }
}
