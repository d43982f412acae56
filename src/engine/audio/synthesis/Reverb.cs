using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Korvan.Engine;

/// <summary>The sound of a hall: eight delay lines that feed one another and lose their treble as they go.</summary>
internal static class Reverb
{
    private const float Brightness = 0.55f;
    private const float BassCorner = MathF.Tau * 180 / Waveform.Rate;

    private const int Lines = 8;

    /// <summary>A power of two above the longest line. The lines share one ring, a lane each, and are worked on together.</summary>
    private const int RingFrames = 4096;

    private static readonly int[] DiffuserFrames = [113, 167, 293, 409];
    private static readonly int[] LineFrames = [887, 1063, 1277, 1511, 1733, 1997, 2269, 2579];

    /// <summary>Adds the reverberation of <paramref name="send"/> to a target of the same length, or to itself.</summary>
    /// <param name="seconds">The time it takes to die away.</param>
    /// <param name="loops">Whether the start should carry the ring of the end.</param>
    [MethodImpl(Hot.Loop)]
    public static void Add(Waveform send, Waveform target, float seconds, float gain, bool loops)
    {
        var diffusers = DiffuserFrames.Select(frames => new DelayLine(frames)).ToArray();
        var ring = new Vector256<float>[RingFrames];
        var losses = Vector256.Create([
            .. LineFrames.Select(frames => Decibels.ToGain(-60f * frames / Waveform.Rate / seconds)),
        ]);
        var taps = Vector256<float>.Zero;
        float bass = 0;

        int leadIn = loops ? Math.Min(send.Frames, Waveform.FramesIn(seconds * 1.5f)) : 0;
        for (int frame = -leadIn; frame < send.Frames; frame++)
        {
            int at = frame < 0 ? frame + send.Frames : frame;
            float input = 0.5f * (send.Left[at] + send.Right[at]);
            bass += (input - bass) * BassCorner + Filter.Floor;
            input -= bass;
            foreach (var diffuser in diffusers)
                input = diffuser.Diffuse(input);

            taps +=
                (Outputs(MemoryMarshal.Cast<Vector256<float>, float>(ring.AsSpan()), frame) * losses - taps)
                * Brightness;
            float reflected = input - Vector256.Sum(taps) * 2 / Lines;
            ring[frame & (RingFrames - 1)] = taps + Vector256.Create(reflected + Filter.Floor);

            if (frame < 0)
                continue;
            target.Left[at] += gain * 0.5f * (taps[0] - taps[2] + taps[5] - taps[7]);
            if (target.IsStereo)
                target.Right[at] += gain * 0.5f * (taps[1] - taps[3] + taps[4] - taps[6]);
        }
    }

    /// <summary>What leaves each line at a frame. A line is fed by the third after it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<float> Outputs(ReadOnlySpan<float> ring, int frame)
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        int At(int line) => ((frame - LineFrames[line]) & (RingFrames - 1)) * Lines + (line + 3) % Lines;

        return Vector256.Create(
            ring[At(0)],
            ring[At(1)],
            ring[At(2)],
            ring[At(3)],
            ring[At(4)],
            ring[At(5)],
            ring[At(6)],
            ring[At(7)]
        );
    }
}
