namespace Korvan.Game;

/// <summary>Deactivates its entity as soon as that has no parent.</summary>
public sealed class _Sc_CheckIfParent : Component
{
    protected override void OnFrame()
    {
        if (Entity.Parent == null)
            Entity.Active = false;
    }
}
