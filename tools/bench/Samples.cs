/*
 * Runs a piece of work repeatedly, keeping each run's time and the total bytes its thread
 * allocated, and derives averages and percentiles from them.
 */
using System.Diagnostics;

namespace Korvan.Tools;

/// <summary>The times and the allocations of many runs of one piece of work.</summary>
public sealed class Samples
{
    private readonly List<double> milliseconds = [];
    private long bytes;

    public double Median => Percentile(50);

    public double Mean => milliseconds.Average();

    public double BytesEach => (double)bytes / milliseconds.Count;

    public void Take(Action work, int times = 1)
    {
        for (int i = 0; i < times; i++)
        {
            // Only this thread's allocations are counted. The clock is read last before the work
            // and first after it, which keeps the bookkeeping out of the time.
            long bytesBefore = GC.GetAllocatedBytesForCurrentThread(),
                start = Stopwatch.GetTimestamp();
            work();
            var elapsed = Stopwatch.GetElapsedTime(start);
            bytes += GC.GetAllocatedBytesForCurrentThread() - bytesBefore;
            milliseconds.Add(elapsed.TotalMilliseconds);
        }
    }

    public double Percentile(int percent)
    {
        // Sorts the list in place, so the order of the runs is lost. The index rounds down: of 10
        // samples the median is 9 * 50 / 100 = 4, the fifth smallest. With no samples the lookup
        // throws.
        milliseconds.Sort();
        return milliseconds[(milliseconds.Count - 1) * percent / 100];
    }
}
