/*
 * Charges a boost while the body is inactive and spends the charge once it is active. activeValue
 * turns the direction round, and giveEnergy and useEnergy then call themselves again after a
 * delay, one step at a time. A full gauge grants the bonus through sendBoostBonus, and EndBoost
 * takes it back when the gauge is empty or the body is benched.
 */
namespace Korvan.Game;

/// <summary>A gauge that fills while its body is benched, and buys speed and damage until it has drained.</summary>
/// <remarks>Only a body with an enemy's kind of health fills it, and no hero has one.</remarks>
public sealed class _Sc_switchBoost : PlayerPart
{
    // In percent.
    public float speedBoost;
    public float damageBoost;

    public float maxEnergyValue;

    // The amount of a step, and the seconds between steps.
    public float energyIncrementValue;
    public float energyIncrementSpeed;
    public float energyDecrementValue;
    public float energyDecrementSpeed;

    public Template? burstObj;

    public bool boostOn;

    private float currentEnergyValue;
    private bool isActif;
    /// <summary>
    /// True while the bonus is applied. It keeps the bonus from being added twice, or removed
    /// without having been added.
    /// </summary>
    private bool canRemoveBoost;

    private bool canAddBoost => !canRemoveBoost;

    public void activeValue(bool isActifReceived)
    {
        isActif = isActifReceived;
        if (isActif)
        {
            useEnergy();
            return;
        }
        // Benching ends the boost at once, but the energy that is left stays and filling goes on
        // from there.
        EndBoost();
        giveEnergy();
    }

    public void giveEnergy()
    {
        // A step that comes due while the body is active, dead or without this health ends the
        // chain, as no further one is scheduled.
        if (isActif || Get<_Sc_CharaHealthOpti>() is not { isDead: false })
            return;
        if (currentEnergyValue < maxEnergyValue)
        {
            currentEnergyValue += energyIncrementValue;
            RunAfter(energyIncrementSpeed, giveEnergy);
            return;
        }
        // Steps may overshoot. With a maximum of 10 and steps of 3 the value runs 3, 6, 9, 12, and
        // the next call cuts it to 10 and grants the boost.
        currentEnergyValue = maxEnergyValue;
        boostOn = true;
        if (canAddBoost)
            sendBoostBonus();
    }

    public void useEnergy()
    {
        if (!isActif)
            return;
        if (currentEnergyValue > 0)
        {
            currentEnergyValue -= energyDecrementValue;
            RunAfter(energyDecrementSpeed, useEnergy);
            return;
        }
        // The last step may go below zero: 10 in steps of 4 runs 6, 2, -2, and the next call sets
        // 0 and ends the boost.
        currentEnergyValue = 0;
        EndBoost();
    }

    public void sendBoostBonus()
    {
        Require<Sc_MovementValues>().getSwitchBoost(speedBoost);
        Get<_Sc_pucesBonus>()?.updateBonusGun(weaponData: null);
        Hub.sc_fire.getSwitchBoost(damageBoost);
        Hub.sc_fireSecondary.getSwitchBoost(damageBoost);
        if (isActif)
            Get<_Sc_isCharacterActif>()?.changeMovementsValues();
        canRemoveBoost = true;
    }

    public void removeBoostBonus()
    {
        Require<Sc_MovementValues>().removeSwitchBoost();
        // Hands over damageBoost as it is now, so the field should not change while the boost is
        // on.
        Hub.sc_fire.removeSwitchBoost(damageBoost);
        Hub.sc_fireSecondary.removeSwitchBoost(damageBoost);
        Get<_Sc_pucesBonus>()?.updateBonusGun(weaponData: null);
        canRemoveBoost = false;
    }

    public void startBurst() => burstObj?.Spawn(Position, Entity.Angle, Entity);

    protected override void OnStart() => giveEnergy();

    private void EndBoost()
    {
        boostOn = false;
        if (canRemoveBoost)
            removeBoostBonus();
    }
}
