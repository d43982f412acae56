namespace Korvan.Game;

/// <summary>The older, full-screen dialogue box. It shows the lines of <see cref="currentPnj"/> as they are written.</summary>
public sealed class _Sc_dialogueInterface : Singleton<_Sc_dialogueInterface>
{
    /// <summary>The seconds for each letter.</summary>
    public float textSpeed = 0.03f;

    public _Sc_pnj? currentPnj;
    public bool inDialogue;

    private bool canOpenAnim = true;
    private int dialogueIndex;

    private float defaultTextSpeed;
    private bool canExit;
    private bool nextDialogue;
    private bool canInteract = true;
    private bool textAllVisible;

    private Entity nextButton => Entity[0];

    private Image nameBubble => nextButton[0].Require<Image>();

    private Label nameText => nextButton[0][0].Require<Label>();

    private Label dialogueText => nextButton[1].Require<Label>();

    private _Sc_dialogueInterfaceAnimation _sc_dialogueInterfaceAnimation => Require<_Sc_dialogueInterfaceAnimation>();

    private Typewriter? _typewriter => dialogueText.Get<Typewriter>();

    public static void ResetDefaultController() => InputMaps.UseOnly(InputMaps.Default);

    public void OpenUI()
    {
        if (!canOpenAnim)
            return;
        _sc_dialogueInterfaceAnimation.Play("open");
        (dialogueIndex, canOpenAnim) = (0, false);
        RunAfter(0.25f, () => canOpenAnim = true);
    }

    public void closeUI() => _sc_dialogueInterfaceAnimation.Play("close");

    public void nextDialogueAnim() => _sc_dialogueInterfaceAnimation.Play("Pressed");

    public void setMenuController()
    {
        InputMaps.UseOnly(InputMaps.Menu);
        UiEvents.Select(nextButton);
    }

    public void setNameAndColor()
    {
        var speaker = currentPnj!.myPnjData;
        (nameText.Text, nameText.Color, nameBubble.Color) = (speaker.pnjName, speaker.pnjNameColor, speaker.pnjColor);
        showCurrentDialogue();
    }

    public void showCurrentDialogue()
    {
        textAllVisible = nextDialogue = false;
        dialogueText.Text = currentPnj!.myDialogueData.conversationBlock[dialogueIndex];
    }

    /// <summary>Types the line by itself, for a box without a typewriter.</summary>
    public void StartshowText() => Run(showText());

    public void interact()
    {
        if (!inDialogue || !canInteract)
            return;
        canInteract = false;
        RunAfter(0.2f, () => canInteract = true);
        if (canExit)
        {
            exitDialogue();
        }
        else if (nextDialogue)
        {
            showCurrentDialogue();
            nextDialogueAnim();
        }
        else
        {
            showAllText();
        }
    }

    public void showAllText()
    {
        if (textAllVisible)
            FinishDialogue();
        else
            _typewriter?.Skip();
    }

    public void setTextAllVisible(bool value)
    {
        textAllVisible = value;
        if (value)
            FinishDialogue();
    }

    public void FinishDialogue()
    {
        textSpeed = defaultTextSpeed;
        if (currentPnj == null)
            return;
        nextDialogue = dialogueIndex + 1 < currentPnj.myDialogueData.conversationBlock.Count;
        canExit = !nextDialogue;
        if (nextDialogue)
            dialogueIndex++;
    }

    public void exitDialogue()
    {
        closeUI();
        ResetState();
        _Sc_camera.instance.startEndDialogue();
        RunAfter(0.5f, ResetDefaultController);
    }

    public void ResetState() => (currentPnj, inDialogue, canExit, dialogueIndex) = (null, false, false, 0);

    public void ClearText() => (nameText.Text, dialogueText.VisibleCharacters) = ("", 0);

    protected override void OnInstanceCreated()
    {
        defaultTextSpeed = textSpeed;
        _typewriter?.Finished += () => setTextAllVisible(true);
    }

    protected override void OnFrame()
    {
        if (inDialogue && Input.Pressed("UICancel"))
            exitDialogue();
        if (Input.Pressed("UISubmit"))
            interact();
    }

    private IEnumerator<Wait> showText()
    {
        dialogueText.VisibleCharacters = 0;
        yield return Wait.Seconds(dialogueIndex == 0 ? 0.5f : 0.05f);
        for (int visibleCount = 1; visibleCount < dialogueText.CharacterCount; visibleCount++)
        {
            dialogueText.VisibleCharacters = visibleCount;
            yield return Wait.Seconds(textSpeed);
        }

        dialogueText.VisibleCharacters = int.MaxValue;
        FinishDialogue();
    }
}
