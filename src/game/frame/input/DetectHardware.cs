namespace Korvan.Game;

/// <summary>Rates the machine for the first launch's graphics settings.</summary>
public static class DetectHardware
{
    private const int UnknownFrequency = 2000;

    // What OpenGL 3.3 guarantees; it has no way to ask for more.
    private const int ShaderLevel = 40;
    private const int VideoMegabytes = 1024;

    private static readonly int[] levelmult = [500, 1500, 7000, 12000, 18000, 27000, 41000];

    /// <summary>
    /// The display's rate as a measure of the machine, or 0 where it is none. It tells a fast phone from a slow one,
    /// but says nothing about a desktop, and would put a good one at 30 frames a second.
    /// </summary>
    public static int DetectRefreshRate() => OperatingSystem.IsAndroid() ? Screen.RefreshRate : 0;

    /// <summary>The hardware tier, from 0 (the weakest) to 6.</summary>
    public static int DetectQualityLevel()
    {
        var memory = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
        return Tier(
            DetectRefreshRate(),
            ShaderLevel,
            Environment.ProcessorCount,
            VideoMegabytes,
            memory,
            Screen.Width,
            Screen.Height
        );
    }

    /// <summary>The tier of a machine with these figures; memory is in megabytes.</summary>
    public static int Tier(
        int refreshRate,
        int shaderLevel,
        int processors,
        int videoMemory,
        int memory,
        int width,
        int height
    )
    {
        var frequency = refreshRate == 0 ? UnknownFrequency : refreshRate;
        var fillRate = shaderLevel switch
        {
            < 10 => 15 * frequency / 4,
            < 20 => 15 * frequency / 2,
            < 40 => 15 * frequency,
            < 50 => 30 * frequency,
            _ => 60 * frequency,
        };
        if (processors < 4)
            fillRate /= 2;
        fillRate = videoMemory switch
        {
            >= 4096 => fillRate * 8,
            >= 2048 => fillRate * 6,
            >= 1024 => fillRate * 3,
            _ => fillRate / 2,
        };
        fillRate = memory switch
        {
            <= 2047 => fillRate / 2,
            <= 4096 => fillRate * 2,
            <= 8192 => fillRate * 4,
            _ => fillRate * 6,
        };
        Log.Info(
            string.Format(
                "Frequency:{0} shaderLevel:{1} Ram:{2} Vram:{3} CpuCount:{4} Screen:{5}x{6} fillrate:{7}",
                frequency,
                shaderLevel,
                memory,
                videoMemory,
                processors,
                width,
                height,
                fillRate
            )
        );

        var pixelLoad = (width * height + 120000) * 0.00008;
        return levelmult.SkipLast(1).Count(threshold => fillRate > pixelLoad * threshold);
    }
}
