namespace Korvan.Game;

/// <summary>The terminal of the lock room.</summary>
public sealed class _Sc_Interact_S203 : Component
{
    public bool canInteract;
    public bool unlock;
    public int currentKey;

    [Unbuilt]
    public void forceOpen() { }
}
