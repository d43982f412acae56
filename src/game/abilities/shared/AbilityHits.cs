namespace Korvan.Game;

/// <summary>What abilities find behind the colliders that they touch, and how they hurt it.</summary>
public static class AbilityHits
{
    public static bool IsHurtBox(Collider other) => other.Entity.Layer == Layers.EnemyTrigger;

    public static _Sc_CharaHealthOpti? HealthOf(Collider hurtBox) => hurtBox.OnParent<_Sc_CharaHealthOpti>();

    public static _Sc_VeruvuHandHealthData? HandOf(Collider hurtBox) =>
        hurtBox.Entity.Tag == Tags.HandBox ? hurtBox.Get<_Sc_VeruvuHandHealthData>() : null;

    /// <summary>The health that pays for a hit: the enemy's own, or the boss's for a hand.</summary>
    public static _Sc_CharaHealthOpti? OwnerOf(Collider hurtBox) =>
        HandOf(hurtBox) is { } hand ? hand._bossHealth : HealthOf(hurtBox);

    /// <summary>Hurts the hand, if this is one, and answers with the health that should take the blow itself.</summary>
    public static _Sc_CharaHealthOpti? StrikeHand(Collider hurtBox, float damage)
    {
        var owner = OwnerOf(hurtBox);
        if (HandOf(hurtBox) is { } hand)
            hand.damageHand(damage * hand.damageMultiplicator, isDot: false, isStun: false, crit: true);
        return owner;
    }

    /// <summary>Starts the ticks of a damaging area. An ordinary enemy keeps the values of the first area that it entered.</summary>
    public static void EnterArea(Collider hurtBox, in Hit tick, float interval, bool reachesAirborne)
    {
        if (HandOf(hurtBox) is not { } hand)
        {
            HealthOf(hurtBox)
                ?.launchAoeDamageLoop(tick.damageToDeal, interval, tick.critChance, tick.critBonus, reachesAirborne);
            return;
        }
        hand._bossHealth.launchAoeDamageLoop(
            tick.damageToDeal,
            interval,
            BossHands.CritChance,
            BossHands.CritBonus,
            fromSatelite: true
        );
        hand.loopDamage(tick.damageToDeal * hand.damageMultiplicator, tick.isDot, tick.isStun, isCrit: true, interval);
    }

    public static void LeaveArea(Collider hurtBox) => OwnerOf(hurtBox)?.removeFlamme();

    /// <summary>Tells the player's body, if this collider is one of its own, that it has left a damaging area.</summary>
    public static void ReleasePlayer(Collider other)
    {
        if (other.Entity is not { Layer: Layers.Player, Parent: { } body })
            return;
        body.Get<_Sc_piloteHealth>()?.isInAoeDmg = false;
        body.Get<_Sc_CharaHealthOpti>()?.isInAoeDmg = false;
        body.Get<_Sc_energieRobot>()?.isInAoeDmg = false;
    }

    /// <summary>The wall or door just ahead of a sliding object, if there is one.</summary>
    public static bool WallAhead(Entity slider, float distance, out RayHit hit)
    {
        hit = Probe.Ahead(slider, distance, LayerMask.Of(Layers.LdObject));
        return hit.HasTag(Tags.Wall, Tags.Door);
    }

    /// <summary>The enemies that are out in a room. It is a copy, so that they may die on the way through it.</summary>
    public static List<Entity> ActiveEnemies(_Sc_TriggerSalleEnemies? room)
    {
        if (room == null)
            return [];

        // Minions and turrets belong to no wave, so the room does not list them.
        var living = _Sc_voraceTargets
            .instance.enemies.Where(enemy => enemy != null && RoomOf(enemy) == room)
            .Select(enemy => enemy.Entity);
        return [.. room.enemyTargets.Union(living).Where(enemy => enemy != null && enemy.ActiveInScene)];
    }

    private static _Sc_TriggerSalleEnemies? RoomOf(Component enemy) =>
        (enemy.Get<_Sc_DroneTurretObject>()?._master ?? enemy).Get<_Sc_enemySpawnSteps>()?.RoomFight;
}
