namespace Korvan.Platform;

/// <summary>
/// Says when logic frames are due. Much of the game counts frames, so they come at the chosen rate whatever
/// the display does: when drawing is slow, several run for one picture.
/// </summary>
public sealed class FramePacer
{
    /// <summary>Beyond this the game slows down rather than leap ahead after a stall.</summary>
    public const int MostFramesPerPicture = 4;

    /// <summary>Lateness, in frames, that is let pass so that a display's jitter does not double frames up.</summary>
    private const double Slack = 0.25;

    private double? nextFrameAt;

    public double SecondsUntilDue(double now) => Math.Max(0, (nextFrameAt ?? now) - now);

    /// <summary>How many frames to run at this time, in seconds; they then count as run.</summary>
    public int TakeDueFrames(double now, int framesPerSecond)
    {
        double period = 1.0 / framesPerSecond;
        double framesLate = (now - (nextFrameAt ??= now)) / period;
        if (framesLate < -Slack)
            return 0;
        int frames = 1 + (int)Math.Clamp(framesLate - Slack, 0, MostFramesPerPicture);
        nextFrameAt = frames > MostFramesPerPicture ? now + period : nextFrameAt + frames * period;
        return Math.Min(frames, MostFramesPerPicture);
    }
}
