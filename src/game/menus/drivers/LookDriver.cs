namespace Korvan.Game;

/// <summary>Drives the animator beside it by a set of bools, of which one is true at a time.</summary>
public abstract class LookDriver(params string[] looks) : Component
{
    protected Animator? myAnimator => Get<Animator>();

    /// <summary>Shows the look at an index of the set. Any other index leaves the look as it is.</summary>
    protected void Show(int look)
    {
        if (look < 0 || look >= looks.Length || myAnimator is not { } animator)
            return;
        animator.SetOnly(looks[look], looks);
    }

    protected void Show(string look) => Show(Array.IndexOf(looks, look));
}
