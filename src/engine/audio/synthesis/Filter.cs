namespace Korvan.Engine;

/// <summary>A resonant two-pole filter that stays stable while its cut-off moves.</summary>
internal struct Filter
{
    /// <summary>Added in feedback paths, which would otherwise decay into the very slow denormal numbers.</summary>
    public const float Floor = 1e-18f;

    private float damping;
    private float tuning;
    private float scale;
    private float bandState;
    private float lowState;

    public void Tune(float hertz, float resonance)
    {
        tuning = MathF.Tan(MathF.PI * Math.Clamp(hertz / Waveform.Rate, 0.0003f, 0.47f));
        damping = 1 / resonance;
        scale = 1 / (1 + tuning * (tuning + damping));
    }

    public (float Low, float Band, float High) Process(float sample)
    {
        float band = scale * (bandState + tuning * (sample - lowState + Floor));
        float low = lowState + tuning * band;
        bandState = 2 * band - bandState;
        lowState = 2 * low - lowState;
        return (low, band, sample - damping * band - low);
    }
}
