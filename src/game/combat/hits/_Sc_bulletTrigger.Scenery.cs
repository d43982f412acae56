/*
 * Decides what happens when a shot touches something other than an enemy's body: walls, props,
 * chests, bombs, shields, black holes and other shots. Many handlers do their own part and then
 * hand over to StopAt, which alone weighs bounces, spikes and unbreakable shots; others end the
 * shot directly through DestroyBullet. A blade may still affect some of these things, but leaves
 * the shot's flight alone. The last methods close the flight of a thrown object and give its
 * ability a use back.
 */
namespace Korvan.Game;

public sealed partial class _Sc_bulletTrigger
{
    private static readonly Vector2 ReloadTextOffset = new(1.85f, 1.5f);
    private static readonly ChildPath ChestRules = new(1);

    /// <summary>The step shared by walls and most scenery. A shot with bounces left is bounced by its own flight.</summary>
    public void colidedWithWall(Collider collision, bool fromShuriken) =>
        StopAt(collision, fromShuriken, "Spike_ hitWall and bool OK");

    public void instantiateHitWallFx() => Effects.PlayAt(EffectTags.ProjHitWall, Entity);

    public void instantiateBulletDeathFx()
    {
        if (!Shot.isBurstOrb && !Shot.isThunderorb)
            Effects.PlayAt(Shot.bulletCanDot ? EffectTags.ProjDeathGreen : EffectTags.ProjDeathPlayer, Entity);
    }

    /// <summary>An armoured shot destroys an enemy shot, and flies on.</summary>
    public void colidedWithBullet(Collider collision, bool fromShuriken)
    {
        if (Shot.armoured && collision.IsEnemyShot(out var enemyShot))
            enemyShot.BreakOnArmour();
    }

    /// <summary>A shot that dies on shots takes an enemy shot with it.</summary>
    public void colidedWithBullet2(Collider collision, bool fromShuriken)
    {
        // Only colliders that carry the enemy trigger themselves count, so two shots of the
        // player's side pass each other.
        if (fromShuriken || collision.Get<_Sc_bulletTriggerEnemy>() is not { } enemyShot)
            return;
        enemyShot.psymRemainEffect();
        // The enemy shot goes first and regardless; StopAt may still let this one live, if it is
        // unbreakable or has bounces left.
        enemyShot.bullet.DestroyProjectile(1, fromEnm: false);
        StopAt(collision, fromShuriken, "Spike_ hitWall and bool OK 2");
    }

    public void colidedWithBlackHole(Collider collision, bool fromShuriken)
    {
        const float TurnFactor = 2;
        if (fromShuriken)
            return;
        // The collider sits on a child of the hole, so the parent is what the shot falls into.
        // Without a parent the shot turns towards enemies instead.
        if (collision.Entity.Parent is { } hole)
            Shot.FallInto(hole, TurnFactor);
        else
            Shot.SeekEnemies(TurnFactor);
    }

    public void colidedWithBoomerang(Collider collision, bool fromShuriken)
    {
        if (!fromShuriken)
            DestroyBullet(enemy: null);
    }

    public void colidedWithSuperWall() => Shot.roomDestroyProjectiles();

    public void colidedWithAnimatedEnviro(Collider collision, bool fromShuriken) =>
        collision.Get<_Sc_animatedEnviro>()?.hitAnim();

    /// <summary>
    /// One end effect at most, the first that matches. Bounces count only for a shot with none of
    /// them: it is left alive while it has some.
    /// </summary>
    public void colidedWithAnimatedTarget(Collider collision, bool fromShuriken)
    {
        if (fromShuriken)
            return;
        if (Shot.bulletBulletOnDestruction)
        {
            Shot.SpreadOnDestroy(1, isImmortal: false);
            DestroyBullet(enemy: null);
        }
        else if (Shot.bulletExplode)
            Shot.ExplosionOnDestroy(immortal: false);
        else if (Shot.delayedLightning)
            Shot.delayedLightingSpawn(immortal: false);
        else if (Shot.sparking)
            Shot.laserFromDeath(immortal: false, halfCircle: true);
        else if (Shot.bulletBounceNumber <= 0)
            DestroyBullet(enemy: null);
    }

    public void colidedWithAnimatedLdo(Collider collision, bool fromShuriken)
    {
        if (fromShuriken)
            return;
        DestroyBullet(enemy: null);
        collision.Get<_Sc_ldoSpeCollScript>()?.onLdoSpeHit();
    }

    public void colidedWithAnimatedChest(Collider collision, bool fromShuriken)
    {
        // The chest's rules sit on a sibling branch, reached through the parent of the touched
        // collider. A chest without health, or one that cannot be destroyed, takes no hit, yet
        // still stops the shot below.
        if (collision.Entity.Parent?.Find(ChestRules)?.Get<_Sc_Chest>() is { health: > 0, canBeDestroyed: true } chest)
        {
            chest.chestHit();
            Effects.Play(EffectTags.HitEnemy, Position);
        }
        // A blade can damage the chest, but goes no further than this.
        if (fromShuriken || !Shot.destroyOnWall)
            return;
        ShowWallHit();
        if (Shot.bulletBounceNumber > 0)
            return;
        if (!Shot.enemyProj)
            Shot.RollReverse();
        // Only shots out of bounces get here, so StopAt either turns the shot into a spike or
        // destroys it, unless it is unbreakable.
        StopAt(collision, fromShuriken, "Spike_ hitChest and bool OK");
    }

