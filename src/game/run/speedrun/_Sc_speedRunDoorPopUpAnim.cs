namespace Korvan.Game;

/// <summary>A gate's pop-up: it counts up to the stamped time beside the goal, and ends green or red.</summary>
public sealed class _Sc_speedRunDoorPopUpAnim : Component
{
    public const int Closed = 0;
    public const int Opening = 1;
    public const int Shown = 2;
    public const int Closing = 3;
    public const int Valid = 4;
    public const int Locked = 5;

    /// <summary>For each state: its bool, and the state that follows it after a while, if any.</summary>
    private static readonly (string Parameter, int? Next, float After)[] States =
    [
        ("idleClose", null, 0),
        ("open", Shown, 0.2f),
        ("idleOpen", null, 0),
        ("close", Closed, 0.27f),
        ("valid", Shown, 0.7f),
        ("lock", Shown, 0.3f),
    ];

    /// <summary>How long the count takes, whatever the time.</summary>
    public float setUpTime = 3;
    public Color normalColor = Color.White;
    public Color validColor = new(0, 1, 0);
    public Color lockColor = new(1, 0, 0);

    private bool canRun;
    private bool hasAlreadyCalculated;
    private bool hasBeenOpened;
    private float currentTime;
    private float destinationTime;
    private float goalTime;
    private Sequence followUp;

    public Label CountedText => Entity[0][0].Require<Label>();

    public void SetState(int state)
    {
        if (state is < Closed or > Locked || (state == Opening && hasBeenOpened))
            return;
        hasBeenOpened |= state == Opening;
        if (state == Closed)
        {
            currentTime = destinationTime = 0;
            (CountedText.Text, CountedText.Color) = (ClockText.Of(0), normalColor);
            setGoalTime(0);
        }
        for (int i = 0; i < States.Length; i++)
            Require<Animator>().SetBool(States[i].Parameter, i == state);
        followUp.Stop();
        if (States[state].Next is { } next)
            followUp = RunAfter(States[state].After, () => SetState(next));
    }

    public void setCurrentTime(float sentTime)
    {
        (destinationTime, currentTime) = (sentTime, 0);
        if (!hasAlreadyCalculated)
            RunAfter(0.2f, () => hasAlreadyCalculated = canRun = true);
        else if (!canRun)
            ShowResult();
    }

    public void setGoalTime(float sentTime)
    {
        goalTime = sentTime;
        Entity[0][1].Require<Label>().Text = ClockText.Of(sentTime);
    }

    public void Reset()
    {
        hasAlreadyCalculated = hasBeenOpened = false;
        if (canRun)
            ShowResult();
        else
            SetState(Closed);
    }

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        currentTime += destinationTime / setUpTime * Time.Delta;
        if (currentTime < destinationTime)
            CountedText.Text = ClockText.Of(currentTime);
        else
            ShowResult();
    }

    private void ShowResult()
    {
        canRun = false;
        bool inTime = destinationTime <= goalTime;
        (CountedText.Text, CountedText.Color) = (ClockText.Of(destinationTime), inTime ? validColor : lockColor);
        SetState(inTime ? Valid : Locked);
    }
}
