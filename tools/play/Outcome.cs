namespace Korvan.Tools;

/// <summary>How a playthrough ended. Only the first two are sound.</summary>
public enum Outcome
{
    Won,
    Died,
    Stuck,
    Error,
}
