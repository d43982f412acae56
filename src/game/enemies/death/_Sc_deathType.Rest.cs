namespace Korvan.Game;

// The way back to the state in which a pool hands an enemy out.
public sealed partial class _Sc_deathType
{
    public bool isSoldier;
    public bool isZodavido;

    /// <summary>A Zodavido without an aim line or a bump sensor to clean up.</summary>
    public bool isFromB3;
    public bool isYaroison;
    public bool isTambourin;
    public Entity tambourinSign = null!;
    public bool isVizav;
    public Entity vizavPortalAnchor = null!;
    public bool isVirivavo;
    public bool isVirivavoMinion;

    /// <summary>Dedavu.</summary>
    public bool isjalaad;

    public void desactivateEnem()
    {
        var enemy = parentObject;
        enemy.Get<_Sc_GravitatingBullets>()?.releaseBullets();
        StopSpreadingPoison();

        HideBody();
        enemy[EnemyLayout.HurtBox].Active = false;
        enemy[EnemyLayout.FightArea].Active = false;
        LeaveThePicture(enemy);
        enemy[EnemyLayout.ContactDamage].Require<BoxCollider>().Enabled = false;
        enemy.Ticker().Halt();
        var detection = enemy[EnemyLayout.Detection].Require<_Sc_playerDetected>();
        detection.playerDetected = detection.isSpawned = false;
        _enmState?.SetState(EnemyStates.None);

        enemy.Get<_Sc_StunState>()?.pullOutOfStun();
        _charaHealthOpti.isDead = false;
        _charaHealthOpti.LeaveFight();
        _enemySpawnSteps.isActive = false;
        enemy.Get<_Sc_hitEnnemyFeedback>()?.stopHit();
        alreadyDead = isDestroyed = false;

        CleanUpKind(enemy);
        if (isABoss)
            CleanUpBoss(enemy);
        if (isjalaad)
            enemy[EnemyLayout.Skeleton].ShowSkeleton(false);

        enemy.SetParent(null);
        enemy.Active = false;
        if (isABoss && _enmState != null)
            _enmState.setDefaultFacing();
    }

    /// <summary>The camera lets go only of what is destroyed, and would go on framing a boss that rests in its pool.</summary>
    private static void LeaveThePicture(Entity enemy)
    {
        if (_Sc_camera.Exists && enemy[EnemyLayout.FightArea].Get<_Sc_playerInFA>() is { } area)
            _Sc_camera.instance.removeFromTargets(area.targetToSend);
    }

    private void HideBody()
    {
        parentObject.Skeleton(hasDisjointedBody).Require<Rig>().Renderer.Enabled = false;
        parentObject[EnemyLayout.HealthBar].Active = false;
    }

    private void CleanUpKind(Entity enemy)
    {
        if (isSoldier)
            enemy[EnemyLayout.LeftSocket].EndEffects();
        enemy.Get<_Sc_enemyLaser>()?.callSign(activate: false);
        enemy[EnemyLayout.HurtBox].DeactivateChildren();
        if (isVirivavo)
        {
            var driver = enemy.Require<_Sc_virivavoAnimState>();
            driver.resetStates();
            driver.disableComponents();
            enemy[EnemyLayout.VirivavoAura].Active = false;
        }
        if (isVirivavoMinion)
        {
            enemy.Require<_Sc_MinionArcList>().ClearLinks();
            enemy[EnemyLayout.MinionLinkEffect].Active = false;
        }
        if (isZodavido && !isFromB3)
        {
            enemy[EnemyLayout.LeftSocket].Active = enemy[EnemyLayout.RightSocket].Active = false;
            enemy[EnemyLayout.Sockets].Require<_Sc_LineRendererSign>().activate(false);
            enemy[EnemyLayout.ZodavidoBumpSensor].Require<_Sc_collisionZodavido>().stuck = false;
            enemy[EnemyLayout.ZodavidoEffects].EndEffects();
        }
        if (isYaroison)
            enemy[EnemyLayout.YaroisonEffects].EndEffects();
        if (isTambourin)
            tambourinSign.Require<_Sc_tambourinSignAnimator>().EndSign();
    }

    private void CleanUpBoss(Entity boss)
    {
        _Sc_camera.instance.inBossFight = false;
        boss[EnemyLayout.FightArea].Require<_Sc_playerInFA>().canAdd = true;
        if (isVizav)
        {
            vizavPortalAnchor[0].Active = false;
            var last = boss[boss.ChildCount - 1];
            if (last.Get<_Sc_vizavHandAnimState>() != null)
                last[1].Require<_Sc_TimeInPortal>().DesactivateHand(isInstantaneous: true);
        }
        boss.Get<_Sc_BossSateliteManager>()?.ResetSatelites();
        boss.Get<_Sc_ResetSatelites>()?.desactivateObjects();
    }
}
