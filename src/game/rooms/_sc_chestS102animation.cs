namespace Korvan.Game;

/// <summary>Animates the chest that is won against a countdown.</summary>
public sealed class _sc_chestS102animation : Component
{
    [Unbuilt]
    public void chestActivation() { }

    [Unbuilt]
    public void chestResetIdle() { }
}
