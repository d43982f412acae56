/*
 * Places a bomb at bombSpawnPoint, gives it its stats and lights its fuse, in that order.
 */
namespace Korvan.Game;

/// <summary>Drops a bomb beside the player.</summary>
public sealed class _Sc_BombLaunch : Component
{
    public Entity bombSpawnPoint = null!;

    public float bombDamage;
    public float bombForceBonus;
    public float bombLifeTime;
    public bool bombSensitiveToFire;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        // Place may return no bomb. Nothing is dropped then, but the use is still spent below.
        if (Effects.Place<_Sc_Bomb>(EffectTags.BombPrefab, bombSpawnPoint.Position) is { } bomb)
        {
            bomb.setStats(bombDamage, bombForceBonus, bombLifeTime);
            bomb.startTimer();
        }
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }
}
