namespace Korvan.Game;

/// <summary>Counts the run's nanites over into the total. It only shows: the wallet holds them already.</summary>
public sealed class _Sc_menuRewardNanite : WidgetDriver
{
    public Label naniteGainText = null!;
    public Label naniteText = null!;
    public Animator naniteTextAnimator = null!;

    private int naniteGain;
    private int naniteValue;

    public void Begin()
    {
        myAnimator.Play("Start");
        naniteGain = Math.Max(Sc_EndStats.instance.nanitesValue, 0);
        naniteValue = _Sc_moneyManager.instance.nanitesCount - naniteGain;
        Write();
        RunAfter(Wait.Real(2), CountNow);
    }

    public void CountNow()
    {
        StopAll();
        Run(Count());
    }

    private IEnumerator<Wait> Count()
    {
        bool hasGain = naniteGain > 0;
        while (naniteGain > 0)
        {
            naniteGain--;
            naniteValue++;
            Write();
            yield return Wait.Frame;
        }
        if (hasGain)
            this.Pulse(naniteTextAnimator, "GainAnim", Wait.Real(0.75f));
        yield return Wait.Real(0.5f);
        if (_Sc_menuReward.instance.menuState != _Sc_menuReward.Buttons)
            _Sc_menuReward.instance.goToButtonMenu();
    }

    private void Write()
    {
        naniteGainText.Text = naniteGain > 0 ? $"+{naniteGain}" : "";
        naniteText.Text = $"{naniteValue}";
    }
}
