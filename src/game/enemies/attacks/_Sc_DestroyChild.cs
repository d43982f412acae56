namespace Korvan.Game;

/// <summary>Removes the attack that hangs below its object.</summary>
public sealed class _Sc_DestroyChild : Component
{
    public void destroyChild()
    {
        if (Entity.ChildCount > 0)
            Entity[0].Destroy();
    }
}
