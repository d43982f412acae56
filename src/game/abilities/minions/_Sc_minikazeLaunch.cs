/*
 * Spends one use at once, while a coroutine makes the minions over time and gives each its values
 * through setStats.
 */
namespace Korvan.Game;

/// <summary>Releases minions from the player, one after another.</summary>
public sealed class _Sc_minikazeLaunch : MakingLaunch
{
    public bool canPushback;
    public float pushbackForce;

    public Template minikazeObj = null!;
    public float minikazeNumber;
    public float delayBetweenMinikaze;
    public bool explosion;
    public float damage;
    public float speed;
    public bool aoe;
    public bool heal;
    public bool canStun;
    public float stunTime;
    public bool canDot;
    public float dotDamage;
    public float dotDuration;
    public float detectionDistance;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        // The coroutine belongs to the object that AsTuned returns, so its tuning and Position are
        // read from there.
        Run(AsTuned(this).spawnMissiles());
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    private IEnumerator<Wait> spawnMissiles()
    {
        for (int i = 0; i < minikazeNumber; i++)
        {
            Make(minikazeObj, Position).Require<_Sc_miniKazeCerveau>().setStats(this);
            // Three minions with a delay of 0.5 appear half a second apart.
            yield return Wait.Seconds(delayBetweenMinikaze);
        }
    }
}
