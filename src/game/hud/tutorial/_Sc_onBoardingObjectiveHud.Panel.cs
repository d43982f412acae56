namespace Korvan.Game;

public sealed partial class _Sc_onBoardingObjectiveHud
{
    private const string DashObjective = "OnBoarding_Objective_03";
    private const string SwitchObjective = "OnBoarding_Objective_14";
    private const string ShieldObjective = "OnBoarding_Objective_18";
    private const string InventoryObjective = "OnBoarding_Objective_21";
    private const string LevelUpObjective = "OnBoarding_Objective_23";
    private const float OpenSeconds = 1.2f;
    private const float SuccessSeconds = 2;

    public _Sc_LoadTextlanguage objectiveTitleText = null!;
    public _Sc_LoadTextlanguage objectiveText = null!;
    public UiGroup objectiveNumbersParent = null!;
    public Label currentObjectiveNumber = null!;
    public Label maxObjectiveNumber = null!;
    public _Sc_audioEvent? questStartSound;

    private Sequence nextMove;

    /// <summary>Words the objective for the device in use.</summary>
    public void OnControllerChanged(ContolsType controller)
    {
        if (currentObjectiveData is not { } objective)
            return;
        string suffix = controller switch
        {
            ContolsType.JoystickXBOX => "XBOX",
            ContolsType.JoystickPS => "PS",
            ContolsType.Keyboard => "PC",
            _ => "TOUCH",
        };
        bool swipes =
            suffix == "TOUCH" && objective.name == DashObjective && !_Sc_OptionsToSave.instance.showDashButton;
        objectiveText.setText(swipes ? "OBObjectiveDescription2SWIPE" : objective.ObjectiveText + suffix);
    }

    public void launchQuestStartSound() => questStartSound.PlayFlat(lifetime: 3);

    public void openAnim() => Animate("open", OpenSeconds, idleAnim);

    public void updateObjectiveAnim()
    {
        Log.Info("UpdateObjective");
        Animate("update", OpenSeconds, idleAnim);
    }

    public void successAnim() => Animate("success", SuccessSeconds, Rest);

    public void idleAnim() => Animate("idle");

    public void idleVideAnim() => Animate("idleVide");

    private static void PointAtHud(string objective)
    {
        var pointer = TutorialHelper.instance;
        switch (objective)
        {
            case SwitchObjective:
                pointer.SetArrowTarget(_Sc_energieRobotHud.instance.SwitchFillbar.Entity, useCircle: true);
                break;
            case ShieldObjective:
                pointer.SetArrowTarget(_Sc_energieRobotHud.instance.ShieldFillbar.Entity, useCircle: true);
                break;
            case InventoryObjective:
                var pilot = _Sc_pilotPortrait.instance.characterTable[_Sc_pilotPortrait.TutorialPilot];
                pointer.SetArrowTarget(pilot.portaitSprite.Entity, useCircle: true);
                break;
            case LevelUpObjective when _Sc_playerPassiveStats.availableSkillPoints > 0:
                pointer.SetArrowTarget(_Sc_levelUpNotif.instance.pointerTarget, useCircle: false);
                break;
        }
    }

    private void Present(OnBoardingObjectiveData objective)
    {
        Pause.instance.enableOnBoardingComponents();
        Require<UiGroup>().Alpha = 1;
        OnControllerChanged(DisplayInput.instance.CurrentController);
        objectiveNumbersParent.Alpha = objective.objectiveHasSteps ? 1 : 0;
        if (objective.objectiveHasSteps)
        {
            currentProgress = 0;
            currentObjectiveNumber.Text = "0";
            maxObjectiveNumber.Text = $"{objective.objectiveMaxSteps}";
        }
        objectiveTitleText.setText(objective.ObjectiveTextTitle);
        openAnim();
        launchQuestStartSound();
        PointAtHud(objective.name);
    }

    private void Rest()
    {
        idleVideAnim();
        Pause.instance.disableOnBoardingComponents();
    }

    private void Animate(string flag)
    {
        nextMove.Stop();
        myAnimator.SetOnly(flag, "open", "idle", "idleVide", "update", "success");
    }

    private void Animate(string flag, float seconds, Action next)
    {
        Animate(flag);
        nextMove = RunAfter(seconds, next);
    }
}
