namespace Korvan.Game;

/// <summary>An attack that a chooser may deal, and its record.</summary>
public sealed class AttackOption(int actionId, string actionName = "")
{
    public readonly int actionId = actionId;
    public readonly string actionName = actionName;

    /// <summary>Choices since this one was last dealt.</summary>
    public int timeUnused;
    public int totalUses;
}
