namespace Korvan.Engine;

/// <summary>Game time, which the time scale slows or stops, and real time, which it does not.</summary>
public static class Time
{
    private const float ShortestStep = 1e-4f;

    /// <summary>Game seconds of this frame; inside a fixed step, the step's length.</summary>
    public static float Delta => Clock.Delta;

    public static float RealDelta => Clock.RealDelta;

    public static float Now => (float)Clock.Now;

    public static float RealNow => (float)Clock.RealNow;

    public static int Frame => Clock.Frame;

    /// <summary>Takes effect from the next frame.</summary>
    public static float Scale
    {
        get => Clock.Scale;
        set => Clock.Scale = MathF.Max(value, 0);
    }

    /// <summary>Game seconds between physics steps.</summary>
    public static float FixedStep
    {
        get => Clock.FixedStep;
        set => Clock.FixedStep = MathF.Max(value, ShortestStep);
    }

    /// <summary>How far this frame lies between the last fixed step and the next, from 0 to 1.</summary>
    public static float StepFraction => Clock.StepFraction;

    private static Clock Clock => World.Current.Clock;
}
