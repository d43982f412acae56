namespace Korvan.Game;

/// <summary>The hit that enemy attacks deal to whoever enters them.</summary>
public static class PilotHits
{
    /// <summary>Hurts the pilot if this is one of the player's colliders.</summary>
    public static void HurtPilot(this Collider other, in PilotHit hit = default)
    {
        if (other.IsPlayer())
            other.Entity.GetInParents<_Sc_piloteHealth>()?.DealDamage(hit);
    }
}
