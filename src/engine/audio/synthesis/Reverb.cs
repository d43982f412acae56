namespace Korvan.Engine;

/// <summary>The sound of a hall: eight delay lines that feed one another and lose their treble as they go.</summary>
internal static class Reverb
{
    private const float Brightness = 0.55f;
    private const float BassCorner = MathF.Tau * 180 / Waveform.Rate;

    private static readonly int[] DiffuserFrames = [113, 167, 293, 409];
    private static readonly int[] LineFrames = [887, 1063, 1277, 1511, 1733, 1997, 2269, 2579];

    /// <summary>Adds the reverberation of <paramref name="send"/> to a target of the same length, or to itself.</summary>
    /// <param name="seconds">The time it takes to die away.</param>
    /// <param name="loops">Whether the start should carry the ring of the end.</param>
    public static void Add(Waveform send, Waveform target, float seconds, float gain, bool loops)
    {
        var diffusers = DiffuserFrames.Select(frames => new DelayLine(frames)).ToArray();
        var lines = LineFrames.Select(frames => new DelayLine(frames)).ToArray();
        var losses = LineFrames.Select(frames => Decibels.ToGain(-60f * frames / Waveform.Rate / seconds)).ToArray();
        var taps = new float[lines.Length];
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

            float sum = 0;
            for (int i = 0; i < lines.Length; i++)
                sum += taps[i] += (lines[i].Output * losses[i] - taps[i]) * Brightness;
            float reflected = input - sum * 2 / lines.Length;
            for (int i = 0; i < lines.Length; i++)
                lines[i].Write(taps[(i + 3) % taps.Length] + reflected);

            if (frame < 0)
                continue;
            target.Left[at] += gain * 0.5f * (taps[0] - taps[2] + taps[5] - taps[7]);
            if (target.IsStereo)
                target.Right[at] += gain * 0.5f * (taps[1] - taps[3] + taps[4] - taps[6]);
        }
    }
}
