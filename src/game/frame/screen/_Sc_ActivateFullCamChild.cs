namespace Korvan.Game;

/// <summary>Activates one object on request, as from an animation event.</summary>
public sealed class _Sc_ActivateFullCamChild : Component
{
    public Entity? child;

    public void activate()
    {
        if (child != null)
            child.Active = true;
    }
}
