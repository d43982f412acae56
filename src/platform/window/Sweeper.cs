namespace Korvan.Platform;

/// <summary>Collects young objects little and often.</summary>
/// <remarks>
/// Most of what play allocates lives on, as enemies and pooled shots do, and a collection costs by what lives. Left to
/// itself the runtime lets over ten megabytes gather, and then stops a fight for several frames.
/// </remarks>
internal sealed class Sweeper : Service
{
    private const int BytesBetweenSweeps = 400_000;

    private long allocatedAtLastSweep;

    protected override void EndFrame()
    {
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        if (allocated - allocatedAtLastSweep < BytesBetweenSweeps)
            return;
        allocatedAtLastSweep = allocated;
        GC.Collect(1);
    }
}
