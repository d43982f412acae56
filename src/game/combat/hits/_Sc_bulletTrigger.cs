/*
 * Takes the trigger contacts of a shot and sends each to the handler that settles it. Route first
 * looks at a few tags that matter on any layer, then uses the layer to choose between the enemy
 * handlers and RouteScenery, which switches on the tag. The handlers keep almost no state here:
 * they read and change the _Sc_pistolBullet on the parent, through Shot. Shots are reused, so
 * resetValues has to run before a new flight.
 */
namespace Korvan.Game;

/// <summary>The trigger of a shot of the player's side: decides what each contact does.</summary>
/// <remarks>A shot's blade calls the same handlers with <c>fromShuriken</c>; they then never end or bounce the shot.</remarks>
public sealed partial class _Sc_bulletTrigger : Component
{
    /// <summary>
    /// Filled by OnCreated from the parent entity, which must carry the shot; nothing here works
    /// before that.
    /// </summary>
    private _Sc_pistolBullet _sc_pistolbullet = null!;

    /// <summary>
    /// Cleared only by resetValues. Left set, it would make the next flight ignore bombs.
    /// </summary>
    private bool triggeredWithBomb;

    private _Sc_pistolBullet Shot => _sc_pistolbullet;

    public void resetValues() => triggeredWithBomb = false;

    /// <summary>Ends the shot after a hit, without its chips' end effects but for fire and harvest.</summary>
    public void DestroyBullet(Entity? enemy)
    {
        instantiateBulletImpactFx();
        // Scenery passes null and yields no harvest. For an enemy or a hand, only its position is
        // used.
        if (enemy != null)
            Aftermath.Harvest(enemy.Position, Shot.harvestChances);
        Shot.launchDestroyBullet("fromtrigger");
        Shot.LeaveFire();
    }

    /// <summary>The end effects of an immortal shot, which flies on.</summary>
    public void DeathEffectExteriorCall()
    {
        // The checks that follow are independent, so an immortal shot with several end effects
        // plays them all, unlike a shot that ends on a hand.
        Shot.RollReverse();
        if (Shot.bulletBulletOnDestruction)
            Shot.SpreadOnDestroy(1, isImmortal: true);
        if (Shot.delayedLightning)
            Shot.delayedLightingSpawn(immortal: true);
        if (Shot.sparking)
            Shot.laserFromDeath(immortal: true, halfCircle: true);
        if (Shot.bulletExplode)
            Shot.ExplosionOnDestroy(immortal: true);
        Shot.LeaveRailMark();
        // The delayed call is made only when LeaveFire reports true.
        if (Shot.LeaveFire())
            Shot.callDelayMolotov();
    }

    public void sendEnergy()
    {
        // The energy follows the shot's own bulletDamage, not what the target really lost. A shot
        // without a pilot's health sends none.
        if (Shot._sc_piloteHealth != null)
            Shot._sc_piloteHealth.sendDamageToEnergy(Shot.bulletDamage);
    }

    public void instantiateBulletImpactFx() => Effects.PlayAt(EffectTags.ProjHit, Entity);

    /// <summary>Sends a contact of the shot, or of its blade, to its handler.</summary>
    public void Route(Collider other, bool fromShuriken)
    {
        var touched = other.Entity;
        // A black hole collider that carries a _Sc_blackHoleZone is not treated as the hole here.
        if (touched.Tag == Tags.BlackHole && other.Get<_Sc_blackHoleZone>() == null)
            colidedWithBlackHole(other, fromShuriken);
        else if (touched.Tag == Tags.Bullet)
            colidedWithBullet(other, fromShuriken);
        else if (touched.Tag == Tags.PlayerBoomerang && Shot.boomerangActive)
            colidedWithBoomerang(other, fromShuriken);

        // This second step runs even if a tag matched above, so a touched shot can go through
        // colidedWithBullet and then colidedWithBullet2. An enemy met while canCollide is off also
        // lands in RouteScenery, where only its tag counts.
        if (touched.Layer != Layers.EnemyTrigger || !Shot.canCollide)
            RouteScenery(other, fromShuriken);
        else if (Shot.IsOrb && !fromShuriken)
            return;
        else if (touched.Tag == Tags.HandBox)
            colidedWithZavuvizHand(other, fromShuriken);
        else
            colidedWithEnm(other, fromShuriken);
    }

    protected override void OnCreated() => _sc_pistolbullet = Entity.Parent!.Require<_Sc_pistolBullet>();

    protected override void OnTriggerEnter(Collider other)
    {
        // Contacts that arrive while the trigger is inactive in the scene are dropped.
        if (Entity.ActiveInScene)
            Route(other, fromShuriken: false);
    }

    private void RouteScenery(Collider other, bool fromShuriken)
    {
        bool isStoppable = Shot.canCollide && Shot.destroyOnWall;
        // True only for a thrown object that may end its flight, and only for its own contact, not
        // its blade's.
        bool isReturning = !fromShuriken && Shot.isBoomerangObject && Shot.canEndBoomerangObject;
        // A tag whose condition fails matches no case, and the contact is ignored.
        switch (other.Entity.Tag)
        {
            case Tags.SuperWall when !fromShuriken:
                colidedWithSuperWall();
                break;
            case Tags.Wall when !fromShuriken:
            // Doors share the wall's step, but only for shots that can be stopped; walls have no
            // such condition here.
            case Tags.Door when !fromShuriken && isStoppable:
                StrikeWall(other);
                break;
            case Tags.Shield when fromShuriken:
                colidedWithShield(other, fromShuriken);
                break;
            case Tags.Bullet when Shot.canCollide && Shot.destroyOnBullet:
                colidedWithBullet2(other, fromShuriken);
                break;
            case Tags.AnimatedEnviro:
                colidedWithAnimatedEnviro(other, fromShuriken);
                break;
            case Tags.Target:
                colidedWithAnimatedTarget(other, fromShuriken);
                break;
            case Tags.LdoSpe:
                colidedWithAnimatedLdo(other, fromShuriken);
                break;
            case Tags.Chest when isStoppable:
                colidedWithAnimatedChest(other, fromShuriken);
                break;
            case Tags.ObjDestruc:
                colidedWithDestrucObj(other, fromShuriken);
                break;
            case Tags.BoomerangEnd when isReturning:
                // The touched end marker is itself what gets switched off, whereas a catch
                // switches off the shot's boomerangObjectTarget.
                EndThrow(other, other.Entity);
                break;
            case Tags.PlayerBoomerang when isReturning:
                CatchThrow(other);
                break;
            case Tags.Bomb when !fromShuriken:
                colidedWithBomb(other, fromShuriken);
                break;
        }
    }
}
