using static Korvan.Engine.Tone;

namespace Korvan.Content;

/// <summary>The band that plays the game's music.</summary>
internal static class Instruments
{
    public static readonly Instrument Strings = new(Saw(1, 1.4f).Attack(0.5f).Detune(11).Low(1500).High(140))
    {
        Sustains = true,
        Reverb = 0.7f,
    };

    public static readonly Instrument Voices = new(
        Saw(1, 1.5f).Attack(0.45f).Detune(10).Vibrato(4.8f, 0.1f).Band(720, q: 3).Low(2600),
        Triangle(1, 1.5f).Attack(0.5f).Gain(0.5f)
    )
    {
        Sustains = true,
        Reverb = 0.9f,
    };

    public static readonly Instrument Glass = new(Sine(1, 1.8f).Attack(0.6f).Fm(3, 0.5f, 0.9f).Detune(6))
    {
        Sustains = true,
        Reverb = 0.9f,
    };

    public static readonly Instrument Organ = new(
        Square(1, 0.5f).Attack(0.08f).Detune(6).Low(1500),
        Sine(2, 0.5f).Attack(0.06f).Tremolo(5.5f, 0.3f).Gain(0.35f)
    )
    {
        Sustains = true,
        Reverb = 0.6f,
    };

    public static readonly Instrument Flute = new(
        Sine(1, 0.35f).Attack(0.06f).Fm(1, 0.9f, 0.5f).Vibrato(5, 0.11f),
        Noise(0.2f).Attack(0.03f).Band(2400).Gain(0.05f)
    )
    {
        Sustains = true,
        Droop = 0.4f,
        Reverb = 0.6f,
        Echo = 0.25f,
    };

    public static readonly Instrument Reed = new(
        Square(1, 0.25f).Attack(0.05f).Vibrato(5.2f, 0.14f).Low(1900, 1300),
        Saw(1, 0.2f).Attack(0.07f).Vibrato(5.2f, 0.14f).Band(1250, q: 2).Low(3000).Gain(0.4f)
    )
    {
        Sustains = true,
        Droop = 0.35f,
        Reverb = 0.6f,
    };

    public static readonly Instrument Brass = new(
        Saw(1, 0.3f).Attack(0.04f).Detune(8).Vibrato(5, 0.06f).Low(2600, 1200, 1.1f)
    )
    {
        Sustains = true,
        Droop = 0.4f,
        Reverb = 0.45f,
    };

    public static readonly Instrument Lead = new(
        Square(1, 0.22f).Attack(0.01f).Vibrato(5.6f, 0.12f).Low(3200, 1700, 1.3f),
        Saw(1, 0.22f).Attack(0.01f).Detune(12).Low(3000).Gain(0.6f)
    )
    {
        Sustains = true,
        Droop = 0.7f,
        Echo = 0.3f,
    };

    public static readonly Instrument Harp = new(Pluck(1, 1.6f).Low(3600), Sine(1, 0.8f).Attack(0.004f).Gain(0.3f))
    {
        Reverb = 0.5f,
        Echo = 0.2f,
    };

    public static readonly Instrument Zither = new(
        Pluck(1, 0.7f).Drive(2).Low(4200, 1500).High(180),
        Pluck(2.004f, 0.4f).Low(4200).Gain(0.35f)
    )
    {
        Echo = 0.15f,
    };

    public static readonly Instrument Pizzicato = new(
        Saw(1, 0.3f).Attack(0.004f).Detune(9).Low(2600, 350),
        Pluck(1, 0.35f).Low(2400).Gain(0.6f)
    )
    {
        Reverb = 0.45f,
    };

    public static readonly Instrument Marimba = new(Sine(1, 0.55f).Attack(0.002f), Sine(4, 0.1f).Gain(0.3f))
    {
        Echo = 0.2f,
    };

    public static readonly Instrument Celesta = new(Sine(1, 1.7f).Fm(4, 0.7f), Sine(2, 0.6f).Gain(0.2f))
    {
        Reverb = 0.7f,
        Echo = 0.33f,
    };

    public static readonly Instrument Keys = new(
        Sine(1, 2).Attack(0.004f).Fm(1, 1.7f, 0.2f),
        Sine(7, 0.08f).Gain(0.05f)
    )
    {
        Reverb = 0.5f,
    };

    public static readonly Instrument Sequencer = new(Saw(1, 0.24f).Attack(0.002f).Detune(7).Low(4200, 500, 2))
    {
        Reverb = 0.2f,
        Echo = 0.3f,
    };

    public static readonly Instrument Stab = new(Saw(1, 0.35f).Attack(0.008f).Detune(14).Low(3800, 800));

    public static readonly Instrument SoftBass = new(Sine(1, 0.3f).Attack(0.015f).Fm(1, 1.2f, 0.6f))
    {
        Sustains = true,
        Droop = 0.3f,
        Reverb = 0,
    };

    /// <summary>It leaves the lowest octave to <see cref="SoftBass"/>, which plays the same roots.</summary>
    public static readonly Instrument DrivingBass = new(
        Saw(1, 0.3f).Attack(0.003f).Drive(2).Low(1900, 260, 1.6f).High(95)
    )
    {
        Reverb = 0.03f,
    };

    public static readonly Instrument PowerChord = new(
        Saw(1, 0.1f).Attack(0.004f).Detune(12).Drive(4).Low(2300, 1100).High(110),
        Saw(1.5f, 0.1f).Attack(0.004f).Detune(9).Drive(3).Low(2000, 1000).Gain(0.6f)
    )
    {
        Sustains = true,
        Droop = 1,
        Reverb = 0.12f,
    };

    public static readonly Instrument Kick = new(
        Sine(165, 0.3f).To(48, 0.11f).Drive(1.5f),
        Noise(0.015f).Band(2600).Gain(0.25f)
    )
    {
        Reverb = 0.02f,
    };

    public static readonly Instrument Snare = new(
        Noise(0.22f).Band(2800, 1900, 0.6f),
        Triangle(230, 0.12f).To(165).Gain(0.7f)
    )
    {
        Reverb = 0.25f,
    };

    public static readonly Instrument Hat = new(Noise(0.06f).High(7000)) { Reverb = 0.08f };

    public static readonly Instrument OpenHat = new(Noise(0.24f).Attack(0.004f).High(6000).Low(11000))
    {
        Reverb = 0.1f,
    };

    public static readonly Instrument Tom = new(
        Sine(190, 0.32f).To(112, 0.14f).Drive(1.5f),
        Noise(0.04f).Band(1600).Gain(0.35f)
    );

    public static readonly Instrument Shaker = new(Noise(0.07f).Attack(0.012f).Band(6000)) { Reverb = 0.15f };

    public static readonly Instrument HandDrum = new(
        Sine(260, 0.2f).To(195, 0.05f),
        Noise(0.03f).Band(1300).Gain(0.4f)
    );

    public static readonly Instrument WarDrum = new(
        Sine(135, 0.6f).To(66, 0.18f).Drive(1.4f),
        Noise(0.2f).Low(1400, 250).Gain(0.6f)
    )
    {
        Reverb = 0.4f,
    };

    public static readonly Instrument Woodblock = new(Sine(940, 0.06f).Fm(1.6f, 1)) { Echo = 0.25f };

    public static readonly Instrument Anvil = new(Metal(784, 0.35f), Noise(0.02f).Band(4000).Gain(0.5f))
    {
        Reverb = 0.45f,
    };

    public static readonly Instrument Cymbal = new(Noise(2.2f).High(4200).Low(11000, 6000), Metal(1730, 1).Gain(0.12f));
}
