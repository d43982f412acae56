namespace Korvan.Game;

/// <summary>The hit that enemy attacks deal to whoever enters them.</summary>
public static class PilotHits
{
    /// <summary>Hurts the pilot if this is one of the player's colliders. A turned attacker hurts its own kind instead.</summary>
    public static void HurtPilot(this IEnemyHazard hazard, Collider other, PilotHit hit = default)
    {
        hit.enemyHealthScript = hazard.Attacker;
        if (hazard.Attacker is { IsCharmed: true } traitor)
            HurtOwnKind(other, traitor);
        else if (other.IsPlayer())
            other.Entity.GetInParents<_Sc_piloteHealth>()?.DealDamage(hit);
    }

    private static void HurtOwnKind(Collider other, _Sc_CharaHealthOpti traitor)
    {
        if (other.IsEnemyHurtBox(out var enemy) && enemy != traitor)
            enemy.DealDamage(
                Hit.Plain(traitor.Entity[EnemyLayout.ContactDamage].Require<_Sc_enemyContact>().enemyToEnemyDamage)
            );
    }
}
