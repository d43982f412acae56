using System.Buffers;
using System.Runtime.CompilerServices;

namespace Korvan.Engine;

/// <summary>Turns one strike of a <see cref="Tone"/> into samples.</summary>
internal static class ToneRenderer
{
    /// <summary>Frames between updates of the pitch and the filters.</summary>
    private const int BlockSize = 16;
    private const float DecaySteepness = 4.5f;
    private const float RumbleHertz = 25;

    /// <summary>Mixes the strike into a waveform from a frame on.</summary>
    [MethodImpl(Hot.Loop)]
    public static void AddTo(Waveform target, int start, float gain, Tone tone, Random random)
    {
        int frames = Waveform.FramesIn(tone.Duration);
        float[] scratch = ArrayPool<float>.Shared.Rent(frames);
        var samples = scratch.AsSpan(0, frames);
        samples.Clear();
        Oscillate(tone, samples, random);
        if (tone.Overdrive > 0)
            foreach (ref float sample in samples)
                sample = MathF.Tanh(sample * tone.Overdrive);
        ApplyFilters(tone, samples);
        ApplyEnvelope(tone, samples);
        target.Add(samples, start, gain * tone.Level / PeakOf(samples));
        ArrayPool<float>.Shared.Return(scratch);
    }

    [MethodImpl(Hot.Loop)]
    private static void Oscillate(Tone tone, Span<float> samples, Random random)
    {
        float detune = MathF.Pow(2, tone.DetuneCents / 1200);
        float[] tunings = tone.DetuneCents > 0 ? [1, detune, 1 / detune] : [1];
        Oscillator[] oscillators =
        [
            .. tunings.Select(tuning => new Oscillator(tone, random, tuning == 1 ? 0 : random.NextSingle())),
        ];
        for (int start = 0; start < samples.Length; start += BlockSize)
        {
            float time = (float)start / Waveform.Rate;
            float step = HertzAt(tone, time) / Waveform.Rate;
            float progress = Progress(tone, time / tone.Duration);
            for (int i = 0; i < tunings.Length; i++)
                oscillators[i].AddTo(Block(samples, start), step * tunings[i], progress);
        }
    }

    [MethodImpl(Hot.Loop)]
    private static float HertzAt(Tone tone, float time)
    {
        float hertz = tone.Hertz;
        if (tone.GlideRatio != 1)
            hertz *= MathF.Pow(
                tone.GlideRatio,
                Progress(tone, time / (tone.GlideTime > 0 ? tone.GlideTime : tone.Duration))
            );
        float swings = tone.PitchWobble.Hertz * time;
        if (swings > 0)
            hertz *= float.Exp2(
                tone.PitchWobble.Semitones / 12 * MathF.Min(1, swings / 2) * MathF.Sin(MathF.Tau * swings)
            );
        return hertz;
    }

    [MethodImpl(Hot.Loop)]
    private static void ApplyFilters(Tone tone, Span<float> samples)
    {
        Filter low = default,
            band = default,
            high = default;
        var highPass = tone.HighPass.IsSet ? tone.HighPass : new Sweep(RumbleHertz, 0, 0.7f);
        bool hasLow = tone.LowPass.IsSet;
        bool hasBand = tone.BandPass.IsSet;
        for (int start = 0; start < samples.Length; start += BlockSize)
        {
            float progress = Progress(tone, (float)start / samples.Length);
            low.Follow(tone.LowPass, progress);
            band.Follow(tone.BandPass, progress);
            high.Follow(highPass, progress);
            foreach (ref float sample in Block(samples, start))
            {
                if (hasLow)
                    sample = low.Process(sample).Low;
                if (hasBand)
                    sample = band.Process(sample).Band;
                sample = high.Process(sample).High;
            }
        }
    }

    [MethodImpl(Hot.Loop)]
    private static void ApplyEnvelope(Tone tone, Span<float> samples)
    {
        float to = Envelope(tone, 0);
        for (int start = 0; start < samples.Length; start += BlockSize)
        {
            var block = Block(samples, start);
            float from = to;
            to = Envelope(tone, start + block.Length);
            float slope = (to - from) / block.Length;
            for (int i = 0; i < block.Length; i++)
                block[i] *= from + slope * i;
        }
    }

    [MethodImpl(Hot.Loop)]
    private static float Envelope(Tone tone, int frame)
    {
        float time = (float)frame / Waveform.Rate;
        float rise = MathF.Min(1, time / tone.AttackTime);
        float fall = Math.Clamp((time - tone.AttackTime - tone.HoldTime) / tone.DecayTime, 0, 1);
        float shape = tone.FadesEvenly
            ? MathF.Sin(rise * MathF.PI / 2) * MathF.Cos(fall * MathF.PI / 2)
            : rise * MathF.Sqrt(rise) * MathF.Exp(-DecaySteepness * fall) * (1 - fall * fall * fall);
        var (hertz, depth) = tone.LevelWobble;
        return shape * (1 - depth * (0.5f - 0.5f * MathF.Cos(MathF.Tau * hertz * time)));
    }

    /// <summary>A struck tone makes most of its sweep early, while it is still loud; a swell moves evenly.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Progress(Tone tone, float fraction)
    {
        float left = 1 - MathF.Min(1, fraction);
        return tone.AttackTime + tone.HoldTime > tone.DecayTime ? 1 - left : 1 - left * left * left;
    }

    [MethodImpl(Hot.Loop)]
    private static float PeakOf(Span<float> samples)
    {
        float peak = 1e-6f;
        foreach (float sample in samples)
            peak = float.MaxNative(peak, MathF.Abs(sample));
        return peak;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Span<float> Block(Span<float> samples, int start) =>
        samples.Slice(start, Math.Min(BlockSize, samples.Length - start));
}
