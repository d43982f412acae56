namespace Korvan.Game;

/// <summary>Opens or hides one group of HUD widgets.</summary>
public abstract class HudGroupDriver<T> : SingleWidget<T>
    where T : HudGroupDriver<T>
{
    protected bool startOpen;
    private bool hidden;

    /// <summary>Takes a <see cref="HudGroup"/> state; any other number sends the present one again.</summary>
    public virtual void setState(int state)
    {
        if (state is HudGroup.Open or HudGroup.Hidden)
        {
            hidden = state == HudGroup.Hidden;
            startOpen = !hidden;
        }
        setAnimator();
    }

    public virtual void setAnimator()
    {
        myAnimator.SetBool("startOpen", startOpen);
        myAnimator.SetBool("hidden", hidden);
    }
}
