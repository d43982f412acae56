namespace Korvan.Game;

/// <summary>A zone of the tutorial that starts or ends an objective, once, and sets the locks that go with it.</summary>
public sealed class _Sc_onBoardingObjectiveTrigger : Component
{
    private const float LeastGunLockSeconds = 5;

    /// <summary>The zone ends an objective; otherwise it starts one.</summary>
    public bool endObjectiveTrigger;

    /// <summary>An ending zone speaks its dialogue, and leaves the objective to the dialogue's end.</summary>
    public bool endObjectiveLaunchDial;
    public bool endDialLaunchFight;

    /// <summary>The run manager sets this zone off when input first comes back.</summary>
    public bool isFirstQuest;
    public _Sc_DoorSystem? doorToClose;
    public OnBoardingObjectiveData? myObjectiveDataToSend;
    public dialogueData? myDialogueDataToSend;
    public List<Entity> targetsList = [];
    public _Sc_TriggerSalleEnemies? roomToSend;

    public bool lockShot;
    public bool lockConcentration;
    public bool lockSwitch;
    public bool lockEnergyDecrease;
    public bool firstRobotQuest;
    public bool onBoardingShield;
    public bool unlockXp;
    public bool unlockPickUpPsym;
    public bool unlockPickUpCt;

    public bool alreadyInteract;

    private static _Sc_onBoardingObjectiveHud Tracker => _Sc_onBoardingObjectiveHud.instance;

    /// <summary>Acts as an entry would, but closes no door and sets no lock.</summary>
    public void avtivateQuest(Collider collider)
    {
        if (App.IsDeveloper)
            Log.Info($"avtivateQuest {collider.Entity.Name}");
        if (!alreadyInteract)
            Act(collider);
    }

    public void activateTargets()
    {
        foreach (var target in targetsList)
        {
            if (target != null)
                target.Require<_Sc_onBoardingTarget>().objectiveStart();
            _Sc_TutorialProgression.instance.canPickUpPsym |= unlockPickUpPsym;
            _Sc_TutorialProgression.instance.canPickUpCt |= unlockPickUpCt;
        }
    }

    protected override void OnCreated()
    {
        if (isFirstQuest)
            _Sc_roundManager.instance.questStart = this;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (alreadyInteract || !other.IsPlayer())
            return;
        if (endObjectiveTrigger)
        {
            doorToClose?.SetDoorActive();
            if (unlockXp)
                UnlockExperience();
        }
        Act(other);
        if (alreadyInteract && endObjectiveTrigger && endObjectiveLaunchDial)
            ApplyLocks();
    }

    private void Act(Collider collider)
    {
        if (endObjectiveTrigger && !endObjectiveLaunchDial)
        {
            alreadyInteract = true;
            Tracker.objectiveProgress();
            return;
        }
        if (myDialogueDataToSend == null || collider.Entity.Parent?.Get<_Sc_dialogueOnPnj>() is not { } speaker)
            return;

        alreadyInteract = true;
        speaker.Announce(myDialogueDataToSend, myObjectiveDataToSend);
        Tracker.lastObjectiveTrigger = this;
        if (!endObjectiveTrigger)
        {
            Tracker.roomToOpen = roomToSend;
            return;
        }
        speaker.startOnBoardingFight |= endDialLaunchFight;
        speaker.lastOnBoardingRoom = roomToSend;
    }

    private void UnlockExperience()
    {
        var experience = ThePlayer.Hub._sc_playerExperience;
        (experience.onBoardingXP, experience.roomToOpen) = (true, roomToSend);
        MenuPassif.instance.isOnBoarding = true;
    }

    private void ApplyLocks()
    {
        var hub = ThePlayer.Hub;
        if (lockShot)
        {
            hub.sc_player_fire.onBoardingLockShot = true;
            CallLater(LeastGunLockSeconds, () => Tracker.nextProgressUnlockShot = true);
        }
        if (lockConcentration)
            _Sc_TutorialProgression.instance.unlockedShield = false;
        if (firstRobotQuest)
        {
            hub.sc_switch.firstRobotOnBoarding = hub.sc_switch.endRobotOnBoarding = true;
            hub.sc_switch.firstRobotRoom = roomToSend;
            _Sc_energieRobotHudAnim.instance.canShowShield = false;
        }
        hub.sc_switch.onBoardingNextSwitchLock |= lockSwitch;
        hub._sc_energieRobot.onBoardingLockDecrease |= lockEnergyDecrease;
        if (onBoardingShield)
            hub._sc_energieRobot.onBoardingUnlockShieldRoom = roomToSend;
    }
}
