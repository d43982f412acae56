using System.Runtime.CompilerServices;

namespace Korvan.Engine;

/// <summary>How the synthesiser's inner loops are compiled.</summary>
internal static class Hot
{
    /// <summary>At full speed from the first call. The runtime would get round to it only as the first launch ends.</summary>
    public const MethodImplOptions Loop = MethodImplOptions.AggressiveOptimization;
}
