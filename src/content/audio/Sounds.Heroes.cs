using static Korvan.Engine.Tone;

namespace Korvan.Content;

// The pilot and the Korvan.
public static partial class Sounds
{
    public static readonly _Sc_simpleAudioEvent PilotStep = Effect(
        Faint - 5,
        [
            Knock(260, 0.05f),
            Thump(170, 0.04f).Gain(0.5f),
            Snap(1300, 0.02f).Gain(0.4f),
            Whoosh(1500, 900, 0.06f).At(0.025f).Gain(0.25f),
            Debris(2400, 0.07f).Gain(0.2f),
        ],
        0.1f,
        6
    );

    public static readonly _Sc_simpleAudioEvent PilotDash = Effect(
        Normal - 1,
        [
            Whoosh(600, 2800, 0.28f),
            Sine(260, 0.16f).To(620).Gain(0.2f),
            Knock(300, 0.05f).Gain(0.5f),
            Debris(2000, 0.12f).Gain(0.2f),
        ],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent PilotHit = Effect(
        Huge,
        [Thump(210, 0.3f), Snap(2200, 0.09f), Square(620, 0.3f).To(170).Drive(3).Low(2800, 700).Gain(0.55f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent PilotDeath = Cue(
        Huge,
        [
            Thump(150, 0.9f),
            Blast(5000, 0.7f).Gain(0.7f),
            Zap(700, 50, 1.5f).Gain(0.5f),
            Bell(A4, 1.1f).Notes(0.26f, 0, -4, -7, -12).At(0.25f).Gain(0.4f),
        ],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent PilotSpawn = Cue(
        Loud,
        [
            Swell(400, 5000, 0.45f).Gain(0.5f),
            Thump(140, 0.3f).At(0.45f),
            Chime(D5, 0.6f).Notes(0.06f, 0, 7, 12).At(0.45f).Gain(0.45f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent ShieldCharge = Cue(
        Normal,
        [
            Rise(110, 440, 1.3f).Tremolo(14, 0.4f),
            Swell(500, 4200, 1.3f).Gain(0.4f),
            Sine(A4, 0.1f).To(A6).Attack(1.3f).Gain(0.25f),
        ],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent ShieldGain = Cue(
        Normal,
        [Bell(A4, 0.6f).Notes(0.07f, 0, 7, 12), Latch(900).Gain(0.6f), Whoosh(900, 4000, 0.3f).Gain(0.3f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent KorvanDash = Effect(
        Loud - 1,
        [
            Flame(0.42f),
            Whoosh(300, 2200, 0.35f).Gain(0.8f),
            Saw(70, 0.35f).To(140).Drive(4).Low(700).Gain(0.5f),
            Thump(130, 0.12f).Gain(0.7f),
        ]
    );

    public static readonly _Sc_simpleAudioEvent KorvanHit = Effect(
        Loud,
        [Metal(185, 0.4f).Drive(2.5f), Thump(150, 0.22f), Snap(2800, 0.06f).Gain(0.7f), Sparks(0.3f).Gain(0.4f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent KorvanEnter = Cue(
        Huge,
        [
            Latch(520).Repeat(3, 0.06f, 3).Gain(0.5f),
            Rise(73, D4, 0.26f).Gain(0.5f),
            Thump(140, 0.55f).At(0.26f),
            Metal(D3, 0.6f).At(0.26f).Gain(0.5f),
            Horn(D3, 0.12f, 0.7f).Notes(0, 0, 7, 12).At(0.26f).Gain(0.25f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent KorvanReady = Cue(
        Loud,
        [
            Horn(D4, 0.05f, 0.3f).Notes(0.11f, 0, 7).Gain(0.5f),
            Bell(D6, 0.8f).At(0.22f),
            Horn(D5, 0.1f).At(0.22f).Gain(0.5f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent SwitchBurst = Effect(
        Huge,
        [
            Thump(170, 0.6f),
            Blast(7000, 0.55f).Gain(0.7f),
            Sine(900, 0.5f).To(110).Fm(1.5f, 4).Gain(0.45f),
            Sparks(0.5f).Gain(0.25f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent SecondaryReady = Cue(
        Soft - 2,
        [Latch(900).Gain(0.6f), Chime(D5, 0.18f).Notes(0.06f, 0, 7)]
    );
}
