/*
 * Spawns the optional wave effect, strikes each active spawn in the scene and spends one use
 * however many were struck. Strike deals one hit that carries the damage, dot, stun and crit
 * values, then starts the stun state separately. Neither step depends on the other: an enemy
 * without a health component can still be stunned.
 */
namespace Korvan.Game;

/// <summary>Hits every enemy that has spawned, in any room.</summary>
public sealed class _Sc_shockwaveLaunch : Component
{
    public float critChance;
    public float critBoost;
    public Template? waveEffect;

    public float damage;
    public bool canStun;
    public float stunTime;
    public bool canDot;
    public float dotDamage;
    public float dotDuration;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        waveEffect?.Spawn(Position);
        foreach (var spawn in Scene.All<_Sc_enemySpawnSteps>())
        {
            if (spawn.isActive)
                Strike(spawn.Entity);
        }
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    private void Strike(Entity enemy)
    {
        enemy
            .Get<_Sc_CharaHealthOpti>()
            ?.DealDamage(
                Hit.Plain(damage) with
                {
                    isDot = canDot,
                    dotDamages = dotDamage,
                    dotDuration = dotDuration,
                    isStun = canStun,
                    stunTime = stunTime,
                    critChance = critChance,
                    critBonus = critBoost,
                }
            );
        // Without canStun the lookup is skipped, and an enemy with no stun state among its
        // children takes the hit alone.
        if (!canStun || enemy.GetInChildren<_Sc_StunState>() is not { } stun)
            return;
        Log.Info("sendStun");
        stun.StunFunction(stunTime, permaStun: false, useFx: true);
    }
}
