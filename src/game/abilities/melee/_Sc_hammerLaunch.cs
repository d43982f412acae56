/*
 * A swing starts in launch, which plays the wind-up effects, schedules Stomp and spends a use
 * before any blow has landed. WindUpSeconds later, Stomp shakes the screen and places a damage
 * area, which it loads with this component's damage values.
 */
namespace Korvan.Game;

/// <summary>Winds a hammer up beside the player and brings it down.</summary>
public sealed class _Sc_hammerLaunch : Component
{
    public const float WindUpSeconds = 1.25f;

    public Entity spawnpoint = null!;
    public _Sc_simpleAudioEvent? marteauLaunchSound;
    public _Sc_simpleAudioEvent? marteauStompSound;

    public float damage = 50;
    public float damageBonus = 2;
    public float hpLimit = 50;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        marteauLaunchSound.PlayAt(Position);
        Effects.Play(EffectTags.MarteauStartFx, spawnpoint.Position, 0, spawnpoint);
        Effects.Place<_Sc_hammerAnimations>(EffectTags.MarteauObj, spawnpoint.Position, 0, spawnpoint)?.manualStart();
        RunAfter(WindUpSeconds, Stomp);
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    private void Stomp()
    {
        marteauStompSound.PlayAt(Position);
        _Sc_screenShakeTween.instance.Shake(0.2f, 13.5f);
        Effects.Play(EffectTags.MarteauStompFx, spawnpoint.Position);
        // Without an area the stomp is only sound, shake and effect, and deals no damage.
        if (Effects.Place(EffectTags.MarteauAoe, spawnpoint.Position) is not { } area)
            return;
        // All three values are written before manualStart, so the area starts with this hammer's
        // numbers.
        var stomp = area[0].Require<_Sc_hammerColl>();
        (stomp.damage, stomp.damageMultiplier, stomp.lifeValue) = (damage, damageBonus, hpLimit);
        stomp.manualStart();
    }
}
