namespace Korvan.Game;

/// <summary>A boost that lasts a few seconds. Each trigger adds a countdown, so a renewed boost runs out faster.</summary>
public sealed class TimedBoost
{
    private const float Tick = 0.1f;

    private float remaining;

    public bool IsOn { get; private set; }

    public IEnumerator<Wait> Countdown(float duration)
    {
        (IsOn, remaining) = (true, duration);
        yield return Wait.Seconds(Tick);
        while (remaining > 0)
        {
            remaining -= Tick;
            yield return Wait.Seconds(Tick);
        }

        (IsOn, remaining) = (false, duration);
    }
}
