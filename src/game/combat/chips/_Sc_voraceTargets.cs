namespace Korvan.Game;

/// <summary>The living enemies, minions and turrets too, which hunters and homing shots seek.</summary>
public sealed class _Sc_voraceTargets : Singleton<_Sc_voraceTargets>
{
    public readonly List<_Sc_CharaHealthOpti> enemies = [];

    /// <summary>An enemy this near, or nearer, is passed over.</summary>
    public float minimumDistance = 5;

    public void addTarget(_Sc_CharaHealthOpti newTarget, bool add) => enemies.SetListed(newTarget, add);

    /// <summary>The nearest allowed enemy; of equals, the latest.</summary>
    public _Sc_CharaHealthOpti? getVoraceTarget(Entity origin, List<_Sc_CharaHealthOpti> impossibleTargets)
    {
        _Sc_CharaHealthOpti? nearest = null;
        float least = float.MaxValue;
        foreach (var enemy in enemies)
        {
            float gap = origin.DistanceTo(enemy.Entity);
            if (gap <= least && gap > minimumDistance && !impossibleTargets.Contains(enemy))
                (nearest, least) = (enemy, gap);
        }
        return nearest;
    }
}
