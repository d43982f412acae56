namespace Korvan.Game;

/// <summary>The time left before a loot goblin escapes. Hitting it buys more.</summary>
public sealed class _Sc_LutinTimer : Component
{
    public float timeToKill = 10;
    public float fleeSpeed = 1;

    /// <summary>Seconds gained for each point of damage.</summary>
    public float bonusTime = 0.1f;

    public bool canRun;
    public bool canFlee;

    private float currentTime;

    public void ManualStart() => (canRun, canFlee, currentTime) = (true, false, timeToKill);

    public void ResetTimer() => (canRun, canFlee, currentTime) = (false, false, timeToKill);

    public void updateTimeToKill(float damages) =>
        currentTime = MathF.Min(currentTime + bonusTime * damages, timeToKill);

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        if (currentTime > 0)
            currentTime -= fleeSpeed * Time.Delta;
        else
            (canRun, canFlee) = (false, true);
    }
}
