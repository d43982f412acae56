namespace Korvan.Engine;

/// <summary>Turns one strike of a <see cref="Tone"/> into samples.</summary>
internal static class ToneRenderer
{
    /// <summary>Frames between updates of the pitch and the filters.</summary>
    private const int BlockSize = 16;
    private const float DecaySteepness = 4.5f;
    private const float RumbleHertz = 25;

    public static float[] Render(Tone tone, Random random)
    {
        var samples = new float[Waveform.FramesIn(tone.Duration)];
        Oscillate(tone, samples, random);
        if (tone.Overdrive > 0)
            foreach (ref float sample in samples.AsSpan())
                sample = MathF.Tanh(sample * tone.Overdrive);
        ApplyFilters(tone, samples);
        ApplyEnvelope(tone, samples);
        Normalise(samples, tone.Level);
        return samples;
    }

    private static void Oscillate(Tone tone, float[] samples, Random random)
    {
        float detune = MathF.Pow(2, tone.DetuneCents / 1200);
        float[] tunings = tone.DetuneCents > 0 ? [1, detune, 1 / detune] : [1];
        float glideTime = tone.GlideTime > 0 ? tone.GlideTime : tone.Duration;
        foreach (float tuning in tunings)
        {
            var oscillator = new Oscillator(tone, random, tuning == 1 ? 0 : random.NextSingle());
            for (int start = 0; start < samples.Length; start += BlockSize)
            {
                float time = (float)start / Waveform.Rate;
                float swings = tone.PitchWobble.Hertz * time;
                float wobble = tone.PitchWobble.Semitones * MathF.Min(1, swings / 2) * MathF.Sin(MathF.Tau * swings);
                float glide = MathF.Pow(tone.GlideRatio, Progress(tone, time / glideTime));
                float hertz = tone.Hertz * tuning * glide * MathF.Pow(2, wobble / 12);
                oscillator.AddTo(Block(samples, start), hertz / Waveform.Rate, Progress(tone, time / tone.Duration));
            }
        }
    }

    private static void ApplyFilters(Tone tone, float[] samples)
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
            if (hasLow)
                low.Tune(tone.LowPass.At(progress), tone.LowPass.Resonance);
            if (hasBand)
                band.Tune(tone.BandPass.At(progress), tone.BandPass.Resonance);
            high.Tune(highPass.At(progress), highPass.Resonance);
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

    private static void ApplyEnvelope(Tone tone, float[] samples)
    {
        for (int start = 0; start < samples.Length; start += BlockSize)
        {
            var block = Block(samples, start);
            float from = Envelope(tone, start);
            float slope = (Envelope(tone, start + block.Length) - from) / block.Length;
            for (int i = 0; i < block.Length; i++)
                block[i] *= from + slope * i;
        }
    }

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
    private static float Progress(Tone tone, float fraction)
    {
        float left = 1 - MathF.Min(1, fraction);
        return tone.AttackTime + tone.HoldTime > tone.DecayTime ? 1 - left : 1 - left * left * left;
    }

    private static void Normalise(float[] samples, float level)
    {
        float peak = 1e-6f;
        foreach (float sample in samples)
            peak = MathF.Max(peak, MathF.Abs(sample));
        foreach (ref float sample in samples.AsSpan())
            sample *= level / peak;
    }

    private static Span<float> Block(float[] samples, int start) =>
        samples.AsSpan(start, Math.Min(BlockSize, samples.Length - start));
}
