/*
 * Changes the player between two bodies and brings the rest of the game into line with the one
 * that is active. Switch is the paid way in and ForceSwitch the free one; both go through
 * EnterKorvan or LeaveKorvan, which call Activate, and then through Complete. Activate has to come
 * first, because Complete and the properties IsPilot and IsKorvan read the charActif that it
 * writes. It also clears canSwitch and canForceSwitch, and after a paid switch the Cooldown
 * coroutine gives them back. Init must run before the first switch, to set the starting body and
 * its circles.
 */
namespace Korvan.Game;

/// <summary>Knows which body is active, and changes between the pilot and the Korvan.</summary>
public sealed partial class Sc_Switch : PlayerPart
{
    /// <summary>
    /// Both values are also indices into Hub.goList, so they must match the order of the bodies in
    /// that list.
    /// </summary>
    public const int Pilot = 0;
    public const int Korvan = 1;

    private const float ZoomTime = 0.15f;
    private const float MeshDelay = 0.2f;
    /// <summary>
    /// The bar states don't follow charActif: the Korvan is 1 in both, but the pilot is 0 there and
    /// 2 here, so Activate picks a state instead of passing the body on.
    /// </summary>
    private const int KorvanBarState = 1;
    private const int PilotBarState = 2;

    /// <summary>
    /// Seconds that Cooldown waits after a paid switch.
    /// </summary>
    public float cdTime = 5;

    public _Sc_simpleAudioEvent? switchSound;
    public Entity spawnpointLightning = null!;
    public float delayBurstEffect = 0.2f;
    public float slowMotionTime;
    public float slowMotionIntensity;
    public float slowMotionDelay;
    public float shakeDuration;
    public float intensity;
    public float shakeRandomness;
    public int shakeVibrato;

    // The tutorial's objectives of entering and of leaving the Korvan, while they are pending.
    public bool firstRobotOnBoarding;
    public dialogueData? firstRobotDial;
    public _Sc_TriggerSalleEnemies? firstRobotRoom;
    public bool endRobotOnBoarding;
    public dialogueData? endRobotDial;

    /// <summary>The player's next switch locks all switching.</summary>
    public bool onBoardingNextSwitchLock;
    /// <summary>
    /// Refuses paid and forced switches alike, since IsReady and ForceSwitch both test it.
    /// </summary>
    public bool onBoardingLockSwitch;

    /// <summary>The active body: <see cref="Pilot"/> or <see cref="Korvan"/>.</summary>
    public int charActif;

    /// <summary>The gauge grants this to the pilot, and the cooldown to the Korvan.</summary>
    public bool canSwitch;
    /// <summary>
    /// Starts true, so a forced switch is possible before any paid one has run its cooldown.
    /// </summary>
    public bool canForceSwitch = true;

    public bool IsPilot => charActif == Pilot;

    public bool IsKorvan => charActif == Korvan;

    /// <summary>Whether the player may change bodies now, which needs energy or, with E022, crebuks.</summary>
    internal bool IsReady =>
        canSwitch
        && !onBoardingLockSwitch
        && (_Sc_energieRobot.currentEnergy > Gauge.minimumEnergyToUnSiwtch || _Sc_energieRobot.CanPayInCrebuks);

    private static _Sc_energieRobot Gauge => Hub._sc_energieRobot;

    public void Init()
    {
        // The pilot starts without the right to switch, and has to wait until the gauge grants it.
        canSwitch = false;
        charActif = Pilot;
        Hub._sc_tacticalAbilityLauncher.charID = Pilot;
        foreach (var body in Hub.goList)
        {
            var character = body.Require<Sc_ActiveCharacter>();
            character.startActive = body == Hub.PilotBody;
            character.GetRefs();
        }
        SwapSecondCircles();
        setMovementSpeed();
    }

    /// <summary>The switch that the player asks for.</summary>
    public void Switch()
    {
        if (IsReady)
            switchAction();
    }

