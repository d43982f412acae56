namespace Korvan.Game;

/// <summary>Opens and closes the energy gauge and its two hints, for the shield and for the switch.</summary>
public sealed class _Sc_energieRobotHudAnim : SingleWidget<_Sc_energieRobotHudAnim>
{
    public const int Idle = 0;
    public const int Open = 2;
    public const int Closed = 3;
    private const float ResetSeconds = 0.15f;

    public Animator? shieldInfosAnimator;
    public Animator? switchInfosAnimator;
    public bool shieldInfosActive;
    public bool switchInfosActive;
    public bool canShowShield = true;

    public void changeAnim(int state)
    {
        myAnimator.SetInt("state", state);
        if (state == Open)
            RunAfter(1, () => changeAnim(Idle));
    }

    public void setShieldStart()
    {
        if (canShowShield)
            SetShield(true);
    }

    public void setShieldEnd() => SetShield(false);

    public void setSwitchStart() => SetSwitch(true);

    public void setSwitchEnd() => SetSwitch(false);

    private void SetShield(bool active)
    {
        shieldInfosActive = active;
        Send(shieldInfosAnimator, "Shield", active, resets: canShowShield);
    }

    private void SetSwitch(bool active)
    {
        switchInfosActive = active;
        Send(switchInfosAnimator, "Switch", active, resets: true);
    }

    private void Send(Animator? hint, string fallback, bool active, bool resets)
    {
        if (hint == null)
        {
            myAnimator.SetBool(fallback, active);
            return;
        }
        string flag = active ? "Start" : "End";
        hint.SetOnly(flag, "Start", "End");
        if (resets)
            RunAfter(ResetSeconds, () => hint.SetBool(flag, false));
    }
}
