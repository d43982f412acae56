namespace Korvan.Game;

/// <summary>A small bomb stuck on an enemy, which flashes and sets off a friendly explosion.</summary>
public sealed class _Sc_EnnemyTraped : Component
{
    private const float SecondsToFlash = 0.5f;
    private const float SecondsAfterFlash = 0.3f;
    private const float SecondsToVanish = 1;

    /// <summary>The mark's size in the world, whatever the enemy's.</summary>
    public float fixedScale = 1;

    private Entity Marker => Entity[0];
    private Entity? Carrier => Entity.Parent?.Parent;

    /// <summary>Arms a planted mark. The fuse has a fixed length, whatever the delay.</summary>
    public void manualStart(float delay, in TrapMarkStats stats)
    {
        Entity.LocalScale = new Vector2(fixedScale) / (Carrier?.LocalScale ?? Vector2.One);
        Marker.Active = true;
        Run(Fuse(stats));
    }

    /// <summary>Removes the mark at once, and leaves the enemy's list of marks to the caller.</summary>
    public void ForceDesactivate()
    {
        if (Carrier?.Get<_Sc_CharaHealthOpti>() is { } health)
            health.trapsNumber--;
        if (Entity.ChildCount > 1)
            Entity[1].SetParent(null);
        Entity.SetParent(null);
        Entity.Active = false;
    }

    private IEnumerator<Wait> Fuse(TrapMarkStats stats)
    {
        yield return Wait.Seconds(SecondsToFlash);
        Effects.PlayOn(EffectTags.TrappedFx, Entity);
        yield return Wait.Seconds(SecondsAfterFlash);
        Explode(stats);
        Marker.Active = false;
        yield return Wait.Seconds(SecondsToVanish);
        Carrier?.Get<_Sc_CharaHealthOpti>()?._trapBullets.Remove(this);
        ForceDesactivate();
    }

    private void Explode(in TrapMarkStats stats)
    {
        if (
            Pools.Place<_Sc_explosion>(PoolTags.FriendlyExplosionPooler, Position, Entity.Angle)
            is not { } _exploToActivate
        )
            return;
        _exploToActivate.miniGrenade = _exploToActivate.missileBarrage = false;
        _exploToActivate.GetExplStats(
            new()
            {
                damageB = stats.Damage,
                canPushbackB = stats.CanPush,
                pushbackForceB = stats.PushForce,
                canHitPlayerSource = stats.canHitPlayer,
                canHitEnmSource = stats.canHitEnm,
                canFreezeB = stats.canFreeze,
                freezeDurationB = stats.freezeDuration,
                freezeForceB = stats.freezeForce,
            }
        );
        _exploToActivate.getOtherStats(
            new()
            {
                canStunReceived = stats.canStun,
                stunTimeReceived = stats.stunTime,
                canDotReceived = stats.canDot,
                dotDamageReceived = stats.dotDamage,
                dotTimeReceived = stats.dotDuration,
                critChanceReceived = stats.critChance,
                critBonusReceived = stats.critBonus,
            }
        );
        _exploToActivate.activation(isTraped: true);
    }
}
