/*
 * Detonates in two steps: half a second after launch it picks and marks the afflicted enemies, and
 * 1.7 seconds later it damages those still active. The room is read at launch, so moving on
 * meanwhile does not change the targets.
 */
namespace Korvan.Game;

/// <summary>Marks the afflicted enemies of the room, then blows them up.</summary>
public sealed class _Sc_detonateurLaunch : Component
{
    public float damage;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        Effects.Play(EffectTags.DetonateurStartFx, Position, parent: Entity.Parent);
        Run(Detonate(Sc_Cerveau.instance.lastTriggerSalleEnnmies));
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    private IEnumerator<Wait> Detonate(_Sc_TriggerSalleEnemies? currentRoom)
    {
        yield return Wait.Seconds(0.5f);
        // The choice is final here: an enemy afflicted later is not hit, and one that recovers
        // still is.
        var enemyToHit = AbilityHits.ActiveEnemies(currentRoom).FindAll(IsAfflicted);
        foreach (var enemy in enemyToHit)
            Effects.PlayOn(EffectTags.DetonateurEnmFx, enemy);
        yield return Wait.Seconds(1.7f);
        foreach (var enemy in enemyToHit)
        {
            if (enemy == null || !enemy.ActiveInScene)
                continue;
            Effects.Play(EffectTags.DetonateurEnmHitFx, enemy.Position);
            enemy.Require<_Sc_CharaHealthOpti>().DealDamage(Hit.Plain(damage));
        }
        // Counts the marked enemies, so the screen shakes even if none was left to hit.
        if (enemyToHit.Count > 0)
            _Sc_screenShakeTween.instance.Shake(0.25f, 5, 20, 50);
    }

    private static bool IsAfflicted(Entity enemy) =>
        enemy.Get<_Sc_CharaHealthOpti>() is { CurrentAfflictions: not Afflictions.None };
}
