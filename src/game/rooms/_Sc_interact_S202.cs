namespace Korvan.Game;

/// <summary>The trial that must be won without being hit.</summary>
public sealed class _Sc_interact_S202 : _Sc_interactScript
{
    public bool canBeHit;
    public bool hasBeenHit;

    [Unbuilt]
    public void hitEndRoom() { }

    [Unbuilt]
    public override void Interact() { }

    [Unbuilt]
    public void desacCollBloquant() { }
}
