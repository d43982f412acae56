namespace Korvan.Content;

/// <summary>What a box in the world lies over.</summary>
/// <param name="Share">Of the thing that it hides the most of.</param>
/// <param name="Area">Of all that it hides.</param>
public readonly record struct Hidden(float Share, float Area)
{
    public bool IsAny => Area > 0;
}
