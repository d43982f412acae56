namespace Korvan.Game;

/// <summary>A fixed ray that hurts the player. Its parent's children 1 to 3 are its lines, and 4 and 5 its ends.</summary>
public sealed class _Sc_EnemyTurretRay : PlayerHazard
{
    protected override void OnStart()
    {
        var turret = Entity.Parent!;
        var (origin, target) = (turret[4].Position, turret[5].Position);
        foreach (var line in turret.Children[1..4])
            line.Require<LineRenderer>().SetPoints(origin, target);
        Require<EdgeCollider>().SetWorldPoints(origin, target);
        enmSource = turret.GetInParents<IEnemyHazard>()?.Attacker;
    }
}
