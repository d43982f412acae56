/*
 * Spends one use at once, while a coroutine makes the strikes one by one and tunes each through
 * setStats.
 */
namespace Korvan.Game;

/// <summary>Calls strikes down one after another, around wherever the player is by then.</summary>
public sealed class _Sc_missileLaunch : MakingLaunch
{
    public Template missileObj = null!;
    public float missileNumber;
    public float missileMaxDistance;
    public float delayBetweenMissiles;
    public float damage;
    public float lifetime;
    public bool explosion;
    public bool aoe;
    public bool heal;
    public bool canStun;
    public float stunTime;
    public bool canDot;
    public float dotDamage;
    public float dotDuration;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        Run(AsTuned(this).CallStrikes());
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    private IEnumerator<Wait> CallStrikes()
    {
        // A fractional missileNumber rounds up, so 2.5 calls three strikes.
        for (int i = 0; i < missileNumber; i++)
        {
            // The player's position is read anew for each strike, so a moving player draws the
            // series along.
            Make(missileObj, playerParent.Position + Rng.Rules.InBall() * missileMaxDistance)
                .Require<_Sc_missile>()
                .setStats(this);
            yield return Wait.Seconds(delayBetweenMissiles);
        }
    }
}
