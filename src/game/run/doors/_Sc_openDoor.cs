namespace Korvan.Game;

/// <summary>Lets the player open a closed door by hand, outside a fight.</summary>
public sealed class _Sc_openDoor : Component
{
    internal const string Prompt = "interactionOpen";

    private _Sc_doorResize? _doorResize;

    public bool inTrigger { get; private set; }

    internal string? CurrentPrompt => inTrigger ? Prompt : null;

    /// <summary>Shows the prompt that doors and gates share.</summary>
    public static void ShowPrompt() => Prompts.Show(Prompt, "interactionObjectDoor");

    public void Interact()
    {
        if (!inTrigger || !Pause.Exists)
            return;
        if (Pause.instance.inCombat)
        {
            SystemMessage.instance.DisplayMessage("messageCombat");
            return;
        }
        if (_doorResize == null || !_doorResize.alreadyActivated)
            return;
        inTrigger = false;
        _doorResize.SetClosed(false);
        Prompts.Hide();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag != Tags.ClosedDoor)
            return;
        inTrigger = true;
        ShowPrompt();
        _doorResize = other.Entity.Parent!.Parent!.Get<_Sc_doorResize>();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Entity.Tag != Tags.ClosedDoor)
            return;
        (inTrigger, _doorResize) = (false, null);
        Prompts.Hide();
    }
}
