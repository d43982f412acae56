namespace Korvan.Engine;

/// <summary>A stretch of finished samples, packed in the form in which they are both stored and played.</summary>
/// <param name="Samples">How many samples a channel has.</param>
/// <param name="Stride">The frames that one sample stands for: 2 saves half the room, and loses the highest octave.</param>
/// <param name="Left">See <see cref="PackedChannel"/>.</param>
/// <param name="Right">Empty for a mono stem.</param>
public sealed record Stem(int Samples, int Stride, ReadOnlyMemory<byte> Left, ReadOnlyMemory<byte> Right)
{
    public int Frames => Samples * Stride;

    public int Bytes => Left.Length + Right.Length;

    public bool IsStereo => !Right.IsEmpty;

    public static Stem Of(Waveform waveform, int stride = 1) =>
        new(
            waveform.Frames,
            stride,
            PackedChannel.Pack(waveform.Left),
            waveform.IsStereo ? PackedChannel.Pack(waveform.Right) : []
        );

    /// <summary>Adds what lies at evenly spaced positions, in frames, in a loop that is silent after the stem's end.</summary>
    internal void AddTo(Span<Vector2> output, double position, double step, int loopFrames)
    {
        PackedChannel left = new(Left.Span),
            right = new(Right.Span);
        var (frames, samplesPerFrame, isStereo) = (Frames, 1.0 / Stride, IsStereo);
        foreach (ref var frame in output)
        {
            if (position >= loopFrames)
                position %= loopFrames;
            if (position < frames)
            {
                float value = Interpolate(left, position * samplesPerFrame);
                frame += new Vector2(value, isStereo ? Interpolate(right, position * samplesPerFrame) : value);
            }
            position += step;
        }
    }

    private float Interpolate(PackedChannel samples, double position)
    {
        var (index, count) = ((int)position, Samples);
        float t = (float)(position - index);
        float a = samples[index > 0 ? index - 1 : count - 1];
        float b = samples[index];
        float c = samples[index + 1 < count ? index + 1 : 0];
        float d = samples[index + 2 < count ? index + 2 : (index + 2) % count];
        return b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }
}
