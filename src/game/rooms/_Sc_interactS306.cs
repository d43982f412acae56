namespace Korvan.Game;

/// <summary>The trial of the linked enemies.</summary>
public sealed class _Sc_interactS306 : _Sc_interactScript
{
    [Unbuilt]
    public override void Interact() { }

    [Unbuilt]
    public void reward() { }

    [Unbuilt]
    public void eclairSound() { }
}
