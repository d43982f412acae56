namespace Korvan.Game;

/// <summary>A bench that is the player's current interaction while they stand at it.</summary>
public abstract class Station(string promptKey) : _Sc_interactScript
{
    public override string? CurrentPrompt => promptKey;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlayer())
            return;
        BecomeCurrent();
        if (CurrentPrompt is { } key)
            Prompts.Show(key, "interactionObjectKey");
        OnArrived();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!other.IsPlayer() || !Sc_Cerveau.Exists)
            return;
        StopBeingCurrent();
        Prompts.Hide();
        OnLeft();
    }

    protected virtual void OnArrived() { }

    protected virtual void OnLeft() { }
}
