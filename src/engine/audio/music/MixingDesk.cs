namespace Korvan.Engine;

/// <summary>Mixes scores of one length and width, one after another, in the same large buffers.</summary>
internal sealed class MixingDesk(int scoreFrames, bool stereo)
{
    /// <summary>Frames after the last bar in which notes, echoes and the hall may die away.</summary>
    private const int LongestRing = 7 * Waveform.Rate / 2;
    private const float ReverbGain = 0.6f;
    private const float Inaudible = -54;

    private readonly Waveform mix = new(scoreFrames + LongestRing, stereo);
    private readonly Waveform line = new(scoreFrames + LongestRing, stereo);
    private readonly Waveform send = new(scoreFrames + LongestRing);

    public Stem Record(Score score)
    {
        mix.Clear();
        send.Clear();
        var random = new Random(score.Bars);
        foreach (var track in score.Tracks)
        {
            line.Clear();
            track.AddTo(line, score.Harmony, score.Bars, random);
            float gain = Decibels.ToGain(track.Loudness - line.Loudness(Score.LoudnessWindow));
            mix.Add(line, gain);
            send.Add(line.Left, 0, gain * track.Instrument.Reverb / 2);
            send.Add(line.Right, 0, gain * track.Instrument.Reverb / 2);
        }
        Reverb.Add(send, mix, score.Hall, ReverbGain, loops: false);
        return score.IsBright
            ? Stem.Of(mix.TrimmedAt(Inaudible))
            : Stem.Of(mix.Halved().TrimmedAt(Inaudible), stride: 2);
    }
}
