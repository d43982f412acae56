namespace Korvan.Game;

public sealed partial class Sc_basicAttack
{
    private const float BurstPause = 0.05f;
    private const float RadialFeedbackDelay = 0.25f;
    private const float PerfectFunnel = 100;
    private const float RumblePerShot = 0.01f;

    /// <summary>The place of each muzzle's shot in <see cref="shotBullets"/>.</summary>
    private static readonly int[] SlotOfMuzzle = [2, 3, 1, 4, 0];

    /// <summary>The muzzles in firing order. An even volley leaves out the first, which is the centre.</summary>
    private static readonly int[] FiringOrder = [0, 2, 1, 4, 3];

    // The actions that the attack answers.
    public bool mainAtk;
    public bool secondaryAtk;

    public Entity muzzleSpawnPoint = null!;
    public bool debugBuffMuzzle;
    public _Sc_audioEvent? attackSound;
    public _Sc_audioEvent? laserSound;
    public _Sc_audioEvent? secondShotAvailableSound;
    public float rumbleTimeBullet;
    public float rumbleStrenghtBullet;

    public bool canShoot = true;

    // The tutorial's two locks.
    public bool gunDead;
    public bool onBoardingLockShot;

    private bool isCharged;
    private float currentChargeTime;

    private _Sc_audioEvent? attackEndSound;
    private bool hasAttackEndSound;

    /// <summary>The last volley's shots, from the top of the fan to its bottom.</summary>
    private readonly _Sc_pistolBullet?[] shotBullets = new _Sc_pistolBullet?[MostShots];
    private bool isLastBullet;
    private bool canSendRadialFeedback = true;

    /// <summary>The form in which a shot leaves the gun.</summary>
    private enum ShotKind
    {
        Normal,
        Gravitating,
        Rail,
        KomboSlice,
    }

    public int LastVolleyFrame { get; private set; } = -1;

    /// <summary>The gap within a burst. A bonus shortens the whole of it, the fixed pause too.</summary>
    private Wait bulletBurstWFS =>
        Wait.Seconds(burstDelay + BurstPause * (baseBurstDelay > 0 ? burstDelay / baseBurstDelay : 1));

    private bool IsBlocked => gunDead || Hub.sc_dash.dashing;

    private bool IsLockedByTutorial =>
        _Sc_roundManager.InTutorial && (onBoardingLockShot || !_Sc_TutorialProgression.instance.unlockedGun);

    /// <summary>Called in every frame of a held primary action, and once for each press of the secondary.</summary>
    public void ProcessInput(bool primary)
    {
        isCharged = currentChargeTime >= atkChargeTime;
        if (!(primary ? mainAtk : secondaryAtk))
            return;
        if (!canShoot)
        {
            if (!primary && !mainAtk && canSendRadialFeedback && _Sc_radialCoolDown.Exists)
                _Sc_radialCoolDown.instance.SetCdRobot(cdTime, display: true);
            return;
        }
        if (Hub.sc_dash.dashing)
            return;
        if (chargeAtk && !isCharged)
            currentChargeTime += primary ? App.FullFrames : 1;
        else
            Fire();
    }

    public void switchResetCD() => canShoot = true;

    /// <summary>Fires one volley.</summary>
    public void shootBullets(int bulletsToShoot, bool iskomboSlice = false, bool isRail = false)
    {
        if (IsBlocked || IsLockedByTutorial)
            return;
        ApplyFunnel();
        OpenVolley();
        if (isRail)
            ActivateBullet(PoolTags.RailBulletsPooler, railStartPoint, ShotKind.Rail);
        else if (iskomboSlice)
            FireSlice(bulletsToShoot);
        else
            FireFan(bulletsToShoot);
        var extraRumble = bulletsToShoot < 2 ? 0 : bulletsToShoot * RumblePerShot;
        Sc_Rumble.Shot(rumbleStrenghtBullet + extraRumble, rumbleTimeBullet);
        resetStats();
    }

