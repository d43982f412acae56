namespace Korvan.Tests;

internal static class Allocation
{
    private const int Rounds = 3;

    /// <summary>
    /// The bytes that a piece of work allocates every time: the least of a few rounds, since the first warms up, and the
    /// runtime now and then charges a thread for work of its own.
    /// </summary>
    public static long Of(Action work)
    {
        long least = long.MaxValue;
        for (int round = 0; round < Rounds; round++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            work();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
