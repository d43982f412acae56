using System.Runtime.CompilerServices;

namespace Korvan.Engine;

/// <summary>Makes the raw wave of a tone, with the corners rounded so that high notes do not alias.</summary>
internal sealed class Oscillator
{
    private const int TableSize = 2048;
    private const float StringLoss = 0.998f;

    private static readonly float[] SineTable =
    [
        .. Enumerable.Range(0, TableSize + 1).Select(i => MathF.Sin(MathF.Tau * i / TableSize)),
    ];
    private static readonly float[] PlateRatios = [1, 1.59f, 2.14f, 2.76f, 3.65f, 5.4f, 6.83f];

    private readonly Tone tone;
    private readonly Random random;
    private readonly float[] pluckedString = [];
    private double cycles;
    private int stringCursor;

    public Oscillator(Tone tone, Random random, float phase)
    {
        (this.tone, this.random, cycles) = (tone, random, phase);
        if (tone.Wave == Wave.Pluck)
            pluckedString = Excite((int)(Waveform.Rate / tone.Hertz) + 3);
    }

    /// <summary>Adds the next samples to a block.</summary>
    /// <param name="step">Cycles a sample.</param>
    /// <param name="progress">How far the tone has come, from 0 to 1.</param>
    [MethodImpl(Hot.Loop)]
    public void AddTo(Span<float> block, float step, float progress)
    {
        if (tone.Wave == Wave.Saw)
        {
            AddSawTo(block, step);
            return;
        }
        var (ratio, from, to) = tone.Modulation;
        float depth = float.Lerp(from, to, progress) / MathF.Tau;
        foreach (ref float sample in block)
        {
            sample += tone.Wave switch
            {
                Wave.Sine => Sin(depth == 0 ? cycles : cycles + depth * Sin(cycles * ratio)),
                Wave.Triangle => 4 * MathF.Abs(Wrap(cycles + 0.75) - 0.5f) - 1,
                Wave.Square => Saw(Wrap(cycles), step) - Saw(Wrap(cycles + 0.5), step),
                Wave.Noise => White(),
                Wave.Crackle => cycles == 0 || random.NextSingle() < step ? White() : 0,
                Wave.Pluck => Ring(),
                _ => Plate(step, progress),
            };
            cycles += step;
        }
    }

    private static float Wrap(double cycles) => (float)(cycles - Math.Floor(cycles));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Sin(double cycles)
    {
        float position = Wrap(cycles) * TableSize;
        int index = Math.Min((int)position, TableSize - 1);
        return float.Lerp(SineTable[index], SineTable[index + 1], position - index);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Saw(float phase, float step)
    {
        float ramp = 2 * phase - 1;
        if (phase < step)
            return ramp + (1 - phase / step) * (1 - phase / step);
        if (phase > 1 - step)
            return ramp - (1 + (phase - 1) / step) * (1 + (phase - 1) / step);
        return ramp;
    }

    // Most of the music is made of saws, so they have a loop of their own.
    [MethodImpl(Hot.Loop)]
    private void AddSawTo(Span<float> block, float step)
    {
        float phase = Wrap(cycles);
        foreach (ref float sample in block)
        {
            sample += Saw(phase, step);
            phase += step;
            if (phase >= 1)
                phase--;
        }
        cycles += (double)step * block.Length;
    }

    private float White() => 2 * random.NextSingle() - 1;

    [MethodImpl(Hot.Loop)]
    private float Plate(float step, float progress)
    {
        float sum = 0;
        float level = 1;
        foreach (float ratio in PlateRatios)
        {
            if (ratio * step < 0.45f)
                sum += level * Sin(cycles * ratio);
            level *= 0.85f - 0.45f * progress;
        }
        return sum;
    }

    /// <summary>The string at the moment of release: pulled aside near one end, with a little of the nail's scrape.</summary>
    private float[] Excite(int length)
    {
        const float PluckPoint = 0.18f;
        var shape = new float[length];
        for (int i = 0; i < length; i++)
        {
            float along = (float)i / length;
            shape[i] = MathF.Min(along / PluckPoint, (1 - along) / (1 - PluckPoint)) + 0.35f * White();
        }
        float mean = shape.Average();
        return [.. shape.Select(sample => sample - mean)];
    }

    [MethodImpl(Hot.Loop)]
    private float Ring()
    {
        // Averaging two neighbours dulls the string and delays it by half a sample, which the tuning allows for.
        float period = Waveform.Rate / tone.Hertz - 0.5f;
        int whole = (int)period;
        float near = Past(whole) + Past(whole + 1);
        float far = Past(whole + 1) + Past(whole + 2);
        float sample = pluckedString[stringCursor] = 0.5f * StringLoss * float.Lerp(near, far, period - whole);
        stringCursor = (stringCursor + 1) % pluckedString.Length;
        return sample;
    }

    private float Past(int samples) =>
        pluckedString[(stringCursor - samples + pluckedString.Length) % pluckedString.Length];
}
