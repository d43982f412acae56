/*
 * Spawns one mine from minePrefab at each point of the fan's volley and writes the current
 * settings onto it. The whole volley costs a single use, whatever mineNumber is.
 */
namespace Korvan.Game;

/// <summary>Throws a fan of mines.</summary>
public sealed class _Sc_mineLaunch : Component
{
    public Fan fan = null!;

    public float mineTimeBeforeExplosion = 0.15f;
    public Template minePrefab = null!;
    public int mineNumber = 1;
    public float mineDamage = 1;
    public bool mineDot;
    public float mineDotDamage;
    public float mineDotTime;
    public bool mineStun;
    public float mineStunTime;
    public bool mineCanPushback;
    public float minePushbackForce;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        foreach (var point in fan.Volley(mineNumber))
            setGrenadeStats(minePrefab.Spawn(point.Position, point.Angle).Require<_Sc_mine>());
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    /// <summary>
    /// Leaves speed and lifetime alone, so these stay as the template made them. The blast values
    /// are read only when the mine goes off, so setting them after the spawn is in time.
    /// </summary>
    public void setGrenadeStats(_Sc_mine mine)
    {
        mine.timeBeforeExplosion = mineTimeBeforeExplosion;
        mine.damage = mineDamage;
        (mine.canDot, mine.dotDamage, mine.dotTime) = (mineDot, mineDotDamage, mineDotTime);
        (mine.canStun, mine.stunTime) = (mineStun, mineStunTime);
        (mine.canPushback, mine.pushbackForce) = (mineCanPushback, minePushbackForce);
    }
}
