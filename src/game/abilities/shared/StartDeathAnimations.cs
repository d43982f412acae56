namespace Korvan.Game;

/// <summary>Drives the "Start" and "Death" flags of the animator on or below its object.</summary>
public abstract class StartDeathAnimations : Component
{
    private Animator? found;

    protected Animator myAnimator => found ??= Entity.GetInChildren<Animator>(includeInactive: true)!;

    protected virtual float StartSeconds => 1;

    public virtual void startAnim()
    {
        myAnimator.SetBool("Start", true);
        CancelCalls();
        CallLater(StartSeconds, endStartAnim);
    }

    public void endStartAnim() => myAnimator.SetBool("Start", false);

    public virtual void deathAnim() => myAnimator.SetBool("Death", true);
}
