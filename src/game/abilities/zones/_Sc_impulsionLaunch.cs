namespace Korvan.Game;

/// <summary>Starts a pulsing wave around the player, unless one is running.</summary>
public sealed class _Sc_impulsionLaunch : MakingLaunch
{
    public float charmChances;
    public bool shock;
    public Vector2 offset;

    public Template impulsionObj = null!;
    public float damage;
    public float lifetime;
    public float impulsionInterval;
    public bool canStun;
    public float stunTime;
    public bool canDot;
    public float dotDamage;
    public float dotDuration;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        if (MakeUnlessCarried<_Sc_impulsion>(impulsionObj, offset) is not { } wave)
            return;
        wave.setStats(
            new()
            {
                damage = damage,
                lifetime = lifetime,
                impulsionInterval = impulsionInterval,
                canStun = canStun,
                stunTime = stunTime,
                canDot = canDot,
                dotDamage = dotDamage,
                dotDuration = dotDuration,
                charmChances = charmChances,
                shock = shock,
            }
        );
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }
}
