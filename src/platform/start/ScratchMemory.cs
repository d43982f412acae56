using System.Runtime.InteropServices;

namespace Korvan.Platform;

/// <summary>Hands back to the system the memory that rasterising or building a scene used, which both heaps would otherwise keep.</summary>
internal static class ScratchMemory
{
    public static unsafe void Release()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);

        // Only the GNU C library has this, and only it needs it.
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out nint trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
