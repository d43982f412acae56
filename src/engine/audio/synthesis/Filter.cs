using System.Runtime.CompilerServices;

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

    /// <summary>Takes the setting that a sweep has at some progress; one that does not travel is set at the start only.</summary>
    [MethodImpl(Hot.Loop)]
    public void Follow(Sweep sweep, float progress)
    {
        if (!sweep.IsSet || (sweep.To == 0 && progress > 0))
            return;
        tuning = MathF.Tan(MathF.PI * Math.Clamp(sweep.At(progress) / Waveform.Rate, 0.0003f, 0.47f));
        damping = 1 / sweep.Resonance;
        scale = 1 / (1 + tuning * (tuning + damping));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public (float Low, float Band, float High) Process(float sample)
    {
        float band = scale * (bandState + tuning * (sample - lowState + Floor));
        float low = lowState + tuning * band;
        bandState = 2 * band - bandState;
        lowState = 2 * low - lowState;
        return (low, band, sample - damping * band - low);
    }
}
