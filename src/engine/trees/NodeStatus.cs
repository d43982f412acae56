namespace Korvan.Engine;

/// <summary>What one evaluation of a behaviour-tree node came to.</summary>
public enum NodeStatus
{
    Inactive,
    Failure,
    Success,
    Running,
}
