namespace Korvan.Game;

// The chips that put off a shot's end: shuriken, spike, last effort and boomerang.
public sealed partial class _Sc_pistolBullet
{
    private const float BladeScale = 1.2f;
    private const float BladeDelay = 0.01f;
    private const float SpikeTime = 3;
    private const float LastEffortHold = 2;

    private Entity? shurikenChild;
    private bool holdsLastEffort;
    private Action? expireIntoLastEffort;

    /// <summary>Asked as the flight begins, and again as it ends, since the list may have filled meanwhile.</summary>
    private bool MayHoldLastEffort => enemyProj || _Sc_LastEffortList.instance.HasRoom;

    /// <summary>Plants the shot where it is for a while.</summary>
    public void spikeActivation() => Run(spikeCorou());

    private void TendStandingBlade()
    {
        if (bulletSpeed > 0)
        {
            DropBlade();
        }
        else if (shurikenChild is null && !isDying)
        {
            ComeToRest();
            AttachBlade();
        }
    }

    private void ComeToRest()
    {
        bulletSpeed = originalSpeed = origiginalBulletSpeed = bulletRotatingSpeed = 0;
        Halt();
    }

    private void AttachBlade()
    {
        shurikenChild = Effects.Place(EffectTags.Shuriken, Position, Entity.Angle, Entity);
        if (shurikenChild is null)
            return;
        shurikenChild.LocalScale = new(BladeScale);
        var blade = _Sc_ShurikenPuceTrigger.On(shurikenChild);
        blade.manualStart(hasFastSpeed: true);
        blade.launch();
    }

    private void DropBlade()
    {
        // A blade that has finished may be riding on another shot by now.
        if (shurikenChild != null && shurikenChild.Parent == Entity)
        {
            shurikenChild.SetParent(null);
            _Sc_ShurikenPuceTrigger.On(shurikenChild).endShuriken();
        }
        shurikenChild = null;
    }

    private void SpinBeforeDeath()
    {
        playerBoomerangTarget = null;
        DestroyPulsar();
        LeaveLastEffort();
        StopAll();
        isDoingShuriken = true;
        bulletSpeed = 0;
        Halt();
        SetColliders(false);
        Run(shurikenBeforeDeath());
    }

    private IEnumerator<Wait> shurikenBeforeDeath()
    {
        yield return Wait.Seconds(BladeDelay);
        ComeToRest();
        if (shurikenChild is null)
            AttachBlade();
        if (shurikenChild?.Get<_Sc_RotateParticles>() is { speed: > 0 } spinner)
            yield return Wait.Seconds(360 / spinner.speed);
        deathShurikenIsDone = true;
        isDoingShuriken = false;
        launchDestroyBullet("fromShurBefDeath");
    }

    private IEnumerator<Wait> spikeCorou()
    {
        Run(unbreakableCorou());
        (spiked, canBeSpiked, bulletSpeed) = (true, false, 0);
        if (isJavelot || isBoomerangObject || isDeathOrb)
            ShakeBriefly();
        yield return Wait.Seconds(SpikeTime);
        if (isJavelot && vanishFxSpawnPoint != null)
            Effects.PlayAt(EffectTags.JavelotVanishFx, vanishFxSpawnPoint);
        if (canLastEffort)
            Run(lastEffortCorou());
        else
            DestroyProjectile(AgainstSomething, fromEnm: false);
    }

    private void ExpireIntoLastEffort()
    {
        if (spiked)
            return;
        if (MayHoldLastEffort)
            Run(lastEffortCorou());
        else
            DestroyProjectile(0, fromEnm: false);
    }

    private IEnumerator<Wait> lastEffortCorou()
    {
        bulletSpeed = 0;
        holdsLastEffort = canLastEffort;
        if (holdsLastEffort)
            _Sc_LastEffortList.instance.updateList(add: true, this);
        yield return Wait.Seconds(canLastEffort ? LastEffortHold : maghTwinOrbEffortTime);
        LeaveLastEffort();
        DestroyProjectile(0, fromEnm: false);
    }

    private void LeaveLastEffort()
    {
        if (holdsLastEffort && _Sc_LastEffortList.Exists)
            _Sc_LastEffortList.instance.updateList(add: false, this);
        holdsLastEffort = false;
    }

    private void ReturnToPlayer()
    {
        Run(unbreakableCorou());
        TurnBack(playerBoomerangTarget);
        Halt();
        (boomerangActive, canBoomerang, turnBackFrame) = (true, false, Time.Frame);
    }

    private void ReturnToThrower()
    {
        Run(unbreakableFromWallsOnlyCorou());
        TurnBack(boomerangObjectTarget);
        (boomerangObjectactive, canBoomerangObject, canEndBoomerangObject) = (true, false, true);
    }

    private void TurnBack(Entity? home)
    {
        if (home != null)
            Entity.Face(home.Position);
        bulletSpeed = originalSpeed;
        lifetime.Stop();
    }

    private IEnumerator<Wait> unbreakableCorou()
    {
        unbreakable = true;
        yield return Wait.Seconds(invulTime);
        unbreakable = false;
    }

    private IEnumerator<Wait> unbreakableFromWallsOnlyCorou()
    {
        unbreakableFromWalls = true;
        yield return Wait.Seconds(invulTime);
        unbreakableFromWalls = false;
    }
}
