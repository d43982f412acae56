namespace Korvan.Engine;

/// <summary>Finished samples, packed so that all of a game's sound can stay in memory.</summary>
public sealed class Recording
{
    private readonly PackedChannel left;
    private readonly PackedChannel right;

    public Recording(Waveform waveform)
    {
        Frames = waveform.Frames;
        left = new(waveform.Left);
        right = waveform.IsStereo ? new(waveform.Right) : left;
    }

    /// <summary>Reads what <see cref="Write"/> wrote.</summary>
    public Recording(BinaryReader reader)
    {
        Frames = reader.ReadInt32();
        left = new(Frames, reader);
        right = reader.ReadBoolean() ? new(Frames, reader) : left;
    }

    public int Frames { get; }

    public int Bytes => left.Packed.Length * (IsStereo ? 2 : 1);

    private bool IsStereo => left != right;

    /// <summary>The left and right values at a position that may lie between frames. It wraps at the end.</summary>
    public Vector2 Read(double position)
    {
        int frame = (int)position;
        float fraction = (float)(position - frame);
        if (frame >= Frames)
            frame %= Frames;
        float leftValue = Interpolate(left, frame, fraction);
        return new Vector2(leftValue, IsStereo ? Interpolate(right, frame, fraction) : leftValue);
    }

    public void Write(BinaryWriter writer)
    {
        writer.Write(Frames);
        writer.Write(left.Packed);
        writer.Write(IsStereo);
        if (IsStereo)
            writer.Write(right.Packed);
    }

    /// <summary>The samples as floats again, for measuring.</summary>
    public Waveform Unpack()
    {
        var waveform = new Waveform(Frames, IsStereo);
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
