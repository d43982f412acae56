using System.Runtime.InteropServices;

namespace Korvan.Platform;

/// <summary>Hands back to the system the memory that rasterising or building a scene used, which both heaps would otherwise keep.</summary>
internal static class ScratchMemory
{
    private const int LittleSlack = 2_000_000;
    private const int UsualSlack = 32_000_000;
    private const int TrimThreshold = -1;
    private const int MapThreshold = -3;

    /// <summary>Runs work on many threads, each of which would otherwise keep native memory that no release can reach.</summary>
    public static T Frugally<T>(Func<T> work)
    {
        AllowSlack(LittleSlack);
        try
        {
            return work();
        }
        finally
        {
            // A software driver takes and frees megabytes in every frame.
            AllowSlack(UsualSlack);
        }
    }

    public static unsafe void Release()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);

        // Only the GNU C library has this, and only it needs it.
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out nint trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }

    private static unsafe void AllowSlack(int bytes)
    {
        if (!NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out nint setOption))
            return;
        foreach (int option in (int[])[TrimThreshold, MapThreshold])
            ((delegate* unmanaged<int, int, int>)setOption)(option, bytes);
    }
}
