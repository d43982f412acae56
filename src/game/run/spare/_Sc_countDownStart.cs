namespace Korvan.Game;

/// <summary>Counts down to the start of a speedrun.</summary>
public sealed class _Sc_countDownStart : Singleton<_Sc_countDownStart>
{
    public string startMessage = "";
    public float timeInterval = 1;

    public int timeBeforeStart;

    private int originalstart;

    private Label _text => Require<Label>();

    public void startCountdown()
    {
        timeBeforeStart = originalstart;
        Run(Counting());
    }

    protected override void OnInstanceCreated() => originalstart = timeBeforeStart;

    private IEnumerator<Wait> Counting()
    {
        _text.Enabled = true;
        while (true)
        {
            _text.Text = $"{timeBeforeStart}";
            yield return Wait.Seconds(timeInterval);
            if (timeBeforeStart <= 1)
                break;
            timeBeforeStart--;
        }
        _text.Text = startMessage;
        _Sc_Chronometre.instance.setCanRun(true);
        yield return Wait.Seconds(0.5f);
        _text.Enabled = false;
    }
}
