namespace Korvan.Game;

/// <summary>Lists the enemies in a turret's range, and picks up to three that it can see.</summary>
public sealed class _Sc_TourelleDetection : Component
{
    public string targetTag = Tags.Enemy;
    public int targetLayer = Layers.EnemyTrigger;

    /// <summary>The tag of what blocks the line of sight.</summary>
    public string tagToDetect = Tags.Wall;
    public float laserRange;
    public LayerMask myLayerMask;

    public Entity? ennemyTarget;
    public Entity? ennemyTarget2;
    public Entity? ennemyTarget3;

    private readonly List<Entity> enemyList = [];
    private bool canMultiTarget;

    public bool ennemyInSight => enemyList.Count > 0;

    public void ManualStart()
    {
        enemyList.Clear();
        ennemyTarget = ennemyTarget2 = ennemyTarget3 = null;
        canMultiTarget = Entity.Parent!.Require<_Sc_tourelleCerveau>().tourMultiTarget;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (Counts(other.Entity) && other.Entity.Parent?.Get<_Sc_enemySpawnSteps>() is { isActive: true })
            enemyList.Add(other.Entity);
    }

    protected override void OnTriggerExit(Collider other)
    {
        var enemy = other.Entity;
        if (!enemyList.Remove(enemy))
            return;
        if (ennemyTarget == enemy)
            ennemyTarget = null;
        if (ennemyTarget2 == enemy)
            ennemyTarget2 = null;
        if (ennemyTarget3 == enemy)
            ennemyTarget3 = null;
    }

    protected override void OnFrame()
    {
        enemyList.RemoveAll(static enemy => enemy == null);
        foreach (var enemy in enemyList)
        {
            if (!IsHidden(enemy))
                Take(enemy);
            else if (enemy == ennemyTarget)
            {
                ennemyTarget = null;
                return;
            }
        }
    }

    private bool Counts(Entity touched) => touched.Tag == targetTag && touched.Layer == targetLayer;

    // A wall's own position may lie anywhere along it, so the distance is taken to where the ray meets it.
    private bool IsHidden(Entity enemy)
    {
        var hit = Physics.Ray(Position, enemy.Position - Position, laserRange, myLayerMask);
        return hit && hit.Entity.Tag == tagToDetect && hit.Distance <= Entity.DistanceTo(enemy);
    }

    private void Take(Entity enemy)
    {
        if (enemy == ennemyTarget || enemy == ennemyTarget2 || enemy == ennemyTarget3)
            return;
        if (ennemyTarget == null)
            ennemyTarget = enemy;
        else if (canMultiTarget && ennemyTarget2 == null)
            ennemyTarget2 = enemy;
        else if (canMultiTarget && ennemyTarget3 == null)
            ennemyTarget3 = enemy;
    }
}
