namespace Korvan.Game;

/// <summary>Shows, animates and hides a rune and its sword.</summary>
public sealed class _Sc_SwordRuneAnimState : Component
{
    public const int Starting = 0;
    public const int Idling = 1;
    public const int Closing = 2;
    public const float CloseTime = 0.6665f;

    private const float RuneStartTime = 1;
    private const float SwordStartTime = 0.2335f;

    public Animator runeAnimator = null!;
    public Animator swordAnimator = null!;
    public Curve shrinkCurve = null!;
    public Vector2 baseScale = Vector2.One;

    public void setRuneState(int state)
    {
        if (state == Closing)
            Run(Shrink());
        else
            Show(runeAnimator, state, RuneStartTime);
    }

    public void setSwordState(int state) => Show(swordAnimator, state, SwordStartTime);

    /// <summary>Clears the parameters of the rune (true) or of the sword.</summary>
    public void setAllStateFalse(bool animator) => Write(animator ? runeAnimator : swordAnimator, -1);

    public void resetSkeletons()
    {
        StopAll();
        runeAnimator.Entity.Active = swordAnimator.Entity.Active = false;
        runeAnimator.Entity.LocalScale = baseScale;
    }

    private static void Write(Animator animator, int state)
    {
        animator.SetBool("start", state == Starting);
        animator.SetBool("idle", state == Idling);
        animator.SetBool("close", state == Closing);
    }

    private void Show(Animator animator, int state, float startTime)
    {
        if (state == Starting)
        {
            animator.Entity.Active = true;
            RunAfter(startTime, () => Write(animator, Idling));
        }
        Write(animator, state);
    }

    private IEnumerator<Wait> Shrink()
    {
        var shrink = new CurvePlayback(shrinkCurve, CloseTime);
        while (shrink.Advance())
        {
            runeAnimator.Entity.LocalScale = baseScale * shrink.Value;
            yield return Wait.Frame;
        }
    }
}
