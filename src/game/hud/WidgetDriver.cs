namespace Korvan.Game;

/// <summary>A component that speaks for the animator beside it.</summary>
public abstract class WidgetDriver : Component
{
    public Animator myAnimator => field ??= Require<Animator>();
}
