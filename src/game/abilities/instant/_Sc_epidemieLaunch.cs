/*
 * Plays the effects at launch and marks the room's active enemies, then hurts and poisons them 0.8
 * seconds later. The room is fixed at launch, but its enemies are looked up twice.
 */
namespace Korvan.Game;

/// <summary>Hurts and poisons every enemy of the room.</summary>
public sealed class _Sc_epidemieLaunch : Component
{
    public _Sc_simpleAudioEvent? epidemieSound;

    public float damage;
    public float dotDamage;
    public float dotDuration;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        Run(Spread(Sc_Cerveau.instance.lastTriggerSalleEnnmies));
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
        _Sc_screenShakeTween.instance.Shake(0.5f, 2, 20, 50);
        Effects.Play(EffectTags.EpidemiePlayerFx, Position, parent: Entity.Parent);
        epidemieSound.PlayAt(Position);
    }

    private IEnumerator<Wait> Spread(_Sc_TriggerSalleEnemies? currentRoom)
    {
        foreach (var enemy in AbilityHits.ActiveEnemies(currentRoom))
            Effects.PlayOn(EffectTags.EpidemieEnmFx, enemy);
        yield return Wait.Seconds(0.8f);
        // Asks again instead of keeping the first list, so enemies gone by now are left out, and
        // one that became active during the wait is poisoned without having been marked.
        foreach (var enemy in AbilityHits.ActiveEnemies(currentRoom))
        {
            _Sc_screenShakeTween.instance.Shake(0.25f, 3.5f, 20, 50);
            enemy
                .Get<_Sc_CharaHealthOpti>()
                ?.DealDamage(
                    Hit.Plain(damage) with
                    {
                        isDot = true,
                        dotDamages = dotDamage,
                        dotDuration = dotDuration,
                    }
                );
        }
    }
}
