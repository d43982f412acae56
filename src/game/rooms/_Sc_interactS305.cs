namespace Korvan.Game;

/// <summary>The trial in which an object is defended.</summary>
public sealed class _Sc_interactS305 : _Sc_interactScript
{
    [Unbuilt]
    public override void Interact() { }

    [Unbuilt]
    public void reward() { }
}
