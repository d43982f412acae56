namespace Korvan.Engine;

/// <summary>The state behind <see cref="Time"/>. Totals are doubles, so that a long run keeps its precision.</summary>
internal sealed class Clock
{
    /// <summary>Sums of frame times fall a hair short of round figures; this much counts as there.</summary>
    public const double Tolerance = 1e-5;

    private const float LongestFrame = 1f / 20;

    private float frameDelta;
    private double unstepped;

    public float Scale { get; set; } = 1;

    public float FixedStep { get; set; } = 0.02f;

    public int Frame { get; private set; }

    public double Now { get; private set; }

    public double RealNow { get; private set; }

    public float RealDelta { get; private set; }

    public bool InStep { get; private set; }

    public float Delta => InStep ? FixedStep : frameDelta;

    public float StepFraction => Maths.Clamp01((float)(unstepped / FixedStep));

    public void BeginFrame(float realSeconds)
    {
        Frame++;
        RealDelta = Math.Clamp(realSeconds, 0, LongestFrame);
        frameDelta = RealDelta * Scale;
        RealNow += RealDelta;
        Now += frameDelta;
        unstepped += frameDelta;
    }

    public bool BeginStep()
    {
        InStep = unstepped + Tolerance >= FixedStep;
        if (InStep)
            unstepped -= FixedStep;
        return InStep;
    }
}
