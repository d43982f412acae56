/*
 * Restores health to one or both bodies and, apart from that, to the pilot, and charges the
 * launcher only where something was healed. For the bodies, characterToHeal picks the targets and
 * TryHeal refuses one that cannot gain anything. The two flags then choose which heal method of
 * the body is called.
 */
namespace Korvan.Game;

/// <summary>Heals a pair of bodies that have health bars, and gives the pilot a heart. Each of the two spends a use.</summary>
public sealed class _Sc_healLaunch : Component
{
    private const int OwnBody = 0;
    private const int OtherBody = 1;
    private const int BothBodies = 2;

    public _Sc_CharaHealthOpti? _myCharHealth;
    public _Sc_CharaHealthOpti? _otherCharHealth;
    public _Sc_piloteHealth? _sc_piloteHealth;

    public bool healVieRecuperableOnly;
    public int characterToHeal;
    public bool healOnTime;
    public float healValue;
    public float healDuration;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        // Both bars must be present, even when only one body is to be healed.
        if (_myCharHealth != null && _otherCharHealth != null && healCharacter(_myCharHealth, _otherCharHealth))
            abilityLauncher.reduceNumberOfUse(infiniteUses: false);
        if (_sc_piloteHealth != null && healPilote(_sc_piloteHealth))
            abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    private bool healCharacter(_Sc_CharaHealthOpti own, _Sc_CharaHealthOpti other)
    {
        // Each result is stored before they are combined, because a single || chain would skip the
        // second body once the first was healed. With both hurt and characterToHeal 2, both gain
        // health for one use.
        bool healedOwn = characterToHeal is OwnBody or BothBodies && TryHeal(own);
        bool healedOther = characterToHeal is OtherBody or BothBodies && TryHeal(other);
        return healedOwn || healedOther;
    }

    private bool TryHeal(_Sc_CharaHealthOpti body)
    {
        // The recoverable-only mode looks just at potentialHealth, so a body with 0 there is
        // refused however low its currentHealth is.
        if (healVieRecuperableOnly ? body.potentialHealth == 0 : body.currentHealth >= body.MaxHealth)
            return false;
        if (healOnTime)
            healCharacterOnTime(body);
        else if (healVieRecuperableOnly)
            body.InstantBlueHealCharacter(healValue);
        else
            body.InstantHealCharacter(healValue, hasCursor: true);
        return true;
    }

    private void healCharacterOnTime(_Sc_CharaHealthOpti body)
    {
        if (healVieRecuperableOnly)
            body.AbilityHealPotentialCharacter(healValue, healDuration);
        else
            body.AbilityHealCharacter(healValue, healDuration);
    }

    private static bool healPilote(_Sc_piloteHealth pilot)
    {
        if (pilot.CurrentHealth >= pilot.maxhealth)
            return false;
        pilot.InstantHealCharacter(1);
        return true;
    }
}