    /// <summary>Breaks a prop, which never ends the shot.</summary>
    public void colidedWithDestrucObj(Collider collision, bool fromShuriken)
    {
        // Strike stands first in the condition, so the prop is hit whatever the shot has left. The
        // second half only decides whether scrap shows a wall hit.
        if (
            _Sc_objDestrucRandomSkin.Strike(collision) is { lootType: _Sc_objDestrucRandomSkin.Scrap }
            && Shot.bulletBounceNumber <= 0
        )
            ShowWallHit();
    }

    /// <summary>Pushes a bomb, once in each flight.</summary>
    public void colidedWithBomb(Collider collision, bool fromShuriken)
    {
        if (triggeredWithBomb)
            return;
        // Stays set until resetValues, so a shot that bounces back into a bomb neither pushes it
        // again nor is stopped by it.
        triggeredWithBomb = true;
        collision.Get<_Sc_Bomb>()?.manualStart(collision.Position - Position, Shot.Entity.Right, fromDash: false);
        // A null line only silences the log; the shot can still become a spike.
        StopAt(collision, fromShuriken, spikeLine: null);
    }

    public void colidedWithShield(Collider collision, bool fromShuriken)
    {
        Log.Info("shieldenemy_ collidedBullet");
        if (fromShuriken || collision.Entity.GetInParents<_Sc_shield>() is not { destroyPlayerProj: true })
            return;
        Log.Info("shieldenemy_ callDestroy");
        DestroyBullet(enemy: null);
    }

    /// <summary>
    /// Settles what a solid surface does to the shot. A blade, a shot that ignores walls and an
    /// unbreakable one are left alone, without any effect.
    /// </summary>
    private void StopAt(Collider collision, bool fromShuriken, string? spikeLine)
    {
        if (fromShuriken || !Shot.destroyOnWall || Shot.unbreakable)
            return;
        // Done before the spike, the effects and the destruction, so that they all start from
        // where this leaves the shot.
        if (Shot.bulletBounceNumber <= 0)
            Shot.BackOutOf(collision);
        // A spike replaces the wall effects and the destruction, and takes precedence over bounces
        // that are left.
        if (Shot.spike && Shot.canBeSpiked)
        {
            if (spikeLine is not null)
                Log.Info(spikeLine);
            Shot.spikeActivation();
            return;
        }
        ShowWallHit();
        // With bounces left, the shot has shown its hit and lives on.
        if (Shot.bulletBounceNumber <= 0)
            Shot.DestroyProjectile(1, fromEnm: false);
    }

    private void ShowWallHit()
    {
        instantiateHitWallFx();
        instantiateBulletDeathFx();
    }

    private void StrikeWall(Collider wall)
    {
        if (!Shot.unbreakableFromWalls)
        {
            // Set before the wall step, which may already destroy the shot.
            Shot.hitaWall = true;
            colidedWithWall(wall, fromShuriken: false);
        }
        // Outside the check above: a javelin shows its hit even when walls cannot break it.
        if (Shot.isJavelot)
            Effects.PlayAt(EffectTags.JavelotHitWallFx, Shot.javelotHitSpawnPosition ?? Entity);
    }

    /// <summary>
    /// Ends the flight by treating the contact as a wall, so the flags that StopAt checks apply
    /// here too.
    /// </summary>
    private void EndThrow(Collider collision, Entity? mark)
    {
        Shot.CallBoomerangVanishFx();
        colidedWithWall(collision, fromShuriken: false);
        mark.SetActive(false);
    }

    /// <summary>Catching a thrown object gives its ability the use back.</summary>
    private void CatchThrow(Collider collision)
    {
        var launcher = Sc_Cerveau.instance._sc_tacticalAbilityLauncher;
        // If the player has switched to another ability since the throw, the use goes back to the
        // one that threw. With the same ability, or none, the launcher is refuelled instead.
        if (launcher._sc_tacticalAbility is { } held && held != Shot.boomerangObjectAbility)
            Shot.boomerangObjectAbility?.abilityNumberOfUse += 1;
        else
            RefuelAtOnce(launcher);
        EndThrow(collision, Shot.boomerangObjectTarget);
    }

    private void RefuelAtOnce(_Sc_tacticalAbilityLauncher launcher)
    {
        launcher.ctReloadUtilisation(1);
        // The floating text shows the use gained: 1, or 0 when the launcher holds no ability.
        Pools
            .Place<_Sc_ctTextLifetime>(PoolTags.TextCtPooler, Position + ReloadTextOffset)
            ?.ManualStart(launcher._sc_tacticalAbility is null ? 0 : 1);
        launcher.resetCooldown();
        launcher.switchResetCD();
        // The radial gauge may be absent, hence the check.
        if (_Sc_radialCoolDown.Exists)
            _Sc_radialCoolDown.instance.hidePilotGauge();
        _Sc_AbilitiesHud.instance.resetAbilityCoolDown(_Sc_AbilitiesHud.AbilitySlot);
        _Sc_AbilitiesHud.instance.resetAbilityCoolDown(_Sc_AbilitiesHud.WeaponSlot);
    }
}
