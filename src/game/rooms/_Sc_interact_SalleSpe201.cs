namespace Korvan.Game;

/// <summary>The trial against the clock.</summary>
public sealed class _Sc_interact_SalleSpe201 : _Sc_interactScript
{
    [Unbuilt]
    public override void Interact() { }

    [Unbuilt]
    public void cancelTimer() { }
}
