namespace Korvan.Tests;

/// <summary>How long sounds play, and how loudly.</summary>
public sealed class SoundSourceTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    private static SoundClip Level(float value, float seconds = 1) => MixCapture.Clip(seconds, _ => value);

    [Fact]
    public void WithoutADeviceASoundLastsItsLengthAtItsPitchAndIsNeverSynthesised()
    {
        var clip = new SoundClip("test", 1, () => throw new InvalidOperationException());
        var source = host.Spawn(new SoundSource { Clip = clip });
        Time.Scale = 0;

        source.Play();
        host.Seconds(0.5f);
        source.Pitch = 2;
        host.Seconds(0.2f);
        Assert.True(source.IsPlaying);
        host.Seconds(0.1f);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void OneShotsOverlapFollowTheSourceAndEndWithItWithoutAClick()
    {
        var capture = new MixCapture(host);
        var source = host.Spawn(
            new SoundSource
            {
                Clip = Level(0.1f, 0.05f),
                Loops = true,
                PlaysWhenEnabled = true,
            }
        );
        source.PlayOneShot(Level(0.2f));
        host.Frames(10);
        Assert.Equal(0.3f, capture.Latest[^1].X, 0.001f);

        capture.Frames.Clear();
        source.Volume = 0.5f;
        host.Frames(2);
        Assert.Equal(0.15f, capture.Latest[^1].X, 0.001f);

        source.Entity.Active = false;
        Assert.False(source.IsPlaying);
        host.Frames(2);
        Assert.Equal(0, MixCapture.Peak(capture.Latest));
        Assert.InRange(MixCapture.Peak(capture.Frames.Zip(capture.Frames.Skip(1), (a, b) => a - b)), 0, 0.002f);
    }

    [Theory]
    [InlineData(false, 0.9f)]
    [InlineData(true, 0.7f)]
    public void AOneShotIsNotBentByWhatFollowsOnItsSource(bool isOneShot, float reached)
    {
        var capture = new MixCapture(host);
        var clip = MixCapture.Clip(1, frame => 0.5f * frame / Waveform.Rate);
        var source = host.Spawn(new SoundSource { Clip = clip });
        if (isOneShot)
            source.PlayOneShot(clip);
        else
            source.Play();
        host.Seconds(0.5f);
        source.Pitch = 2;
        host.Seconds(0.2f);
        Assert.Equal(reached, 2 * capture.Latest[^1].X, 0.02f);

        host.Seconds(0.2f);
        Assert.Equal(isOneShot, source.IsPlaying);
    }

    [Theory]
    [InlineData(true, 0, 0, 0, 1, 1)]
    [InlineData(true, 0, 70, 0, 0.5f, 0.5f)]
    [InlineData(true, 12, 0, 0, 0.76f, 1.16f)]
    [InlineData(true, -141, 0, 0, 0, 0)]
    [InlineData(false, 900, 0, -6, 0.5f, 0.5f)]
    [InlineData(false, 0, 0, -80, 0, 0)]
    public void DistanceAndGroupSetTheGains(bool positional, float x, float y, float level, float left, float right)
    {
        var capture = new MixCapture(host);
        var camera = host.Spawn(new Camera { IsMain = true }, new Vector2(3000, 3000));
        Audio.Mixer.DefaultGroup = "effects";
        Audio.Mixer["effects"] = level;

        host.Spawn(new SoundSource { IsPositional = positional }, camera.Position + new Vector2(x, y))
            .PlayOneShot(Level(0.5f));
        host.Frames(2);

        Assert.Equal(left, capture.Latest[^1].X * 2, 0.01f);
        Assert.Equal(right, capture.Latest[^1].Y * 2, 0.01f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALayerStaysInStepWhileSilentAndALateOneCanFallIn(bool late)
    {
        // Two opposite waves cancel only if they are aligned to the sample.
        SoundSource Layer(float sign) =>
            host.Spawn(
                new SoundSource { Clip = MixCapture.Clip(0.37f, i => sign * MathF.Sin(i * i * 1e-4f)), Loops = true }
            );
        var capture = new MixCapture(host);
        var (leader, follower) = (Layer(0.4f), Layer(-0.4f));
        follower.Volume = 0;
        leader.Play();
        follower.Play();
        host.Seconds(3);
        Assert.True(MixCapture.Peak(capture.Latest) > 0.3f);

        if (late)
        {
            follower.Play();
            follower.FallInWith(leader);
        }
        follower.Volume = 1;
        host.Frames(3);

        Assert.InRange(MixCapture.Peak(capture.Latest), 0, 1e-4f);
    }

    [Fact]
    public void AFloodOfSoundsIsLimitedAndNeverDisplacesALoop()
    {
        var capture = new MixCapture(host);
        host.Spawn(
            new SoundSource
            {
                Clip = Level(0.01f),
                Loops = true,
                PlaysWhenEnabled = true,
            }
        );
        var source = host.Spawn(new SoundSource());
        for (int i = 0; i < 200; i++)
            source.PlayOneShot(MixCapture.Clip(0.2f, frame => MathF.Sin(frame * 0.05f), $"noise {i}"));
        host.Seconds(3);

        Assert.InRange(MixCapture.Peak(capture.Frames), 0.8f, 0.99f);
        Assert.Equal(0.01f, capture.Latest[^1].X, 0.001f);
    }

    [Theory]
    [InlineData(0, 0, 0.1f)]
    [InlineData(4, 0, 0.18f)]
    [InlineData(4, 0.1f, 0.08f)]
    public void TakesOfOneSoundThatStartTogetherAreHeardOnceAtTheLoudest(int framesApart, float rest, float level)
    {
        var capture = new MixCapture(host);
        foreach (float volume in new[] { 0.5f, 1, 0.3f })
        {
            host.Spawn(new SoundSource { Volume = volume }).PlayOneShot(MixCapture.Clip(1, _ => 0.1f, rest: rest));
            host.Frames(framesApart);
        }
        host.Frames(2);

        Assert.Equal(level, capture.Latest[^1].X, 0.002f);
    }

    [Fact]
    public void AClipThatWasNotPreparedIsAnErrorAndIsNotSynthesisedInPlay()
    {
        _ = new MixCapture(host);
        var clip = new Patch(-20, [Tone.Sine(440, 0.1f)]).ToClip("hum");
        host.Spawn(new SoundSource { Clip = clip, PlaysWhenEnabled = true });

        Assert.Contains("'hum'", Assert.ThrowsAny<Exception>(() => host.Frames()).Message);
        Assert.Null(clip.Recording);
    }
}
