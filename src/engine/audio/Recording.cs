namespace Korvan.Engine;

/// <summary>Finished samples, packed to 16 bits so that all of a game's sound can stay in memory.</summary>
public sealed class Recording
{
    private const float FullScale = short.MaxValue;

    private readonly short[] left;
    private readonly short[] right;

    public Recording(Waveform waveform)
    {
        left = Pack(waveform.Left);
        right = waveform.IsStereo ? Pack(waveform.Right) : left;
    }

    public int Frames => left.Length;

    public int Bytes => Frames * sizeof(short) * (IsStereo ? 2 : 1);

    private bool IsStereo => left != right;

    /// <summary>The left and right values at a position that may lie between frames. It wraps at the end.</summary>
    public Vector2 Read(double position)
    {
        int frame = (int)position;
        float fraction = (float)(position - frame);
        if (frame >= Frames)
            frame %= Frames;
        float leftValue = Interpolate(left, frame, fraction);
        return new Vector2(leftValue, IsStereo ? Interpolate(right, frame, fraction) : leftValue) / FullScale;
    }

    /// <summary>The samples as floats again, for measuring.</summary>
    public Waveform Unpack()
    {
        var waveform = new Waveform(Frames, IsStereo);
        for (int i = 0; i < Frames; i++)
            (waveform.Left[i], waveform.Right[i]) = (left[i] / FullScale, right[i] / FullScale);
        return waveform;
    }

    private static float Interpolate(short[] samples, int frame, float t)
    {
        int count = samples.Length;
        float a = samples[frame > 0 ? frame - 1 : count - 1];
        float b = samples[frame];
        float c = samples[frame + 1 < count ? frame + 1 : 0];
        float d = samples[frame + 2 < count ? frame + 2 : (frame + 2) % count];
        return b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }

    private static short[] Pack(float[] samples)
    {
        // Pinned, so that no collection ever holds up the game to move them.
        short[] packed = GC.AllocateUninitializedArray<short>(samples.Length, pinned: true);
        for (int i = 0; i < samples.Length; i++)
            packed[i] = (short)MathF.Round(Math.Clamp(samples[i], -1, 1) * FullScale);
        return packed;
    }
}
