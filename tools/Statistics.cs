namespace Korvan.Tools;

public static class Statistics
{
    /// <summary>The middle value, the mean of the middle two, or 0 of none.</summary>
    public static float Median(this IEnumerable<float> values)
    {
        float[] sorted = [.. values.Order()];
        return sorted.Length == 0 ? 0 : (sorted[(sorted.Length - 1) / 2] + sorted[sorted.Length / 2]) / 2;
    }
}
