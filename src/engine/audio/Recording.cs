namespace Korvan.Engine;

/// <summary>Finished samples, packed in the form in which they are both stored and played.</summary>
/// <param name="Frames">How many samples a channel has.</param>
/// <param name="Left">See <see cref="PackedChannel"/>.</param>
/// <param name="Right">Empty for a mono recording.</param>
public sealed record Recording(int Frames, ReadOnlyMemory<byte> Left, ReadOnlyMemory<byte> Right)
{
    public Recording(Waveform waveform)
        : this(
            waveform.Frames,
            PackedChannel.Pack(waveform.Left),
            waveform.IsStereo ? PackedChannel.Pack(waveform.Right) : []
        ) { }

    public int Bytes => Left.Length + Right.Length;

    private bool IsStereo => !Right.IsEmpty;

    /// <summary>The left and right values at a position that may lie between frames. It wraps at the end.</summary>
    public Vector2 Read(double position)
    {
        int frame = (int)position;
        float fraction = (float)(position - frame);
        if (frame >= Frames)
            frame %= Frames;
        float leftValue = Interpolate(new(Left.Span), frame, fraction);
        return new Vector2(leftValue, IsStereo ? Interpolate(new(Right.Span), frame, fraction) : leftValue);
    }

    /// <summary>The samples as floats again, for measuring.</summary>
    public Waveform Unpack()
    {
        var waveform = new Waveform(Frames, IsStereo);
        PackedChannel left = new(Left.Span),
            right = IsStereo ? new(Right.Span) : left;
        for (int i = 0; i < Frames; i++)
            (waveform.Left[i], waveform.Right[i]) = (left[i], right[i]);
        return waveform;
    }

    private float Interpolate(PackedChannel samples, int frame, float t)
    {
        int count = Frames;
        float a = samples[frame > 0 ? frame - 1 : count - 1];
        float b = samples[frame];
        float c = samples[frame + 1 < count ? frame + 1 : 0];
        float d = samples[frame + 2 < count ? frame + 2 : (frame + 2) % count];
        return b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }
}
