namespace Korvan.Game;

/// <summary>Whether the enemy is dead. A dead one loses its contact damage.</summary>
public sealed class BDT_checkEnnemyDeath : AiCondition
{
    public Shared<float> timeBeforeDeath = 0;

    protected override bool Holds()
    {
        if (!Health.isDead)
            return false;
        timeBeforeDeath.Value = Owner.DeathHandler().timeBeforeDeath;
        if (Owner[EnemyLayout.ContactDamage].Get<_Sc_enemyContact>() is { } _enemyContact)
            _enemyContact.Entity.Active = false;
        return true;
    }
}
