namespace Korvan.Game;

/// <summary>Reaches the fixed parts of an enemy from its root.</summary>
public static class EnemyParts
{
    public static _Sc_deathType DeathHandler(this Entity enemy) =>
        enemy[EnemyLayout.DeathHandler].Require<_Sc_deathType>();

    public static BehaviourManualTick Ticker(this Entity enemy) =>
        enemy[EnemyLayout.Detection].Require<BehaviourManualTick>();

    public static _Sc_enemyHealthBar HealthBar(this Entity enemy) =>
        enemy[EnemyLayout.HealthBar].Require<_Sc_enemyHealthBar>();

    /// <summary>The object that carries the rig. A disjointed body keeps it one level down.</summary>
    public static Entity Skeleton(this Entity enemy, bool disjointed) =>
        disjointed ? enemy[EnemyLayout.Skeleton][0] : enemy[EnemyLayout.Skeleton];

    /// <summary>Switches a skeleton object's animator, rig and picture together.</summary>
    public static void ShowSkeleton(this Entity skeleton, bool shown)
    {
        if (skeleton.Get<Animator>() is { } animator)
            animator.Enabled = shown;
        if (skeleton.Get<Rig>() is { } rig)
            rig.Enabled = rig.Renderer.Enabled = shown;
    }

    /// <summary>Ends every effect that is playing below an object.</summary>
    public static void EndEffects(this Entity holder)
    {
        foreach (var effect in holder.GetAllInChildren<_Sc_ParticleManager>())
            effect.endLifeTimeNow();
    }

    public static void DeactivateChildren(this Entity parent)
    {
        for (int i = parent.ChildCount - 1; i >= 0; i--)
            parent[i].Active = false;
    }
}
