namespace Korvan.Game;

/// <summary>Shows or hides a skeleton, with its animator.</summary>
public sealed class BDT_ActivateAnimationComponent : AiAction
{
    public Entity skeleton = null!;
    public bool activate = true;

    protected override void Act()
    {
        skeleton.Active = activate;
        skeleton.ShowSkeleton(activate);
    }
}
