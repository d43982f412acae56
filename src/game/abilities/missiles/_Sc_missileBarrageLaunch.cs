/*
 * Makes one battery at its own position for each launch, passes itself to setStats so the battery
 * can copy its numbers, and then spends one use.
 */
namespace Korvan.Game;

/// <summary>Sets down a missile battery.</summary>
public sealed class _Sc_missileBarrageLaunch : MakingLaunch
{
    public Template prefab = null!;
    public Template? bulletPrefab;
    public float startDelay;
    public float missileNumber;
    public float missileDelay;
    public float damage;
    public float exploDamage;
    public float lifetime;
    public float speed;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        Make(prefab, Position).Require<_Sc_missileBarrage>().setStats(this);
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }
}
