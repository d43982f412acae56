namespace Korvan.Game;

/// <summary>The switchboard of the tutorial's locks. In each single lock, true unlocks and false locks.</summary>
public sealed class _Sc_applyTutorialLockers : Component
{
    /// <summary>An object of the ability bar, whose parent is the ability HUD.</summary>
    public Entity? capaciteHudObject;

    private static Sc_Cerveau Hub => ThePlayer.Hub;

    private static Rig? _gunSkeleton => ThePlayer.Pilot[BodyLayout.GunSkeleton].Get<Rig>();

    private static Animator? _gunAnim => ThePlayer.Pilot[BodyLayout.GunSkeleton].Get<Animator>();

    public void applyAllLocks()
    {
        lockShoot(false);
        LockGauges(false);
        Hub.isInTutorial = true;
        PauseMenu.instance.setPlayAgain(false);
        lockhealth1(false);
        lockCT();
    }

    public void unlockAll()
    {
        lockShoot(true);
        Hub._sc_energieRobot.canDecrease = Hub.sc_switch.canForceSwitch = true;
        Hub.sc_switch.ForceSwitch();
        LockGauges(true);
        lockHudCT(true);
        var pilot = Hub._sc_piloteHealth;
        pilot.godMode = pilot.isIntutorialMode1 = pilot.isIntutorialMode2 = false;
        Hub._sc_tacticalAbilityLauncher.isInTutorial = Hub.isInTutorial = false;
    }

    public void lockShoot(bool activate)
    {
        ThePlayer.Animation.isInTutorial = Hub.sc_player_fire.gunDead = !activate;

        _gunSkeleton?.Enabled = activate;
        _gunSkeleton?.Renderer.Enabled = activate;
        _gunAnim?.Enabled = activate;
    }

    public void lockHudVie(bool activate) => Show(_Sc_viePiloteHud.instance.Entity, activate);

    public void lockHudXp(bool activate) => Show(_Sc_experiencGaugeHud.instance.Entity, activate);

    /// <summary>Only ever shows the ability HUD.</summary>
    public void lockHudCT(bool activate)
    {
        if (activate)
            Show(capaciteHudObject?.Parent ?? _Sc_AbilitiesHud.instance.Entity, true);
    }

    public void lockHudKorvan(bool activate)
    {
        Scene.Find<_Sc_camTriggerHudEnergy>()?.canRun = activate;
        ThePlayer.Pilot[PilotLayout.GaugeLockCircle].Get<Collider>()?.Enabled = activate;
        Show(_Sc_energieRobotHud.instance.Entity, activate);
    }

    public void lockHudMiniMap(bool activate) => Show(_Sc_CanvasMiniMapHudAnim.instance.Entity, activate);

    public void lockhealth1(bool activate)
    {
        var pilot = Hub._sc_piloteHealth;
        pilot.godMode = pilot.isIntutorialMode1 = !activate;
        pilot.isIntutorialMode2 |= activate;
    }

    public void lockCT() => Hub._sc_tacticalAbilityLauncher.isInTutorial = true;

    /// <summary>True takes the Korvan away; false puts the player into it, with no way out.</summary>
    public void lockSwitch(bool activate)
    {
        var bodies = Hub.sc_switch;
        (Hub._sc_energieRobot.korvanReady, Hub._sc_energieRobot.canDecrease) = (!activate, activate);

        // An earlier forced switch has left the next one barred.
        bodies.canForceSwitch = true;
        bodies.canSwitch |= activate;
        if (bodies.IsKorvan == activate)
            bodies.ForceSwitch();
        if (!activate)
            bodies.canForceSwitch = bodies.canSwitch = false;
    }

    private static void Show(Entity widget, bool shown) => widget.GetInParents<UiGroup>()?.Alpha = shown ? 1 : 0;

    private void LockGauges(bool activate)
    {
        lockHudVie(activate);
        lockHudXp(activate);
        lockHudKorvan(activate);
        lockHudMiniMap(activate);
    }
}
