using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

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
    [MethodImpl(Hot.Loop)]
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
                    bass = float.MultiplyAddEstimate(bass, 1 - BassCorner, sample * BassCorner + Filter.Floor);
                    body = float.MultiplyAddEstimate(body, 1 - TrebleCorner, sample * TrebleCorner + Filter.Floor);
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
    [MethodImpl(Hot.Loop)]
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

    /// <summary>A copy that fades out where the sound has sunk below a level, in decibels, for good.</summary>
    public Waveform TrimmedAt(float level)
    {
        const float FadeSeconds = 0.12f;
        float floor = Decibels.ToGain(level);
        int last = Channels.Max(channel => Array.FindLastIndex(channel, sample => MathF.Abs(sample) > floor));
        var trimmed = new Waveform(Math.Min(Frames, last + FramesIn(FadeSeconds)), IsStereo);
        foreach (var (from, to) in Channels.Zip(trimmed.Channels))
            Array.Copy(from, to, to.Length);
        trimmed.FadeOut(FadeSeconds);
        return trimmed;
    }

    /// <summary>A copy at half the rate, smoothed first so that the treble that it cannot hold does not fold down.</summary>
    [MethodImpl(Hot.Loop)]
    public Waveform Halved()
    {
        const int Reach = 7;
        var halved = new Waveform(Frames / 2, IsStereo);
        foreach (var (from, to) in Channels.Zip(halved.Channels))
        {
            for (int i = (Reach + 1) / 2, at = 2 * i; at + Reach < from.Length; i++, at += 2)
                to[i] =
                    0.5f * from[at]
                    + 0.3095f * (from[at - 1] + from[at + 1])
                    - 0.0815f * (from[at - 3] + from[at + 3])
                    + 0.029f * (from[at - 5] + from[at + 5])
                    - 0.007f * (from[at - Reach] + from[at + Reach]);
        }
        return halved;
    }

    [MethodImpl(Hot.Loop)]
    private static void AddTo(float[] channel, ReadOnlySpan<float> samples, int start, float gain)
    {
        for (start %= channel.Length; !samples.IsEmpty; start = 0)
        {
            var target = channel.AsSpan(start, Math.Min(samples.Length, channel.Length - start));
            var wideTarget = MemoryMarshal.Cast<float, Vector<float>>(target);
            var wideSamples = MemoryMarshal.Cast<float, Vector<float>>(samples);
            for (int i = 0; i < wideTarget.Length; i++)
                wideTarget[i] += wideSamples[i] * gain;
            for (int i = wideTarget.Length * Vector<float>.Count; i < target.Length; i++)
                target[i] += samples[i] * gain;
            samples = samples[target.Length..];
        }
    }
}
