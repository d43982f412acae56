namespace Korvan.Game;

/// <summary>A pool that is filled in advance and then grows only up to a limit.</summary>
public abstract class CappedPooler : Pooler
{
    /// <summary>The copies made in advance, which may exceed the limit.</summary>
    public int spawnCount;

    private bool isFilled;
    private int currentOverflowIndex;

    protected override void OnStart() => Fill();

    /// <summary>A free copy, else a new one, else a busy one in turn when <paramref name="takeOver"/> allows.</summary>
    protected Entity? Next(int limit, bool takeOver)
    {
        // A pool can be asked in the frame that creates it, before it has started.
        Fill();
        if (FirstFree() is { } free)
            return free;
        if (pooledObjects.Count < limit)
            return Grow();
        if (!takeOver || limit <= 0)
            return null;
        var busy = pooledObjects[currentOverflowIndex];
        currentOverflowIndex = (currentOverflowIndex + 1) % limit;
        return busy;
    }

    private void Fill()
    {
        if (isFilled)
            return;
        isFilled = true;
        while (pooledObjects.Count < spawnCount)
            Grow();
    }
}
