namespace Korvan.Engine;

/// <summary>
/// One voice of the synthesiser, as a description: a wave, an envelope and what shapes them. Every method gives a
/// changed copy. Frequencies are in hertz and times in seconds. A tone always peaks at its <see cref="Gain"/>,
/// whatever its filters take away, so layers are balanced by their gains alone.
/// </summary>
public sealed record Tone
{
    private const float Butterworth = 0.707f;

    private Tone(Wave wave, float hertz, float decay) => (Wave, Hertz, DecayTime) = (wave, hertz, decay);

    /// <summary>Seconds from the start of the sound to the end of the tone's last strike.</summary>
    public float End => Delay + Strikes.Max(strike => strike.Time) + Duration;

    internal Wave Wave { get; }
    internal float Hertz { get; init; }
    internal float GlideRatio { get; private init; } = 1;
    internal float GlideTime { get; private init; }
    internal float AttackTime { get; private init; } = 0.001f;
    internal float HoldTime { get; private init; }
    internal float DecayTime { get; }
    internal bool FadesEvenly { get; private init; }
    internal float Level { get; private init; } = 1;
    internal float Delay { get; private init; }
    internal float Overdrive { get; private init; }
    internal float DetuneCents { get; private init; }
    internal Sweep LowPass { get; private init; }
    internal Sweep BandPass { get; private init; }
    internal Sweep HighPass { get; private init; }
    internal (float Ratio, float From, float To) Modulation { get; private init; }
    internal (float Hertz, float Semitones) PitchWobble { get; private init; }
    internal (float Hertz, float Depth) LevelWobble { get; private init; }
    internal (float Time, float Semitones, float Gain)[] Strikes { get; private init; } = [(0, 0, 1)];
    internal float Duration => AttackTime + HoldTime + DecayTime;

    public static Tone Sine(float hertz, float decay) => new(Wave.Sine, hertz, decay);

    public static Tone Triangle(float hertz, float decay) => new(Wave.Triangle, hertz, decay);

    public static Tone Saw(float hertz, float decay) => new(Wave.Saw, hertz, decay);

    public static Tone Square(float hertz, float decay) => new(Wave.Square, hertz, decay);

    public static Tone Pluck(float hertz, float decay) => new(Wave.Pluck, hertz, decay);

    public static Tone Metal(float hertz, float decay) => new(Wave.Metal, hertz, decay);

    public static Tone Noise(float decay) => new(Wave.Noise, 1, decay);

    public static Tone Crackle(float clicksPerSecond, float decay) => new(Wave.Crackle, clicksPerSecond, decay);

    /// <summary>Glides to a frequency within the given time, or over the whole tone.</summary>
    public Tone To(float hertz, float seconds = 0) => this with { GlideRatio = hertz / Hertz, GlideTime = seconds };

    public Tone Attack(float seconds) => this with { AttackTime = seconds };

    /// <summary>Stays at full level between the attack and the decay.</summary>
    public Tone Hold(float seconds) => this with { HoldTime = seconds };

    /// <summary>Fills a loop of the given length: the decay fades out as the next lap's attack fades in.</summary>
    public Tone Throughout(float seconds) =>
        this with
        {
            AttackTime = DecayTime,
            HoldTime = seconds - DecayTime,
            FadesEvenly = true,
        };

    public Tone Gain(float gain) => this with { Level = Level * gain };

    /// <summary>Starts later.</summary>
    public Tone At(float seconds) => this with { Delay = Delay + seconds };

    /// <summary>Saturates the wave before the filters: 1 is warm, 10 is torn.</summary>
    public Tone Drive(float amount) => this with { Overdrive = amount };

    /// <summary>Thickens the wave with a copy above and a copy below it.</summary>
    public Tone Detune(float cents) => this with { DetuneCents = cents };

    public Tone Low(float from, float to = 0, float q = Butterworth) => this with { LowPass = new(from, to, q) };

    public Tone Band(float from, float to = 0, float q = 1.5f) => this with { BandPass = new(from, to, q) };

    public Tone High(float from, float to = 0, float q = Butterworth) => this with { HighPass = new(from, to, q) };

    /// <summary>Modulates a sine with another at a multiple of its frequency, by a depth that travels.</summary>
    public Tone Fm(float ratio, float depth, float endDepth = 0) => this with { Modulation = (ratio, depth, endDepth) };

    /// <summary>Wavers in pitch, setting in over the first two swings as a player's vibrato does.</summary>
    public Tone Vibrato(float hertz, float semitones) => this with { PitchWobble = (hertz, semitones) };

    public Tone Tremolo(float hertz, float depth) => this with { LevelWobble = (hertz, depth) };

    /// <summary>Strikes once for each note, given in semitones above the tone's own frequency.</summary>
    public Tone Notes(float gap, params float[] semitones) =>
        this with
        {
            Strikes = [.. semitones.Select((note, i) => (i * gap, note, 1f))],
        };

    /// <summary>Strikes several times, each one <paramref name="step"/> semitones higher and scaled by <paramref name="fade"/>.</summary>
    public Tone Repeat(int count, float gap, float step = 0, float fade = 1) =>
        this with
        {
            Strikes = [.. Enumerable.Range(0, count).Select(i => (i * gap, i * step, MathF.Pow(fade, i)))],
        };

    /// <summary>The same gesture made again: up to a semitone off in pitch, more in colour, and a little in force.</summary>
    internal Tone Varied(Random random)
    {
        float Stray(float octaves) => MathF.Pow(2, octaves * (2 * random.NextSingle() - 1));
        float colour = Stray(0.25f);
        return this with
        {
            Hertz = Hertz * Stray(1 / 12f),
            Level = Level * Stray(0.3f),
            LowPass = LowPass.Times(colour),
            BandPass = BandPass.Times(colour),
        };
    }

    /// <summary>Mixes every strike of the tone into a waveform.</summary>
    internal void AddTo(Waveform target, Random random)
    {
        foreach (var (time, semitones, gain) in Strikes)
        {
            var struck = this with { Hertz = Hertz * MathF.Pow(2, semitones / 12) };
            ToneRenderer.AddTo(target, Waveform.FramesIn(Delay + time), gain, struck, random);
        }
    }
}