    /// <summary>Rolls the effects of the coming volley. What is already on stays on.</summary>
    public void chanceCalculator()
    {
        var roll = Roll.From1To100;
        canPushback |= roll.AtMost(pushbackChance);
        canStun |= roll.AtMost(stunChance);
        explode |= roll.AtMost(explodeChance);
        homing |= roll.AtMost(bulletHomingChance);
        canDot |= roll.AtMost(dotChance);
        destroyOnEnemy &= !roll.AtMost(bulletGhostChance);
        bulletOndestruction |= roll.AtMost(bulletsOnDestroyChance);
        if (roll.AtMost(doubleBulletsOnDestroyChance) && !doubleBulletOndestruction)
            bulletOndestruction = doubleBulletOndestruction = true;
        electrochoc = Roll.From0To100.AtMostIfAny(electroChances);
    }

    private static ReadOnlySpan<int> MuzzlesOf(int shots)
    {
        shots = Math.Clamp(shots, 0, MostShots);
        return FiringOrder.AsSpan(shots % 2 == 0 ? 1 : 0, shots);
    }

    private void Fire()
    {
        currentChargeTime = 0;
        if (burst)
            Run(bulletsBurst(bulletNumber));
        else
            FireVolley(bulletNumber, isLast: true);
        Run(shootCD());
    }

    private void FireVolley(int shots, bool isLast)
    {
        isLastBullet = isLast;
        shootBullets(shots);
        isLastBullet = false;
    }

    private IEnumerator<Wait> bulletsBurst(int bulletNumberReceived)
    {
        for (var volley = 0; volley < burstNumber; volley++)
        {
            FireVolley(bulletNumberReceived, isLast: volley == burstNumber - 1);
            yield return bulletBurstWFS;
        }
    }

    private IEnumerator<Wait> shootCD()
    {
        canShoot = false;
        if (secondaryAtk)
            ShowCooldown();
        yield return Wait.Seconds(cdTime);
        Sc_Rumble.instance.Rumble(0, 0, 0);
        canShoot = true;
        if (!secondaryAtk)
            yield break;
        if (_Sc_radialCoolDown.Exists)
            _Sc_radialCoolDown.instance.cdRobotReady();
        secondShotAvailableSound.PlayAt(Position);
    }

    private void ShowCooldown()
    {
        // The second slot of the pilot's bar is the tactical ability's.
        if (IsKorvans)
            _Sc_AbilitiesHud.instance.usedGun(SlotContent.Weapon, _Sc_AbilitiesHud.AbilitySlot);
        if (_Sc_radialCoolDown.Exists)
            _Sc_radialCoolDown.instance.SetCdRobot(cdTime, display: false);
        canSendRadialFeedback = false;
        RunAfter(RadialFeedbackDelay, setRadialFeedback);
    }

    /// <summary>The funnel narrows each shot's scatter, and its anchor force closes the fan of muzzles.</summary>
    private void ApplyFunnel()
    {
        if (funnel <= 0)
            funnel = 1;
        if (funnelAnchorForce <= 0)
            funnelAnchorForce = 1;
        rotationRange = funnel < PerfectFunnel ? baseRotationRange / funnel : 0;
        transformRange = funnel < PerfectFunnel ? baseTransformRange / funnel : 0;
        for (var muzzle = 0; muzzle < spawnPoints.Count; muzzle++)
            spawnPoints[muzzle].LocalAngle = baseAngles[muzzle] / funnelAnchorForce;
    }

    private void OpenVolley()
    {
        LastVolleyFrame = Time.Frame;
        chanceCalculator();
        Shake(shakeDuration, intensity, shakeVibrato, shakeRandomness);
        startGunAnim();
        (myWeaponData?.weaponAudioEvent ?? attackSound).PlayOn(Owner.Get<SoundSource>());
        if (isLastBullet && myWeaponData is not { weaponAudioEvent: null })
            playLastAttackSound();
    }

