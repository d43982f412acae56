/*
 * With isCheck set it only reports canShield; otherwise it places a shield, sets it up from the
 * fields and starts the cooldown.
 */
namespace Korvan.Game;

/// <summary>Raises a shield around the enemy, or checks that it may.</summary>
public sealed class BDT_CallEnemySHield : AiCondition
{
    public int shieldLifetime;
    public float shieldLifePoints;
    public bool isCheck;

    protected override bool Holds()
    {
        var cooldown = Owner.Require<_Sc_ShieldEnemyCoolDown>();
        if (isCheck)
            return cooldown.canShield;
        if (Effects.Place<_Sc_shield>(EffectTags.EnmShieldObj, Owner.Position) is { } shield)
        {
            bool hostile = !Health.IsCharmed;
            (shield.lifetime, shield.lifePoints) = (shieldLifetime, shieldLifePoints);
            shield.destroyPlayerProj = hostile;
            shield.manualStart(hostile);
        }
        // Reached even when no shield could be placed, so the cooldown starts and the task
        // succeeds all the same.
        cooldown.startCoolDown();
        return true;
    }
}
