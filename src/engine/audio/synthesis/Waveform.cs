namespace Korvan.Engine;

/// <summary>Samples being worked on, in one or two channels, with the measurements that even out their loudness.</summary>
public sealed class Waveform
{
    /// <summary>Frames a second of everything that is synthesised.</summary>
    public const int Rate = 32000;

    private const float Ceiling = 0.97f;
    private const float Knee = 0.7f;

    public Waveform(int frames, bool stereo = false)
    {
        Left = new float[frames];
        Right = stereo ? new float[frames] : Left;
        Channels = stereo ? [Left, Right] : [Left];
    }

    public float[] Left { get; }

    /// <summary>The same array as <see cref="Left"/> in a mono waveform.</summary>
    public float[] Right { get; }

    public bool IsStereo => Channels.Length > 1;

    public int Frames => Left.Length;

    public float Peak
    {
        get
        {
            float peak = 0;
            foreach (float[] channel in Channels)
            foreach (float sample in channel)
                peak = MathF.Max(peak, MathF.Abs(sample));
            return peak;
        }
    }

    private float[][] Channels { get; }

    public static int FramesIn(float seconds) => (int)MathF.Round(seconds * Rate);

    /// <summary>Mixes mono samples in from a frame on. What passes the end wraps round to the start.</summary>
    public void Add(ReadOnlySpan<float> samples, int start, float gain = 1, float pan = 0)
    {
        AddTo(Left, samples, start, IsStereo ? gain * MathF.Sqrt(1 - pan) : gain);
        if (IsStereo)
            AddTo(Right, samples, start, gain * MathF.Sqrt(1 + pan));
    }

    /// <summary>Mixes in another waveform with the same channels.</summary>
    public void Add(Waveform other, float gain)
    {
        for (int i = 0; i < Channels.Length; i++)
            AddTo(Channels[i], other.Channels[i], 0, gain);
    }

    public void Clear()
    {
        foreach (float[] channel in Channels)
            Array.Clear(channel);
    }

    /// <summary>
    /// The level in decibels of the loudest stretch of the given length, weighted as the ear hears: the deep bass
    /// counts for less and the treble for more.
    /// </summary>
    public float Loudness(float seconds)
    {
        const int BlocksInWindow = 8;
        const float BassCorner = MathF.Tau * 110 / Rate;
        const float TrebleCorner = MathF.Tau * 1500 / Rate;
        const float TrebleLift = 0.9f;

        int block = FramesIn(seconds) / BlocksInWindow;
        var energy = new float[Frames / block + BlocksInWindow];
        foreach (float[] channel in Channels)
        {
            float bass = 0;
            float body = 0;
            for (int start = 0; start < Frames; start += block)
            {
                float sum = 0;
                foreach (float sample in channel.AsSpan(start, Math.Min(block, Frames - start)))
                {
                    bass += (sample - bass) * BassCorner + Filter.Floor;
                    body += (sample - body) * TrebleCorner + Filter.Floor;
                    float heard = sample - bass + (sample - body) * TrebleLift;
                    sum += heard * heard;
                }
                energy[start / block] += sum;
            }
        }

        float loudest = 0;
        for (int i = 0; i + BlocksInWindow <= energy.Length; i++)
            loudest = MathF.Max(loudest, energy.Skip(i).Take(BlocksInWindow).Sum());
        return Decibels.FromGain(MathF.Sqrt(loudest / (block * BlocksInWindow * Channels.Length)));
    }

    /// <summary>Scales the samples, rounding off any peak that would pass full scale.</summary>
    public void Amplify(float gain)
    {
        const float Room = Ceiling - Knee;
        foreach (float[] channel in Channels)
        foreach (ref float sample in channel.AsSpan())
        {
            sample *= gain;
            float excess = MathF.Abs(sample) - Knee;
            if (excess > 0)
                sample = MathF.CopySign(Knee + Room * MathF.Tanh(excess / Room), sample);
        }
    }

    /// <summary>Brings the end down to silence.</summary>
    public void FadeOut(float seconds)
    {
        int frames = Math.Min(Frames, FramesIn(seconds));
        foreach (float[] channel in Channels)
            for (int i = 0; i < frames; i++)
                channel[Frames - 1 - i] *= (float)i / frames;
    }

    private static void AddTo(float[] channel, ReadOnlySpan<float> samples, int start, float gain)
    {
        for (start %= channel.Length; !samples.IsEmpty; start = 0)
        {
            var target = channel.AsSpan(start, Math.Min(samples.Length, channel.Length - start));
            for (int i = 0; i < target.Length; i++)
                target[i] += samples[i] * gain;
            samples = samples[target.Length..];
        }
    }
}
