/*
 * Plays the moves of the whole ability bar and switches its animator off again after the timed
 * ones. The constants index Flags, so both must keep the same order.
 */
namespace Korvan.Game;

/// <summary>Opens and closes the whole ability bar. Its animator sleeps between two moves.</summary>
public sealed class _Sc_AbilityHudParentAnimator : SingleWidget<_Sc_AbilityHudParentAnimator>
{
    public const int Idle = 0;
    public const int Close = 1;
    public const int Open = 2;
    public const int OpenAtStart = 3;
    public const int Hidden = 4;

    private static readonly string[] Flags = ["idle", "close", "open", "startOpen", "hidden"];

    public float delayOpenAnimation = 1;
    public float delayCloseAnimation = 1;
    public float delayStartAnimation = 1;

    private bool isActive;

    public void setState(int state)
    {
        if (state is < Idle or > Hidden)
            return;
        // The animator has to be awake before its flags are set. Idle does not wake it, and is
        // therefore ignored while it sleeps.
        if (state != Idle)
            SetActive(true);
        if (!isActive)
            return;

        myAnimator.SetOnly(Flags[state], Flags);
        if (SleepDelay(state) is { } delay)
            RunAfter(delay, () => SetActive(false));
    }

    /// <summary>
    /// Idle and Hidden have no delay, so they schedule no sleep.
    /// </summary>
    private float? SleepDelay(int state) =>
        state switch
        {
            Open => delayOpenAnimation,
            OpenAtStart => delayStartAnimation,
            Close => delayCloseAnimation,
            _ => null,
        };

    private void SetActive(bool active) => myAnimator.Enabled = isActive = active;
}