    private void startGunAnim() => Animation.changeGunAttack(attackReceived: true, burst ? burstDelay : cdTime);

    private void playLastAttackSound()
    {
        if (hasAttackEndSound)
            attackEndSound.PlayFlat();
    }

    private void FireFan(int shots)
    {
        if (selfPulsar)
            laserSound.PlayFlat();
        Array.Clear(shotBullets);
        foreach (var muzzle in MuzzlesOf(shots))
            shotBullets[SlotOfMuzzle[muzzle]] = ActivateBullet(checkBulletType(), spawnPoints[muzzle], ShotKind.Normal);
        if (Roll.From0To99.AtMostIfAny(gravitateChance))
            createGravitBullet();
        if (chain)
            Run(delayChainBullets([.. shotBullets]));
    }

    /// <summary>The pool of the next shot, if there is one.</summary>
    private string? checkBulletType()
    {
        if (PilotIsActive && Passive.Has(Passive.A016))
            bounceNumber = baseBounce + (Hub._sc_tacticalAbilityLauncher._sc_tacticalAbility == null ? 1 : 0);
        var family =
            homing ? ShotFamily.Homing
            : bounceNumber > 0 ? ShotFamily.Bouncing
            : bounceNumber == 0 ? ShotFamily.Basic
            : null;
        return family?.Pool(canDot, spinningBullet);
    }

    /// <summary>Places, equips and starts one shot.</summary>
    private _Sc_pistolBullet? ActivateBullet(string? pool, Entity point, ShotKind kind)
    {
        if (pool == null || Pools.Take(pool) is not { } bullet)
            return null;
        bullet.SetParent(null);
        if (hasRandomSize)
            sizeMultiplier = Rng.Rules.Range(minSize, maxSize);
        Place(bullet, point, kind);
        var angle = bullet.Angle;
        bullet.Active = true;

        var shot = bullet.Require<_Sc_pistolBullet>();
        getStats(shot, kind);
        instantiateMuzzleFx();
        shot.Activation(fromPool: true, enemySourceNew: null);
        if (kind == ShotKind.KomboSlice)
            bullet.SetParent(point);
        else if (selfPulsar && kind != ShotKind.Gravitating)
            CreateLaser(bulletHomingChance > 0 ? Hub._sc_PotentialLaserTargets.getRandomtarget() : null, point, angle);
        return shot;
    }

    private void Place(Entity bullet, Entity point, ShotKind kind)
    {
        switch (kind)
        {
            case ShotKind.Normal:
                var scatter = new Vector2(Within(transformRange), Within(transformRange));
                bullet.Place(point.Position + scatter, point.Right.Angle() + Within(rotationRange));
                break;
            case ShotKind.Rail:
                var destination = _Sc_RailTargetManager.instance.getDestination(0) ?? point;
                bullet.Place(point.Position, (destination.Position - point.Position).Angle());
                break;
            default:
                bullet.Place(point.Position, point.Parent!.Angle);
                break;
        }
        if (kind == ShotKind.Gravitating)
            bullet.SetParent(point);

        static float Within(float range) => Rng.Rules.Range(-range, range);
    }

    private void instantiateMuzzleFx()
    {
        if (debugBuffMuzzle || unlockedTemporaryBuff)
        {
            Flash(EffectTags.MuzzleBuff);
            return;
        }
        Flash(canDot ? EffectTags.Muzzle1Poison : EffectTags.Muzzle1);
        Flash(canDot ? EffectTags.Muzzle2Poison : EffectTags.Muzzle2);
    }

    private void Flash(string effect) =>
        Effects.Play(effect, muzzleSpawnPoint.Position, Entity.Angle, muzzleSpawnPoint);

    private void setRadialFeedback() => canSendRadialFeedback = true;
}
