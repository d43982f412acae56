namespace Korvan.Game;

/// <summary>An object that the player uses with the interact action. The one entered last receives it.</summary>
public abstract class _Sc_interactScript : Component
{
    /// <summary>The prompt's key while a press would do something here, or else null.</summary>
    public abstract string? CurrentPrompt { get; }

    public abstract void Interact();

    /// <summary>Call when the player enters this object's trigger.</summary>
    protected void BecomeCurrent() => Sc_Cerveau.instance._sc_interactScript = this;

    /// <summary>Call when the player leaves; an object entered since stays the current one.</summary>
    protected void StopBeingCurrent()
    {
        if (Sc_Cerveau.Exists && Sc_Cerveau.instance._sc_interactScript == this)
            Sc_Cerveau.instance._sc_interactScript = null;
    }
}
