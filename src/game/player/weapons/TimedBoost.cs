namespace Korvan.Game;

/// <summary>A damage boost that lasts a few seconds. Each trigger adds a countdown, so a renewed boost runs out faster.</summary>
public sealed class TimedBoost(float percent, float duration = 3)
{
    private const float Tick = 0.1f;

    private float remaining;

    public float Percent { get; } = percent;

    public bool IsOn { get; private set; }

    public IEnumerator<Wait> Countdown()
    {
        IsOn = true;
        remaining = duration;
        while (true)
        {
            yield return Wait.Seconds(Tick);
            if (remaining <= 0)
                break;
            remaining -= Tick;
        }
        IsOn = false;
    }
}