    /// <summary>A switch that costs nothing, and starts no cooldown, drain or regeneration.</summary>
    public void ForceSwitch()
    {
        // The energy and canSwitch are not tested here, so a forced switch works on an empty
        // gauge.
        if (onBoardingLockSwitch || !canForceSwitch)
            return;
        if (IsPilot)
        {
            Gauge.EndCrebukBurn();
            EnterKorvan(forced: true);
        }
        else
            LeaveKorvan(forced: true);

        Complete(forced: true);
    }

    /// <summary>
    /// Ends the zoom state without waiting for switchZoom. The pilot also loses the urgency camera,
    /// while the Korvan's setting stays as it is.
    /// </summary>
    public void resetSwitchZoom()
    {
        _Sc_camera.instance.inZoomSwitch = false;
        if (IsPilot)
            _Sc_camera.instance.canUseUrgencyCam = false;
    }

    protected override void OnDestroyed() => firstRobotRoom = null;

    private void switchAction()
    {
        if (_Sc_roundManager.InTutorial)
            TutorialHelper.instance.SetArrowTarget(target: null, useCircle: true);
        Gauge.EndCrebukBurn();
        if (IsPilot)
            EnterKorvan(forced: false);
        else
            LeaveKorvan(forced: false);
        // Only the paid path starts the cooldown. It waits before it touches a flag, so it can
        // start ahead of Complete.
        Run(Cooldown());
        Complete(forced: false);
        // Set last, so the switch that triggers the lock still goes through and the next one is
        // refused. The |= keeps a lock that was already on.
        onBoardingLockSwitch |= onBoardingNextSwitchLock;
    }

    private void EnterKorvan(bool forced)
    {
        _Sc_Chronometre.instance.setCanRun(false);
        Activate(Korvan);
        if (!forced)
        {
            _Sc_AchievmentsManager.Report(Achievement.KorvanSummoned);
            Gauge.stopIncreaseEnergy();
            Gauge.startDecreaseEnergy();
            _Sc_hitStop.instance.slowMotion(slowMotionTime, slowMotionIntensity, slowMotionDelay);
        }
        Hub.sc_player_fire.switchResetCD();
        if (_Sc_radialCoolDown.Exists)
            _Sc_radialCoolDown.instance.enableRobotGauge();
        Effects.PlayOn(EffectTags.SwitchLightnings, spawnpointLightning);
        if (firstRobotOnBoarding)
            _Sc_onBoardingObjectiveHud.instance.specialObjectiveEnd(
                hasDial: true,
                firstRobotDial,
                startFight: true,
                firstRobotRoom,
                enableRecap: false
            );
        // Creates one bullet for each point of the pilot's shield, so a shield of 3 gives three
        // and a shield of 0 gives none.
        if (!forced && Passive.Has(Passive.E037))
            for (var shield = 0; shield < Hub._sc_piloteHealth.currentShield; shield++)
                Hub.sc_player_fire.createGravitBullet();
    }

    private void LeaveKorvan(bool forced)
    {
        // A paid return restarts the chronometer in every case. A forced one leaves it alone while
        // the scene holds a _Sc_FakeNavmeshDone.
        if (!forced || Scene.Find<_Sc_FakeNavmeshDone>() == null)
            _Sc_Chronometre.instance.setCanRun(true);
        Activate(Pilot);
        Hub._sc_tacticalAbilityLauncher.switchResetCD();
        Gauge.stopDecreaseEnergy();
        if (!forced)
            Gauge.startIncreaseEnergy();
        _Sc_AbilitiesHud.instance.resetAbilityCoolDown(_Sc_AbilitiesHud.AbilitySlot);
        if (_Sc_radialCoolDown.Exists)
            _Sc_radialCoolDown.instance.enablePilotGauge();
        if (forced)
            S009Heal();
        _Sc_energieRobotHud.instance.resetEnergyGaugeState();
        if (Passive.Has(Passive.E023))
            Hub.sc_player_fire.setE023Active();
        if (endRobotOnBoarding)
            _Sc_onBoardingObjectiveHud.instance.specialObjectiveEnd(
                hasDial: true,
                endRobotDial,
                startFight: false,
                roomFight: null,
                enableRecap: false
            );
        if (Passive.Has(Passive.E041))
            Run(E041Activation());
    }

