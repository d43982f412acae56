namespace Korvan.Game;

/// <summary>The trial that adds a wave to every room.</summary>
public sealed class _Sc_interactS303 : _Sc_interactScript
{
    [Unbuilt]
    public override void Interact() { }

    [Unbuilt]
    public void reward() { }
}
