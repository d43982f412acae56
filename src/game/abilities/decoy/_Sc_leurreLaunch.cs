/*
 * Makes leurreObj at the launcher's own position and passes this component to the new decoy's
 * _Sc_leurreCerveau, which receives its stats that way. The fields must hold their final values
 * before launch runs, and each launch spends one use.
 */
namespace Korvan.Game;

/// <summary>Drops a decoy where the player stands.</summary>
public sealed class _Sc_leurreLaunch : MakingLaunch
{
    public Template leurreObj = null!;
    public Template? explosionPrefab;
    public bool isContinuous;
    public float delayBetweenColl;
    public float startUpColl;
    public float leurreLifetime;
    public float colLifeTime;
    public bool isGluttony;
    public float damage;
    public bool canPushback;
    public float pushbackForce;
    public bool canStun;
    public float stunTime;
    public bool canDot;
    public float dotDamage;
    public float dotTime;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        instantiate();
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    /// <summary>
    /// The template has to carry _Sc_leurreCerveau.
    /// </summary>
    private void instantiate() => Make(leurreObj, Position).Require<_Sc_leurreCerveau>().setStats(this);
}
