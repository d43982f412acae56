namespace Korvan.Game;

/// <summary>Rates the machine for the first launch's graphics settings.</summary>
public static partial class DetectHardware
{
    /// <summary>The hardware tier, from 0 (the weakest) to 6.</summary>
    [Unbuilt]
    public static int DetectQualityLevel() => 6;
}
