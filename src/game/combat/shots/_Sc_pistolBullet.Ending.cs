namespace Korvan.Game;

// Every end passes through launchDestroyBullet, which may turn it into a return or a last spin.
public sealed partial class _Sc_pistolBullet
{
    private const float DyingTime = 0.05f;

    public float gravitateLifeTime = 10;
    public Entity? feedBackSpawnPoint;

    // Whether a silent end shows the death particle too: as a player's shot, as an enemy's, and as a poison shot.
    public bool destroyFeedBackOnLifeEndBlue = true;
    public bool destroyFeedBackOnLifeEndRed = true;
    public bool destroyFeedBackOnLifeEndGreen = true;

    private Sequence lifetime;
    private Action? expire;
    private Action? retire;

    private bool ShowsSilentEnd =>
        bulletCanDot ? destroyFeedBackOnLifeEndGreen
        : enemyProj ? destroyFeedBackOnLifeEndRed
        : destroyFeedBackOnLifeEndBlue;

    /// <summary>A shot that a blade has brought to rest for good could never come home.</summary>
    private bool WillReturn => canBoomerang && originalSpeed > 0;

    private bool WillSpin => shurikenRandomTrue && bulletSpeed > 0 && !deathShurikenIsDone && canShuriken;

    private string DeathParticle =>
        (enemyProj, bulletCanDot) switch
        {
            (true, true) => EffectTags.ProjDeathPurple,
            (true, false) => EffectTags.ProjDeath,
            (false, true) => EffectTags.ProjDeathGreen,
            (false, false) => EffectTags.ProjDeathPlayer,
        };

    /// <summary>Ends the shot with all its end effects.</summary>
    /// <param name="type">0 in the open, 1 against something (fragments then fly backward), 2 without fragments.</param>
    /// <param name="fromEnm">It ended on an enemy, which leaves no reverse area.</param>
    public void DestroyProjectile(int type, bool fromEnm)
    {
        LeaveChainRegistry();
        EndBossKind();
        if (!boomerangActive)
        {
            ReleaseChipEffects(type, fromEnm);
            EndOrb();
        }
        if (!hasSpecialVisual)
            ShowDeathParticle();
        launchDestroyBullet();
    }

    /// <summary>Ends the shot without any end effect.</summary>
    public void roomDestroyProjectiles()
    {
        // It would still fire in the moment that it takes to go.
        if (isEnmShuriken || isMaghShuriken)
            ShurikenLaser?.cancelLaser();
        if (ShowsSilentEnd)
            ShowDeathParticle();
        launchDestroyBullet();
    }

    /// <summary>Begins the end. The hit circles stay on for the moment that it takes.</summary>
    /// <param name="source">Names the caller, and changes nothing.</param>
    public void launchDestroyBullet(string source = "")
    {
        // Contacts found in the same step can still arrive after the shot is back in its pool.
        if (!Entity.Active)
            return;
        desactivateLasers();
        isDying = true;
        // One end asks several times: for its fragments, for its blast and for the shot itself.
        if (isDoingShuriken || turnBackFrame == Time.Frame)
            return;
        if (WillReturn)
            ReturnToPlayer();
        else if (isBoomerangObject && canBoomerangObject && !hitaWall)
            ReturnToThrower();
        else if (WillSpin)
            SpinBeforeDeath();
        else
            Vanish();
    }

    /// <summary>The last step, which returns the shot to its pool at once.</summary>
    public void DestroyBullet()
    {
        if (!Entity.Active)
            return;
        RetireKind();
        DropBlade();
        if (komboSlice && komboSliceTarget == null && originBasicAttk != null)
            originBasicAttk.UpdateKomboSlice(newEnm: null);
        Release();
        Entity.Active = false;
    }

    // Switched off from outside, or along with whatever it hangs on.
    protected override void OnDeactivated()
    {
        if (!isInPlay)
            return;
        Release();
        if (Entity.Active)
            CallLater(0, () => Entity.Active = false);
    }

    private void StartLifetime()
    {
        if (isMaghShuriken)
        {
            bulletSpeed = 0;
        }
        else if (fromKomboSlice)
        {
            bulletSpeed = 0;
            Run(komboSliceCorou());
        }
        else
        {
            destroyCorou();
        }
    }

    private void destroyCorou()
    {
        if (isMaghShuriken || isEnmShuriken)
            lifetime = RunAfter(bulletLifeTime, ExpireAsShuriken);
        else if (!canLastEffort && !isMaghTwinOrb)
            lifetime = RunAfter(isGravitatng ? gravitateLifeTime : bulletLifeTime, expire ??= Expire);
        else if (MayHoldLastEffort)
            lifetime = RunAfter(bulletLifeTime, expireIntoLastEffort ??= ExpireIntoLastEffort);
        else
            lifetime = RunAfter(bulletLifeTime, expire ??= Expire);
    }

    private void Expire()
    {
        if (!spiked)
            DestroyProjectile(0, fromEnm: false);
    }

    private void ShowDeathParticle()
    {
        if (!noDeathFx)
            Effects.Play(DeathParticle, (feedBackSpawnPoint ?? Entity).Position);
    }

    private void Vanish()
    {
        ListAsEnemyShot(listed: false);
        LeaveChainRegistry();
        LeaveLastEffort();
        StopAll();
        DestroyPulsar();
        ShowSettled(false);
        ShowMesh(isVorace);
        enemyTargets.Clear();
        bulletSpeed = 0;
        _sc_accelerationProj?.stopCurve();
        Halt();
        CallLater(DyingTime, retire ??= DestroyBullet);
    }

    /// <summary>Leaves every list and holder, and forgets what the shooter wrote.</summary>
    private void Release()
    {
        isInPlay = false;
        CancelCalls();
        DestroyPulsar();
        ListAsEnemyShot(listed: false);
        LeaveChainRegistry();
        LeaveLastEffort();
        LeaveTrailList();
        LeaveHolders();
        if (hasBeenTransformed)
            ShowPicture(savedSkeleton);
        if (isRailing && _Sc_RailTargetManager.Exists)
            _Sc_RailTargetManager.instance.EndRun();
        boomerangActive = shurikenRandomTrue = false;
        if (!projFromPool)
            return;
        SetColliders(false);
        extras = authored;
    }

    private void LeaveHolders()
    {
        if (isGravitatng && Entity.Parent is { } anchor)
            anchor.GetInParents<_Sc_GravitatingBullets>()?.RemoveBullet(anchor);
        if (storingManager != null)
            storingManager.addProj(this, add: false);
        if (snakeMaster != null)
            snakeMaster.snakeHeadList.Remove(Entity);
        if (_sateliteManager != null)
            _sateliteManager.SateliteActiveNumber(add: false);
    }
}