    /// <summary>
    /// Expects the body that is not active. Given the active one, it would switch that body on and
    /// then straight off again, as previous and character would be the same.
    /// </summary>
    private void Activate(int character)
    {
        // Kept before charActif is overwritten, or the old body could no longer be found.
        var previous = charActif;
        charActif = character;
        canSwitch = canForceSwitch = false;
        Hub.goList[character].Require<Sc_ActiveCharacter>().SwitchActiveCharacter(isActif: true);
        Hub.goList[previous].Require<Sc_ActiveCharacter>().SwitchActiveCharacter(isActif: false);
        // Follows the change of charActif, since the circles are enabled from IsPilot and
        // IsKorvan.
        SwapSecondCircles();
        Hub.PilotBody[PilotLayout.PassiveEffects].Active = IsPilot;

        _Sc_KorvansExperience.instance.canrun = IsKorvan;
        Scene.Find<_Sc_AbilityHudParentAnimator>()?.setState(IsKorvan ? KorvanBarState : PilotBarState);
        _Sc_AbilitiesHud.instance.isHidden = IsKorvan;
        if (_Sc_PostProcessEffectsManager.Exists)
            _Sc_PostProcessEffectsManager.instance.profileSettings(character);
    }

    private void SwapSecondCircles()
    {
        Hub.PilotBody[BodyLayout.SecondCircle].Require<CircleCollider>().Enabled = IsPilot;
        Hub.KorvanBody[BodyLayout.SecondCircle].Require<CircleCollider>().Enabled = IsKorvan;
    }

    private void Complete(bool forced)
    {
        Hub.findAttackScript(charActif);
        Hub.findMovementsScript(charActif);
        setMovementSpeed();
        Animation.changeCharacter(charActif);

        var ring = Hub._sc_switchAoe.Burst(Position, Entity, delayBurstEffect);
        // The ring is null when its pool had none left, and then only this step is skipped.
        if (forced)
            ring?.Get<_Sc_ParticleManager>()?.manualStart(isSlow: false);
        Shake(shakeDuration, intensity, shakeVibrato, shakeRandomness);
        Run(switchZoom());
        switchSound.PlayOn(Get<SoundSource>());
        Scene.Find<_Sc_impactSensitiveObjects>()?.LaunchListReaction();
        // charActif is read when the delay ends, not now, so a further switch within those 0.2
        // seconds gives the mesh of the latest body. The mesh number is one above the body's: 1
        // for the pilot, 2 for the Korvan.
        RunAfter(MeshDelay, () => Hub._sc_piloteHealth.forceSetMesh(charActif + 1));
    }

    private IEnumerator<Wait> Cooldown()
    {
        yield return Wait.Seconds(cdTime);
        canForceSwitch = true;
        // The body is checked after the wait, as it may have changed meanwhile. The pilot stops
        // here with canForceSwitch alone.
        if (!IsKorvan)
            yield break;
        canSwitch = true;

        // With a cdTime of 5 and a gauge that empties after 3 seconds, the Korvan stays until
        // second 5. Then crebuks carry it on or ForceSwitch sends the pilot back, which works
        // because canForceSwitch was set above.
        if (_Sc_energieRobot.currentEnergy > 0)
            yield break;

        // A gauge that ran dry during the cooldown could not throw the pilot out at the time.
        if (_Sc_energieRobot.CanPayInCrebuks)
            Gauge.checkCrebukEnergy();
        else
            ForceSwitch();
    }

    private IEnumerator<Wait> switchZoom()
    {
        var camera = _Sc_camera.instance;
        // The &= can only turn the urgency camera off, and the |= after the zoom can only turn it
        // on. The pilot therefore loses it at once, and the Korvan has it for certain 0.15 seconds
        // later.
        camera.canUseUrgencyCam &= IsKorvan;
        camera.inZoomSwitch = true;
        yield return Wait.Seconds(ZoomTime);
        camera.inZoomSwitch = false;
        camera.canUseUrgencyCam |= IsKorvan;
    }
}
