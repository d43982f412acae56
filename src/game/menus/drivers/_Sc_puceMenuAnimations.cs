namespace Korvan.Game;

/// <summary>A chip menu's driver, which also knows how long its closing takes.</summary>
public sealed class _Sc_puceMenuAnimations : _Sc_puceEquippedAnimation
{
    public Clip? closeAnimation;

    public float closeAnimationTime => closeAnimation?.Length ?? 0;

    public void resetAnimatorValue()
    {
        foreach (var trigger in Triggers.OfType<string>())
            Require<Animator>().ResetTrigger(trigger);
    }
}
