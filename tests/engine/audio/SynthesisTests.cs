namespace Korvan.Tests;

/// <summary>Waves, patterns and the other makings of a sound.</summary>
public sealed class SynthesisTests
{
    private static readonly int[] Major = [0, 2, 4, 5, 7, 9, 11];

    public static TheoryData<Func<float, float, Tone>> PitchedWaves =>
        new(Tone.Sine, Tone.Triangle, Tone.Saw, Tone.Square, Tone.Pluck);

    [Theory]
    [MemberData(nameof(PitchedWaves), DisableDiscoveryEnumeration = true)]
    public void WavesAreInTune(Func<float, float, Tone> wave)
    {
        var samples = new Patch(-20, [wave(880, 1)]).Render().Left;

        Assert.Equal(880, Enumerable.Range(850, 60).MaxBy(hertz => Strength(samples, hertz)), 1.0);
    }

    [Fact]
    public void AHighSawDoesNotFoldItsOvertonesDown()
    {
        const float Hertz = 3100;
        var samples = new Patch(-20, [Tone.Saw(Hertz, 1)]).Render().Left;

        Assert.True(Strength(samples, Waveform.Rate - 10 * Hertz) < Strength(samples, Hertz) / 300);
    }

    [Theory]
    [InlineData(false, 0, 261.63f)]
    [InlineData(false, 1, 659.26f)]
    [InlineData(false, 3, 196)]
    [InlineData(true, 3, 293.66f)]
    public void APatternPlaysItsNotesInTheKeyOrOnTheChord(bool followsChords, int halfBar, float hertz)
    {
        var harmony = new Harmony(120, 0, Major, "15");
        var instrument = new Instrument(Tone.Sine(1, 0.5f)) { Reverb = 0 };
        var score = new Score(harmony, 2, new Track(instrument, "1-C. | .e", -20) { FollowsChords = followsChords });
        var samples = new Arrangement(
            2 * score.Frames,
            [
                [score],
            ]
        ).ToClip("tune").Prepare().Unpack().Left;

        var note = samples[(halfBar * harmony.BarFrames / 2)..][..(harmony.BarFrames / 4)];
        Assert.Equal(hertz, Enumerable.Range(150, 550).MaxBy(candidate => Strength(note, candidate)), 1.5f);
    }

    [Fact]
    public void AnArrangementStoresAScoreOnceAndCarriesItsRingRoundTheLoop()
    {
        var harmony = new Harmony(120, 0, Major, "1");
        var score = new Score(harmony, 1, new Track(new(Tone.Sine(1, 2)) { Reverb = 0 }, "...6", -20));
        int bar = harmony.BarFrames;

        var recording = new Arrangement(
            bar,
            [
                [score],
                [],
                [],
                [score],
            ]
        ).ToClip("piece").Prepare();

        float[] samples = recording.Unpack().Left;
        Assert.Single(recording.Parts);
        Assert.Equal(440, Enumerable.Range(400, 80).MaxBy(hertz => Strength(samples[..(bar / 2)], hertz)));
        Assert.Equal(samples[bar..][..(bar / 2)], samples[..(bar / 2)]);
        Assert.All(samples[(2 * bar)..(3 * bar)], sample => Assert.Equal(0, sample));
    }

    private static double Strength(float[] samples, double hertz)
    {
        var sum = Complex.Zero;
        for (int i = 0; i < samples.Length; i++)
            sum += Complex.FromPolarCoordinates(samples[i], Math.Tau * hertz * i / Waveform.Rate);
        return sum.Magnitude;
    }
}
