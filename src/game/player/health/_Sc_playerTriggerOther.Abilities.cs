namespace Korvan.Game;

public sealed partial class _Sc_playerTriggerOther
{
    private readonly List<_Sc_slowZoneZone> slowZones = [];

    private _Sc_EnemyState? _sc_enemyState => Entity.Parent?.Get<_Sc_EnemyState>();

    /// <summary>The boss's hand whose portal this trigger belongs to, while it is out.</summary>
    private _Sc_VeruvuHandHealthData? Hand =>
        Get<_Sc_TimeInPortal>() != null && Entity.Parent![HandPortalLayout.HitBox] is { ActiveInScene: true } hitBox
            ? hitBox.Require<_Sc_VeruvuHandHealthData>()
            : null;

    /// <summary>Whoever suffers what hits this trigger: its enemy, or its hand's boss.</summary>
    private _Sc_CharaHealthOpti? Victim =>
        _sc_enemyState != null ? Entity.Parent!.Get<_Sc_CharaHealthOpti>() : Hand?._bossHealth;

    private float HandFactor => Hand?.damageMultiplicator ?? 1;

    private void MeetAbility(Entity touched)
    {
        switch (touched.Tag)
        {
            case Tags.SlowZone:
                slowZones.Add(touched.Require<_Sc_slowZoneZone>());
                SlowDown();
                break;
            case Tags.Torpedo when Victim is { } victim:
                MeetTorpedo(touched.Parent!.Require<_Sc_torpedo>(), victim);
                break;
            case Tags.Hammer when Victim is { } victim:
                MeetHammer(touched.Require<_Sc_hammerColl>(), victim);
                break;
            case Tags.Stalactite when Victim is { } victim:
                MeetStalactite(touched.Parent!.Require<_Sc_stalactiteStompAnimations>(), victim);
                break;
        }
    }

    private void SlowDown() => _sc_enemyState?.setIsSlowed(slowZones[^1].speedMalusValue, 0, fromZone: true);

    /// <summary>Whoever still stands in another zone stays slow.</summary>
    private void LeaveSlowZone(_Sc_slowZoneZone left)
    {
        slowZones.Remove(left);
        _sc_enemyState?.cancelIsSlowed(left.speedMalusValue);
        if (slowZones.Count > 0)
            SlowDown();
    }

    private void MeetTorpedo(_Sc_torpedo torpedo, _Sc_CharaHealthOpti victim)
    {
        HurtHand(torpedo.damage * HandFactor);
        victim.DealDamage(
            Hit.Plain(torpedo.damage) with
            {
                isDot = torpedo.canDot,
                dotDamages = torpedo.dotDamage,
                dotDuration = torpedo.dotDuration,
                isStun = torpedo.canStun,
                stunTime = torpedo.stunTime,
            }
        );
        if (torpedo.canStun && _sc_enemyState != null)
            victim.Get<_Sc_StunState>()?.StunFunction(torpedo.stunTime, permaStun: false, useFx: true);
    }

    private void MeetHammer(_Sc_hammerColl hammer, _Sc_CharaHealthOpti victim)
    {
        var finishes = victim.currentHealth <= victim.MaxHealth * hammer.lifeValue / 100;
        var damage = hammer.damage * HandFactor * (finishes ? hammer.damageMultiplier : 1);
        HurtHand(damage);
        victim.DealDamage(Hit.Plain(damage));
    }

    private void MeetStalactite(_Sc_stalactiteStompAnimations stomp, _Sc_CharaHealthOpti victim)
    {
        var damage = stomp.damage * HandFactor;
        HurtHand(damage);
        var kills = victim.currentHealth <= damage;
        victim.DealDamage(Hit.Plain(damage));
        if (kills)
            Effects
                .Place(EffectTags.StalactiteSpreadPref, Position, Entity.Angle, Entity)
                ?.Get<_Sc_macabreBomb>()
                ?.manualStart();
    }

    private void HurtHand(float damage) => Hand?.damageHand(damage, isDot: false, isStun: false, crit: true);
}
