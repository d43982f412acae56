using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;

namespace Korvan.Tools;

/// <summary>Where this thread's time has gone. The difference of two readings tells a real hitch from a busy machine.</summary>
/// <param name="ProcessorMs">The time in which the thread had a core. Only Linux tells; elsewhere it is all the time.</param>
internal readonly record struct Effort(
    double WallMs,
    double ProcessorMs,
    double CollectingMs,
    double CompilingMs,
    int Entities
)
{
    private const int ThreadClock = 3;

    public static Effort SoFar()
    {
        double wallMs = Stopwatch.GetElapsedTime(0).TotalMilliseconds;
        return new(
            wallMs,
            OperatingSystem.IsLinux() && ReadClock(ThreadClock, out var time) == 0
                ? time.Seconds * 1e3 + time.Nanoseconds / 1e6
                : wallMs,
            GC.GetTotalPauseDuration().TotalMilliseconds,
            JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds,
            Scene.EntityCount
        );
    }

    public static Effort operator -(Effort later, Effort earlier) =>
        new(
            later.WallMs - earlier.WallMs,
            later.ProcessorMs - earlier.ProcessorMs,
            later.CollectingMs - earlier.CollectingMs,
            later.CompilingMs - earlier.CompilingMs,
            later.Entities - earlier.Entities
        );

    public override string ToString() =>
        $"{WallMs:F0} ms: {ProcessorMs:F0} on a core, {CollectingMs:F0} collecting, {CompilingMs:F0} compiling; {Entities} more entities";

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int ReadClock(int clock, out ClockTime time);

    /// <summary>A time as the system gives it.</summary>
    private readonly record struct ClockTime(long Seconds, long Nanoseconds);
}
