namespace Korvan.Game;

/// <summary>A zone that lifts some of the tutorial's locks, or stages the Korvan's waking, and then goes.</summary>
public sealed class _Sc_ObtainGun : Component
{
    public bool obtainGun;
    public bool obtainInterfacePilote;
    public bool obtainInterafceCT;
    public bool obtainInterfaceRobot;

    /// <summary>The zone's first child is then where the Korvan stands up, and its second the wreck.</summary>
    public bool obtainKorvan;
    public bool losekorvan;
    public bool obtainHp;
    public bool canApply = true;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!canApply || !other.IsPlayer() || Scene.Find<_Sc_applyTutorialLockers>() is not { } locks)
            return;
        canApply = false;
        if (obtainGun)
            locks.lockShoot(true);
        if (obtainInterfacePilote)
        {
            locks.lockHudVie(true);
            locks.lockHudXp(true);
        }
        if (obtainInterafceCT)
            locks.lockHudCT(true);
        if (obtainInterfaceRobot)
            locks.lockHudKorvan(true);
        if (losekorvan)
            locks.lockSwitch(true);
        if (obtainHp)
            locks.lockhealth1(true);
        if (obtainKorvan)
            Run(launchObtainKorvan(locks));
        else
            Entity.Destroy();
    }

    private IEnumerator<Wait> launchObtainKorvan(_Sc_applyTutorialLockers locks)
    {
        var korvansSpawnPoint = Entity[0].Position;
        var wreck = Entity[1].Require<_Sc_carcasseDoliAnimState>();
        _Sc_camera.instance.onBoardingKorvanCine((ThePlayer.Hub.Position + korvansSpawnPoint) / 2);
        ThePlayer.Animation.enterKorvanAnim();
        wreck.changeAnimState(1);
        yield return Wait.Seconds(1);
        _Sc_ScreenShake.instance.Shake(5, 0.1f);
        yield return Wait.Seconds(1);
        wreck.changeAnimState(2);
        yield return Wait.Seconds(3);

        locks.lockSwitch(false);
        ThePlayer.Animation.stopEnterKorvan();
        ThePlayer.MoveTo(korvansSpawnPoint);
        _Sc_camera.instance.stopOnBoardingKorvanCine();
        Entity.Destroy();
    }
}
