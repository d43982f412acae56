namespace Korvan.Game;

/// <summary>A speaker's bubbles. The pilot's also hold the player still, and move the tutorial on when they close.</summary>
public sealed class _Sc_dialogueOnPnj : Component
{
    private const float BubblePunch = 0.1f;
    private const float MarkerPunch = 0.25f;

    /// <summary>Raised with the speaker when a dialogue starts, and with null when one ends.</summary>
    public static Action<_Sc_dialogueOnPnj?>? DialogueStarted;

    /// <summary>The speaker is the pilot.</summary>
    public bool onBoardingDialogue;

    // What the end of a dialogue does. The objective's flags stay as they are until they are next set.
    public bool launchObjective;
    public bool successObjective;
    public _Sc_TriggerSalleEnemies? lastOnBoardingRoom;
    public bool startOnBoardingFight;
    public bool objectiveOpenRecap;
    public _Sc_onBoardingTarget? onBoardingTargetRef;

    public bool inDialogue;
    public int dialogueIndex;
    public bool textAllVisible;

    private OnBoardingObjectiveData? objectiveData;

    private dialogueData _dialogueData = new();

    public static _Sc_dialogueOnPnj OfPilot => ThePlayer.Pilot.Require<_Sc_dialogueOnPnj>();

    public Entity HudParentTransform => Entity[onBoardingDialogue ? PilotLayout.DialogueCanvas : BubbleLayout.Canvas];

    private _Sc_pnj _sc_pnj => Require<_Sc_pnj>();

    private pnjData _pnjData => _sc_pnj.myPnjData;

    private Entity dialogueTransform => HudParentTransform[BubbleLayout.Line];

    private Entity nextIcon => HudParentTransform[BubbleLayout.NextMarker];

    private Label dialogueText => dialogueTransform.Require<Label>();

    private _Sc_LoadTextlanguage _loadTextLanguage => dialogueTransform.Require<_Sc_LoadTextlanguage>();

    private Typewriter? _typewriter => dialogueTransform.Get<Typewriter>();

    /// <summary>Speaks some lines.</summary>
    /// <param name="thenFight">A room whose fight starts when they end.</param>
    public void Say(dialogueData lines, _Sc_TriggerSalleEnemies? thenFight = null)
    {
        _sc_pnj.myDialogueData = lines;
        Pause.instance.enableDialogueComponent();
        startDialogue();
        if (thenFight != null)
            (startOnBoardingFight, lastOnBoardingRoom) = (true, thenFight);
    }

    /// <summary>Speaks lines whose end starts an objective or, without one, advances the running one.</summary>
    public void Announce(dialogueData lines, OnBoardingObjectiveData? objective)
    {
        ThePlayer.Hub._sc_dialogueOnBoarding = this;
        (launchObjective, successObjective) = (objective != null, objective == null);
        objectiveData = objective ?? objectiveData;
        Say(lines);
    }

    public void interact()
    {
        if (inDialogue)
            showAllText();
        else if (!onBoardingDialogue)
            startDialogue();
    }

    public void startDialogue()
    {
        _dialogueData = _sc_pnj.myDialogueData;
        if (_dialogueData.conversationBlock.Count == 0)
            return;
        DialogueStarted?.Invoke(this);
        (inDialogue, dialogueIndex) = (true, 0);
        dialogueText.Text = "";
        setDialogueBubble(true);
        setNameBubble(false);
        startText();
        if (!onBoardingDialogue)
            return;
        ThePlayer.Hub.forceInfiniteStunDialogue();
        ThePlayer.Halt();
        ThePlayer.StandStill();
        _Sc_camera.instance.onBoardingKorvanCine(Position);
    }

    public void startText()
    {
        setTextAllVisible(false);
        _loadTextLanguage.setText(_dialogueData.conversationBlock[dialogueIndex++]);
    }

    /// <summary>Finishes the line that is being typed, or goes on to the next.</summary>
    public void showAllText()
    {
        if (textAllVisible)
            nextDialogue();
        else if (_typewriter is { } typewriter)
            typewriter.Skip();
        else
            Log.Error($"textAnimator is NULL {Entity.Name} | {onBoardingDialogue}");
    }

    public void nextDialogue()
    {
        if (dialogueIndex >= _dialogueData.conversationBlock.Count)
            endDialogue();
        else if (!_pnjData.triggerPnj)
            startText();
    }

    public void endDialogue()
    {
        (inDialogue, dialogueIndex) = (false, 0);
        dialogueText.Text = "";
        setDialogueBubble(false);
        if (onBoardingDialogue)
            ReleasePlayer();
        else
            setNameBubble(true);
        MoveObjective();
        if (onBoardingDialogue)
            Pause.instance.disableDialogueComponent();
        if (objectiveOpenRecap)
        {
            objectiveOpenRecap = false;
            PersoRecapScreen.instance.canOpenRecapLaunch();
        }
        DialogueStarted?.Invoke(null);
    }

    public void setTextAllVisible(bool value)
    {
        textAllVisible = value;

        nextIcon.Active = value;
        if (value)
            nextIcon.PunchScale(nextIcon.LocalScale * MarkerPunch, 0.3f, vibrato: 0);
    }

    public void setDialogueBubble(bool value) => ShowBubble(BubbleLayout.DialogueBubble, value, seconds: 0.3f);

    public void setNameBubble(bool value) => ShowBubble(BubbleLayout.NameBubble, value, seconds: 0.25f);

    protected override void OnCreated()
    {
        setDialogueBubble(false);
        setNameBubble(false);
        if (_pnjData.pnjName.Length > 0)
            HudParentTransform[BubbleLayout.Name].Require<_Sc_LoadTextlanguage>().setText(_pnjData.pnjName);
        _typewriter?.Finished += () => setTextAllVisible(true);
    }

    private void ShowBubble(ChildPath path, bool shown, float seconds)
    {
        var bubble = HudParentTransform[path];
        bubble.Active = shown;
        if (shown)
            bubble.PunchScale(bubble.LocalScale * BubblePunch, seconds, vibrato: 5);
    }

    private void ReleasePlayer()
    {
        ThePlayer.Hub.freeInfiniteStunDialogue();
        _Sc_camera.instance.stopOnBoardingKorvanCine();
        if (lastOnBoardingRoom == null || !startOnBoardingFight)
            return;
        lastOnBoardingRoom.startFight();
        (lastOnBoardingRoom, startOnBoardingFight) = (null, false);
    }

    private void MoveObjective()
    {
        if (launchObjective && objectiveData != null)
        {
            Pause.instance.enableOnBoardingComponents();
            _Sc_onBoardingObjectiveHud.instance.setNewObjective(objectiveData);
        }
        else if (!launchObjective && successObjective)
        {
            _Sc_onBoardingObjectiveHud.instance.objectiveProgress();
        }
    }
}
