using System.Runtime.CompilerServices;

namespace Korvan.Engine;

/// <summary>Gives back what was written a fixed number of frames ago.</summary>
internal sealed class DelayLine(int frames)
{
    private readonly float[] samples = new float[frames];
    private int cursor;

    public float Output => samples[cursor];

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Write(float sample)
    {
        samples[cursor] = sample + Filter.Floor;
        if (++cursor == samples.Length)
            cursor = 0;
    }

    /// <summary>Smears a sample in time without colouring it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Diffuse(float sample)
    {
        const float Feedback = 0.62f;
        float delayed = Output;
        float fed = sample + delayed * Feedback;
        Write(fed);
        return delayed - fed * Feedback;
    }
}
