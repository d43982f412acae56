namespace Korvan.Game;

/// <summary>The group of the pilot's portrait and hearts. Opening it reveals the hearts one by one.</summary>
public sealed class _Sc_iconSwitchHudAnim : HudGroupDriver<_Sc_iconSwitchHudAnim>
{
    private const float RevealDelay = 0.75f;

    public _Sc_viePiloteHud _viePilotHud = null!;

    public override void setState(int state)
    {
        if (state == HudGroup.Hidden)
            _viePilotHud.gameStartSetHearts(activate: false);
        base.setState(state);
    }

    public override void setAnimator()
    {
        base.setAnimator();
        if (startOpen)
            delayActivateHearts();
    }

    private void delayActivateHearts() => RunAfter(RevealDelay, () => _viePilotHud.gameStartSetHearts(activate: true));
}
