namespace Korvan.Game;

/// <summary>Lets the player talk to the speaker in reach.</summary>
public sealed class _Sc_dialogueTrigger : Component
{
    private const string Prompt = "interactionSpeak";

    private _Sc_pnj? currentPnj;

    private _Sc_dialogueOnPnj? _sc_dialogueOnPnj;
    private bool textDisplayed;

    // Each of the player's colliders reports for itself.
    private int contacts;

    internal string? CurrentPrompt => textDisplayed ? Prompt : null;

    public void Interact()
    {
        if (currentPnj != null && !currentPnj.myPnjData.triggerPnj)
            _sc_dialogueOnPnj?.interact();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag != Tags.Pnj || other.Get<_Sc_pnj>() is not { } speaker)
            return;
        if (contacts++ > 0 && speaker == currentPnj)
            return;
        currentPnj = speaker;
        _sc_dialogueOnPnj = speaker.myPnjData.bubblePnj ? speaker.Get<_Sc_dialogueOnPnj>() : null;
        _sc_dialogueOnPnj?.setNameBubble(!_sc_dialogueOnPnj.inDialogue);
        if (speaker.myPnjData.triggerPnj)
            _sc_dialogueOnPnj?.interact();
        if (textDisplayed)
            return;
        textDisplayed = true;
        Prompts.Show(Prompt, speaker.myPnjData.pnjName);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Entity.Tag != Tags.Pnj || --contacts > 0)
            return;
        if (_sc_dialogueOnPnj != null)
        {
            _sc_dialogueOnPnj.endDialogue();
            _sc_dialogueOnPnj.setNameBubble(false);
        }
        var wasShown = textDisplayed;
        (currentPnj, textDisplayed) = (null, false);
        if (wasShown)
            Prompts.Hide();
    }
}
