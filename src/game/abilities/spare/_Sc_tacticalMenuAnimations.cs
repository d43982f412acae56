namespace Korvan.Game;

/// <summary>Drives the animator of the ability exchange panel.</summary>
public sealed class _Sc_tacticalMenuAnimations : Component
{
    public const int Start = 0;
    public const int Open = 1;
    public const int Close = 4;

    public Animator myAnimator = null!;
    public int state;

    public float closeAnimationTime => myAnimator.ClipLength("close");

    public void setState(int state)
    {
        this.state = state;
        if (state is Start or Open or Close)
            myAnimator.SetTrigger(
                state switch
                {
                    Start => "start",
                    Open => "open",
                    _ => "close",
                }
            );
    }

    public void resetAnimatorValue()
    {
        myAnimator.ResetTrigger("start");
        myAnimator.ResetTrigger("open");
        myAnimator.ResetTrigger("close");
    }
}
