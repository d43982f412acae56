namespace Korvan.Tests;

/// <summary>Stands in for a sound device, and keeps all that the game plays.</summary>
internal sealed class MixCapture
{
    public MixCapture(Host host)
    {
        var output = Audio.Output = new SoundOutput();
        host.Ticked += () =>
        {
            Latest = new Vector2[SoundOutput.Rate / App.FrameRate];
            output.Read(Latest);
            Frames.AddRange(Latest);
        };
    }

    public List<Vector2> Frames { get; } = [];

    /// <summary>What sounded during the last game frame.</summary>
    public Vector2[] Latest { get; private set; } = [];

    public static float Peak(IEnumerable<Vector2> frames) => frames.Max(f => MathF.Max(MathF.Abs(f.X), MathF.Abs(f.Y)));

    /// <summary>A prepared clip whose samples are a function of their index.</summary>
    public static SoundClip Clip(float seconds, Func<int, float> sample, string name = "test", float rest = 0)
    {
        var waveform = new Waveform(Waveform.FramesIn(seconds));
        waveform.Add([.. Enumerable.Range(0, waveform.Frames).Select(sample)], 0);
        var clip = new SoundClip(name, seconds, () => new(waveform)) { Rest = rest };
        clip.Prepare();
        return clip;
    }
}
