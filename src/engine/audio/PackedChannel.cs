using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Korvan.Engine;

/// <summary>
/// One channel in two thirds of the room of 16-bit samples: six of 10 bits share a word with the shift that fits the
/// loudest of them. Quiet passages keep all 16 bits, and the rounding of loud ones stays some 55 dB below them.
/// </summary>
internal readonly ref struct PackedChannel(ReadOnlySpan<byte> packed)
{
    private const int PerWord = 6;
    private const int Bits = 10;
    private const int ShiftAt = PerWord * Bits;
    private const int Largest = (1 << (Bits - 1)) - 1;
    private const float FullScale = short.MaxValue;

    private readonly ReadOnlySpan<long> words = MemoryMarshal.Cast<byte, long>(packed);

    public float this[int frame]
    {
        get
        {
            var (index, place) = Math.DivRem(frame, PerWord);
            long word = words[index];
            long sample = word << (64 - Bits * (place + 1)) >> (64 - Bits);
            return (sample << (int)(word >>> ShiftAt)) / FullScale;
        }
    }

    [MethodImpl(Hot.Loop)]
    public static byte[] Pack(ReadOnlySpan<float> samples)
    {
        var packed = new byte[(samples.Length + PerWord - 1) / PerWord * sizeof(long)];
        var words = MemoryMarshal.Cast<byte, long>(packed.AsSpan());
        for (int i = 0; i < words.Length; i++)
            words[i] = WordOf(samples[(i * PerWord)..Math.Min(samples.Length, (i + 1) * PerWord)]);
        return packed;
    }

    [MethodImpl(Hot.Loop)]
    private static long WordOf(ReadOnlySpan<float> samples)
    {
        float peak = 0;
        foreach (float sample in samples)
            peak = MathF.Max(peak, MathF.Abs(sample));
        int shift = 0;
        while (MathF.Min(peak, 1) * FullScale > Largest << shift)
            shift++;

        long word = (long)shift << ShiftAt;
        for (int i = 0; i < samples.Length; i++)
        {
            long rounded = (long)MathF.Round(Math.Clamp(samples[i], -1, 1) * FullScale / (1 << shift));
            word |= (rounded & ((1 << Bits) - 1)) << (i * Bits);
        }
        return word;
    }
}
