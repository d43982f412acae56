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
        if (!canApply || !other.IsPlayer() || Scene.Find<_Sc_applyTutorialLockers>() is not { } _tutoLocker)
            return;
        canApply = false;
        if (obtainGun)
            _tutoLocker.lockShoot(true);
        if (obtainInterfacePilote)
        {
            _tutoLocker.lockHudVie(true);
            _tutoLocker.lockHudXp(true);
        }
        if (obtainInterafceCT)
            _tutoLocker.lockHudCT(true);
        if (obtainInterfaceRobot)
            _tutoLocker.lockHudKorvan(true);
        if (losekorvan)
            _tutoLocker.lockSwitch(true);
        if (obtainHp)
            _tutoLocker.lockhealth1(true);
        if (obtainKorvan)
            Run(launchObtainKorvan(_tutoLocker));
        else
            Entity.Destroy();
    }

    private IEnumerator<Wait> launchObtainKorvan(_Sc_applyTutorialLockers _tutoLocker)
    {
        var korvansSpawnPoint = Entity[0].Position;
        var carcasseDoli = Entity[1].Require<_Sc_carcasseDoliAnimState>();
        _Sc_camera.instance.onBoardingKorvanCine((ThePlayer.Hub.Position + korvansSpawnPoint) / 2);
        ThePlayer.Animation.enterKorvanAnim();
        carcasseDoli.changeAnimState(1);
        yield return Wait.Seconds(1);
        _Sc_ScreenShake.instance.Shake(5, 0.1f);
        yield return Wait.Seconds(1);
        carcasseDoli.changeAnimState(2);
        yield return Wait.Seconds(3);

        _tutoLocker.lockSwitch(false);
        ThePlayer.Animation.stopEnterKorvan();
        ThePlayer.MoveTo(korvansSpawnPoint);
        _Sc_camera.instance.stopOnBoardingKorvanCine();
        Entity.Destroy();
    }
}
