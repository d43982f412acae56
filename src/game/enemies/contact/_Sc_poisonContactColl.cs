namespace Korvan.Game;

/// <summary>The trigger through which a poisoned enemy infects those that it touches.</summary>
public sealed class _Sc_poisonContactColl : Component
{
    private static readonly Hit Infection = Hit.Plain(0) with { isDot = true, dotDamages = 5, dotDuration = 5 };

    public bool canGivePoison;

    public void SwitchOff() => Entity.Active = canGivePoison = false;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!canGivePoison || other.Entity.Tag != Tags.Enemy || other.Entity.Parent is not { } enemy)
            return;
        if (
            enemy.Get<_Sc_enemySpawnSteps>() is { isActive: true }
            && enemy.Get<_Sc_CharaHealthOpti>() is { isPoisoned: false } health
        )
            health.DealDamage(Infection);
    }
}
