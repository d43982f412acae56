namespace Korvan.Engine;

/// <summary>What a sequence yields: a length of game or real time. No wait ends in the frame in which it began.</summary>
public readonly record struct Wait(float Duration, bool IsRealTime)
{
    /// <summary>Until the next frame, at any time scale. An unset wait is this one.</summary>
    public static Wait Frame => default;

    public static Wait Seconds(float seconds) => new(seconds, IsRealTime: false);

    public static Wait Real(float seconds) => new(seconds, IsRealTime: true);
}
