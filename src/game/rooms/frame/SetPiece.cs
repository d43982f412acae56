namespace Korvan.Game;

/// <summary>The part of a special room that the player walks up to and uses. It sits on a trigger.</summary>
public abstract class SetPiece : _Sc_interactScript
{
    /// <summary>Cleared when a use starts. Only what can be used again sets it back.</summary>
    public bool canInteract = true;

    /// <summary>The player stands in the trigger, whether or not the set piece is on offer.</summary>
    public bool playerInTrigger { get; private set; }

    /// <summary>Whether it can be used, now or later.</summary>
    public virtual bool IsInService => canInteract;

    public override string? CurrentPrompt => IsOnOffer ? PromptKey : null;

    protected virtual string PromptKey => "interactionPick";

    /// <summary>Whether a player who arrives now is offered the set piece.</summary>
    protected virtual bool IsOnOffer => canInteract;

    public void showInteractText() => Prompts.Show(PromptKey, "interactionObjectKey");

    public void removeInteractText() => Prompts.Hide();

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlayer())
            return;
        playerInTrigger = true;
        OfferItself();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!other.IsPlayer() || !Sc_Cerveau.Exists)
            return;
        playerInTrigger = false;
        StopBeingCurrent();
        removeInteractText();
        OnLeft();
    }

    /// <summary>Takes the interact action and shows the prompt, if it is on offer to a player who stands here.</summary>
    protected void OfferItself()
    {
        if (!playerInTrigger || !IsOnOffer)
            return;
        BecomeCurrent();
        showInteractText();
        OnArrived();
    }

    /// <summary>Ends a use of what can be used again, and offers it anew to a player who has stayed.</summary>
    protected void EndUse()
    {
        canInteract = true;
        OfferItself();
    }

    protected virtual void OnArrived() { }

    protected virtual void OnLeft() { }

    /// <summary>Starts a use, unless one is under way or the set piece is spent: clears the guard and the prompt.</summary>
    protected bool TryBeginUse()
    {
        if (!canInteract)
            return false;
        canInteract = false;
        removeInteractText();
        return true;
    }
}
