namespace Korvan.Engine;

/// <summary>How far a dungeon generator has come.</summary>
public enum GenerationStatus
{
    NotStarted,
    Generating,
    Complete,
    Failed,
}
