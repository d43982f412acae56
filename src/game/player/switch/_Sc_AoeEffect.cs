/*
 * Applies a burst area's effects through the trigger of its circle. manualStart sets the radius
 * and the time at which the area ends, and from then on each collider that enters is sorted into
 * enemy or bullet. The numbers and flags live in the parent's _Sc_AoeStats and are read at the
 * moment of contact, so whoever releases the area must fill them in before calling manualStart.
 */
namespace Korvan.Game;

/// <summary>The circle of a burst area, which applies its parent's stats to what it touches.</summary>
public sealed class _Sc_AoeEffect : Component
{
    /// <summary>The radius of a normal burst.</summary>
    public float collSize;

    /// <summary>The radius of a small one.</summary>
    public float collSize2;

    private _Sc_AoeStats _sc_aoestats = null!;

    public void manualStart(bool useSmallSize)
    {
        Require<CircleCollider>().Radius = useSmallSize ? collSize2 : collSize;
        // Switches off the parent, and this circle with it. The lifetime is read now, so a later
        // change to it does not move the end.
        RunAfter(_sc_aoestats.lifetime, () => _sc_aoestats.Entity.Active = false);
    }

    protected override void OnCreated() => _sc_aoestats = Entity.Parent!.Require<_Sc_AoeStats>();

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Layer == Layers.EnemyTrigger && other.Entity.Parent is { } enemy)
            Strike(enemy, other);
        // A bullet without a _Sc_bulletTriggerEnemy is left alone, so neither flag below affects
        // it.
        if (other.Entity.Tag != Tags.Bullet || other.Get<_Sc_bulletTriggerEnemy>() is not { } shot)
            return;
        if (_sc_aoestats.destroyProjs)
            shot.Entity.GetInParents<_Sc_pistolBullet>()?.roomDestroyProjectiles();
        if (_sc_aoestats.transformProj)
            shot.targetTag = Tags.Enemy;
    }

    private void Strike(Entity enemy, Collider hurtBox)
    {
        var stats = _sc_aoestats;
        // One of the three flags is enough, so an area that only stuns or poisons also goes
        // through DealDamage, with the damages that its stats hold.
        if ((stats.dealDamages || stats.isStun || stats.isDot) && enemy.Get<_Sc_CharaHealthOpti>() is { } health)
        {
            health.DealDamage(
                Hit.Plain(stats.damages) with
                {
                    isDot = stats.isDot,
                    dotDamages = stats.dotDamages,
                    dotDuration = stats.dotDuration,
                    isStun = stats.isStun,
                    stunTime = stats.stuntime,
                    critChance = stats.critChance,
                    critBonus = stats.critBonus,
                }
            );
            // The effect is turned along the line from the area's centre to the enemy.
            if (stats.dealDamages)
                Effects.Play(EffectTags.ViolentBurstHitFx, enemy.Position, (enemy.Position - Position).Angle());
        }
        if (stats.isStun)
            enemy.Get<_Sc_StunState>()?.StunFunction(stats.stuntime, permaStun: false, useFx: true);
        if (stats.isPushback)
            hurtBox.Get<_Sc_Pushback>()?.Pushback(stats.aoeTransform, stats.pushbackPower);
        // Healing is tied to striking an enemy: each one that enters heals the bodies again, and
        // an area that touches none heals nobody.
        if ((stats.giveHealth || stats.giveBlueHealth) && stats.playerID is 0 or 1)
            HealBodies(stats);
    }

    private static void HealBodies(_Sc_AoeStats stats)
    {
        foreach (var body in Scene.All<_Sc_isCharacterActif>())
        {
            // Each body follows the flag for its own state. With healCharacterActif on and
            // healCharacterInactif off, only the active body is healed.
            var isMeant = body.isActif ? stats.healCharacterActif : stats.healCharacterInactif;
            if (!isMeant || body.Get<_Sc_CharaHealthOpti>() is not { } health)
                continue;
            if (stats.giveHealth)
                health.InstantHealCharacter(stats.heal, hasCursor: true);
            if (stats.giveBlueHealth)
                health.InstantBlueHealCharacter(stats.blueHeal);
        }
    }
}
