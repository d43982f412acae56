namespace Korvan.Game;

/// <summary>The fill of one heart or shield: it runs up when gained, and beats and flickers as the last one.</summary>
public sealed class _Sc_colorFlick : Component
{
    public Vector2 flickSize = new(0.5f);
    public Vector2 gainPunch = new(-0.5f, 2.1f);
    public float interval = 2.5f;
    public int vibrato = 1;
    public float totalTime = 1;
    public float fillingSpeed = 2;
    public float totalTimeFlick = 1;
    public float flickSpeed = 1;
    public Curve redFlick = Curve.Linear((0, 1), (1, 0));
    public Curve whiteFlick = Curve.Linear((0, 0), (1, 1));

    private bool canRun;
    private float currentTime;

    public Image gauge => field ??= Require<Image>();
    public bool isLast { get; private set; }

    private Entity Body => Entity.Parent!;

    public void FillObject()
    {
        currentTime = 0;
        gauge.Fill = 0;
        canRun = true;
    }

    public void setfull() => gauge.Fill = 1;

    public void ActivateLastObject(bool activation, int source = 0)
    {
        isLast = activation;
        StopAll();
        if (activation)
        {
            Run(Beat());
            Run(Flicker());
            return;
        }
        gauge.Color = Color.White;
        Tweens.Rewind(Body);
    }

    protected override void OnFrame()
    {
        if (!canRun || isLast)
            return;
        if (currentTime < totalTime)
        {
            currentTime += fillingSpeed * Time.Delta;
            gauge.Fill = currentTime / totalTime;
            return;
        }
        canRun = false;
        setfull();
        Body.PunchScale(gainPunch, 0.3f);
    }

    private IEnumerator<Wait> Beat()
    {
        while (true)
        {
            Tweens.Complete(Body);
            Body.PunchScale(flickSize, interval, vibrato);
            yield return Wait.Seconds(interval);
        }
    }

    private IEnumerator<Wait> Flicker()
    {
        for (bool towardsRed = true; ; towardsRed = !towardsRed)
        {
            var curve = towardsRed ? redFlick : whiteFlick;
            for (
                float currentTimeFlick = 0;
                currentTimeFlick < totalTimeFlick;
                currentTimeFlick += flickSpeed * Time.Delta
            )
            {
                Redden(curve.Evaluate(currentTimeFlick));
                yield return Wait.Frame;
            }
            Redden(towardsRed ? 0 : 1);
            yield return Wait.Seconds(interval);
        }
    }

    private void Redden(float paleness) => gauge.Color = new(1, paleness, paleness);
}
