/*
 * Keeps a list of the enemies inside through trigger entries and exits, and a cycle begun by
 * Activation strikes all of them once per interval. Activation empties the list and replaces any
 * running cycle, so strikes never overlap.
 */
namespace Korvan.Game;

/// <summary>Strikes every enemy inside it with lightning, at a steady rate.</summary>
public sealed class _Sc_ThunderOrb : Component
{
    public float lightningInterval = 1;
    public float baseDamages = 10;

    private bool canRun;
    private readonly List<_Sc_CharaHealthOpti> enemyList = [];

    public void Activation()
    {
        enemyList.Clear();
        canRun = true;
        StopAll();
        Run(Cycle());
    }

    protected override void OnTriggerEnter(Collider other)
    {
        // An enemy with several hurt boxes is listed once and takes a single strike per cycle.
        if (EnemyOf(other) is { } enemy && !enemyList.Contains(enemy))
            enemyList.Add(enemy);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (EnemyOf(other) is { } enemy)
            enemyList.Remove(enemy);
    }

    private static _Sc_CharaHealthOpti? EnemyOf(Collider other) =>
        AbilityHits.IsHurtBox(other) && other.Entity.Tag == Tags.Enemy ? AbilityHits.HealthOf(other) : null;

    private IEnumerator<Wait> Cycle()
    {
        while (canRun)
        {
            // The wait comes first, so the first strike falls one full interval after activation.
            yield return Wait.Seconds(lightningInterval);
            // A kill takes the enemy off the list, so the strike goes through a copy.
            var struck = enemyList.FindAll(enemy => enemy != null);
            struck.ForEach(Strike);
            if (struck.Count > 0)
                _Sc_screenShakeTween.instance.Shake(0.1f, 0.3f, 10);
        }
    }

    private void Strike(_Sc_CharaHealthOpti enemy)
    {
        var target = enemy.personalMark != null ? enemy.personalMark : enemy.Entity;
        // The arc is only for show: if it can't be placed, the shock and damage still follow.
        Effects
            .Place(EffectTags.ThunderOrbArc, Position)
            ?.Get<_Sc_PassifE028EclairShape>()
            ?.manualStart(Entity, target);
        enemy.Electrochoc();
        enemy.DealDamage(Hit.Plain(baseDamages));
    }
}
