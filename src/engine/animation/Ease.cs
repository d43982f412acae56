namespace Korvan.Engine;

/// <summary>How a change is spread over its time.</summary>
public enum Ease
{
    Linear,
    In,
    Out,
    InOut,

    /// <summary>Arrives fast, overshoots a little and comes back.</summary>
    OutBack,

    /// <summary>Keeps the old value until the very end.</summary>
    Step,
}
