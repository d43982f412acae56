using static Korvan.Engine.Tone;

namespace Korvan.Content;

// Guns, blades and beams, and what they do to their targets.
public static partial class Sounds
{
    public static readonly _Sc_simpleAudioEvent PistolShot = Effect(
        Normal - 1,
        [Zap(1250, 240, 0.13f).Gain(0.6f), Thump(260, 0.09f), Snap(3200, 0.04f).Gain(0.7f)],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent PistolHeavyShot = Effect(
        Normal + 2,
        [
            Zap(820, 120, 0.22f).Gain(0.55f),
            Thump(200, 0.18f),
            Blast(7500, 0.2f).Gain(0.8f),
            Latch(1300).At(0.12f).Gain(0.12f),
        ],
        Chamber,
        2
    );

    public static readonly _Sc_simpleAudioEvent RifleShot = Effect(
        Soft + 1,
        [Square(760, 0.07f).To(190).Low(3800, 900).Gain(0.5f), Thump(230, 0.07f), Snap(2400, 0.05f)],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent RiflePulseShot = Effect(
        Soft + 1,
        [Sine(1500, 0.11f).To(330).Fm(0.5f, 3), Thump(240, 0.06f).Gain(0.7f), Snap(4500, 0.02f).Gain(0.4f)],
        takes: 2
    );

    public static readonly _Sc_simpleAudioEvent ShotgunShot = Effect(
        Loud,
        [Blast(8000, 0.34f), Thump(170, 0.22f), Debris(2400, 0.18f).Gain(0.5f), Zap(420, 80, 0.15f).Gain(0.35f)],
        Chamber,
        2
    );

    public static readonly _Sc_simpleAudioEvent ShotgunHeavyShot = Effect(
        Loud + 2,
        [
            Blast(6000, 0.5f).Drive(2),
            Thump(135, 0.36f),
            Snap(1400, 0.07f).Repeat(2, 0.025f).Gain(0.7f),
            Metal(130, 0.25f).Gain(0.25f),
        ],
        Chamber,
        2
    );

    public static readonly _Sc_simpleAudioEvent ShotgunPump = Effect(
        Soft,
        [Latch(620).Notes(0.11f, 0, 5).At(0.16f), Snap(1800, 0.06f).Repeat(2, 0.11f).At(0.15f).Gain(0.6f)]
    );

    public static readonly _Sc_simpleAudioEvent SniperShot = Effect(
        Loud,
        [Snap(4200, 0.06f), Zap(2600, 150, 0.32f).Gain(0.55f), Thump(210, 0.25f), Blast(4500, 0.6f).Gain(0.4f)],
        Hall,
        2
    );

    public static readonly _Sc_simpleAudioEvent SniperRailShot = Effect(
        Loud + 1,
        [
            Sine(3200, 0.5f).To(200).Fm(1.41f, 3).Gain(0.6f),
            Thump(180, 0.3f),
            Arc(120, 0.3f).Gain(0.4f),
            Snap(5000, 0.05f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent SniperBolt = Effect(
        Soft,
        [Latch(1050).Notes(0.13f, 0, -5).At(0.2f), Whoosh(1800, 3200, 0.1f).At(0.23f).Gain(0.35f)]
    );

    public static readonly _Sc_simpleAudioEvent ChargedShot = Effect(
        Loud + 1,
        [Sine(1100, 0.45f).To(90).Fm(2, 5).Gain(0.7f), Thump(160, 0.35f), Blast(6000, 0.3f).Gain(0.6f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent KorvanCannon = Effect(
        Loud - 1,
        [
            Thump(150, 0.26f),
            Blast(5000, 0.26f).Gain(0.8f),
            Zap(520, 70, 0.2f).Gain(0.5f),
            Metal(210, 0.16f).Gain(0.25f),
        ],
        Chamber,
        2
    );

    public static readonly _Sc_simpleAudioEvent KorvanGatling = Effect(
        Normal - 1,
        [Thump(180, 0.08f), Snap(1700, 0.07f), Latch(440).Gain(0.35f)],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent KorvanPlasma = Effect(
        Normal + 1,
        [Sine(640, 0.28f).To(110).Fm(0.5f, 6), Thump(150, 0.16f).Gain(0.8f), Sparks(0.15f).Gain(0.3f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent RocketLaunch = Effect(
        Loud - 2,
        [Thump(170, 0.13f), Flame(0.55f).Gain(0.7f), Whoosh(600, 3000, 0.5f).Gain(0.6f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent GrenadeLaunch = Effect(
        Normal,
        [Sine(150, 0.14f).To(380), Noise(0.13f).Band(420, 800, 6).Gain(0.8f), Snap(2000).Gain(0.4f)]
    );

    public static readonly _Sc_simpleAudioEvent Slash = Effect(
        Normal,
        [Whoosh(4800, 900, 0.2f), Metal(1900, 0.22f).At(0.04f).Gain(0.14f)],
        takes: 2
    );

    public static readonly _Sc_simpleAudioEvent HeavySlash = Effect(
        Loud - 1,
        [
            Whoosh(2400, 260, 0.36f),
            Saw(130, 0.26f).To(60).Attack(0.06f).Low(600).Gain(0.4f),
            Metal(820, 0.45f).At(0.08f).Gain(0.16f),
        ],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent Punch = Effect(
        Loud,
        [Thump(170, 0.2f), Snap(900, 0.08f), Metal(140, 0.14f).Drive(3).Gain(0.4f)]
    );

    public static readonly _Sc_simpleAudioEvent Throw = Effect(Soft, [Whoosh(500, 1900, 0.22f)], takes: 2);

    public static readonly _Sc_simpleAudioEvent Boomerang = Effect(
        Normal - 1,
        [
            Whoosh(900, 2200, 0.6f).Tremolo(15, 0.9f),
            Triangle(420, 0.5f).To(560).Attack(0.1f).Tremolo(15, 0.9f).Gain(0.25f),
        ]
    );

    public static readonly _Sc_simpleAudioEvent LaserShot = Effect(
        Normal,
        [
            Saw(1900, 0.26f).To(480).Detune(30).Band(3600, 900, 2),
            Sine(240, 0.2f).Fm(2, 2).Gain(0.5f),
            Snap(5000, 0.02f).Gain(0.4f),
        ],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent LaserCharge = Cue(
        Normal - 1,
        [Sine(300, 0.08f).To(1900).Attack(0.8f).Fm(0.5f, 1, 3).Tremolo(19, 0.5f), Swell(900, 6000, 0.8f).Gain(0.35f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent LaserBeam = Effect(
        Normal + 1,
        [
            Saw(110, 0.35f).Hold(0.7f).Detune(22).Drive(3).Low(2800, 1300, 3),
            Sine(880, 0.3f).Hold(0.7f).Vibrato(26, 0.7f).Gain(0.25f),
            Zap(2400, 300, 0.15f).Gain(0.7f),
        ],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent Ricochet = Effect(
        Faint + 2,
        [Sine(3100, 0.2f).To(1500).Vibrato(60, 0.6f), Snap(4200, 0.015f)]
    );

    public static readonly _Sc_simpleAudioEvent Reflect = Effect(
        Normal - 1,
        [Metal(1150, 0.28f), Sine(600, 0.14f).To(2000).Gain(0.6f), Snap(4000, 0.02f).Gain(0.5f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent Hit = Effect(
        Soft,
        [Thump(340, 0.07f), Snap(1900, 0.05f).Gain(0.9f), Blip(520, 0.04f).Gain(0.25f)],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent CriticalHit = Effect(
        Normal + 2,
        [Thump(280, 0.13f), Snap(3400, 0.07f), Metal(1560, 0.24f).Gain(0.55f), Zap(2200, 700, 0.08f).Gain(0.35f)],
        Chamber,
        2
    );

    public static readonly _Sc_simpleAudioEvent SurgicalHit = Effect(
        Loud,
        [
            Thump(220, 0.2f),
            Snap(5200, 0.06f),
            Bell(A6, 0.4f).Notes(0.045f, 0, 7).Gain(0.55f),
            Whoosh(7000, 1800, 0.14f).Gain(0.5f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Burn = Effect(
        Soft,
        [Flame(0.45f), Debris(3200, 0.5f).Gain(0.55f)],
        takes: 2
    );

    public static readonly _Sc_simpleAudioEvent Poison = Effect(
        Soft,
        [Bubble(330).Notes(0.06f, 0, 5, -2, 8), Steam(0.35f).Gain(0.2f)]
    );

    public static readonly _Sc_simpleAudioEvent Bleed = Effect(
        Soft - 1,
        [Squelch(2400, 0.16f), Bubble(520).At(0.06f).Gain(0.4f)],
        takes: 2
    );

    public static readonly _Sc_simpleAudioEvent Freeze = Effect(
        Normal,
        [Shards(0.5f), Bell(2100, 0.5f).To(2500).Gain(0.35f), Whoosh(2500, 7500, 0.35f).Gain(0.45f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Shatter = Effect(
        Loud - 1,
        [
            Shards(0.7f),
            Metal(2350, 0.2f).Notes(0.04f, 0, -5, 3, -8).Gain(0.4f),
            Snap(4500, 0.1f),
            Thump(260, 0.1f).Gain(0.6f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Shock = Effect(
        Normal - 1,
        [Arc(140, 0.24f), Sparks(0.3f).Gain(0.8f)],
        takes: 2
    );

    public static readonly _Sc_simpleAudioEvent ShockBurst = Effect(
        Loud - 1,
        [Arc(85, 0.5f), Sparks(0.6f).Gain(0.7f), Thump(200, 0.2f), Zap(3000, 300, 0.15f).Gain(0.5f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent Lightning = Effect(
        Loud + 2,
        [
            Snap(3600, 0.08f).Repeat(3, 0.03f, fade: 0.8f),
            Arc(70, 0.3f).Gain(0.6f),
            Blast(5000, 0.8f).At(0.04f).Gain(0.8f),
            Rumble(1.3f).Tremolo(9, 0.5f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Stun = Effect(
        Soft,
        [Sine(1400, 0.55f).Vibrato(11, 2.5f), Bell(700, 0.2f).Gain(0.6f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent Curse = Effect(
        Normal - 1,
        [Choir(155, 0.7f).Notes(0, 0, 6).To(130), Sine(620, 0.6f).To(300).Fm(1.41f, 2).Attack(0.08f).Gain(0.5f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Charm = Cue(
        Soft,
        [Chime(A5, 0.3f).Vibrato(7, 0.4f).Notes(0.08f, 0, 5, 9)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent RuneCharge = Effect(
        Soft,
        [Bell(D5, 0.5f).Attack(0.2f).Notes(0.05f, 0, 7), Swell(1200, 3600, 0.35f).Gain(0.4f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent RuneStrike = Effect(
        Normal + 1,
        [Bell(D4, 0.5f).Drive(2), Thump(200, 0.2f), Snap(3000, 0.08f).Gain(0.7f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent ExplosionSmall = Effect(
        Normal + 2,
        [Thump(170, 0.24f), Blast(5500, 0.42f), Debris(1900, 0.4f).Gain(0.3f)],
        Chamber,
        2
    );

    public static readonly _Sc_simpleAudioEvent Explosion = Effect(
        Loud + 1,
        [Thump(130, 0.45f), Blast(5000, 0.8f), Rumble(0.9f).Gain(0.7f), Debris(1500, 0.8f).At(0.06f).Gain(0.35f)],
        Hall,
        2
    );

    public static readonly _Sc_simpleAudioEvent ExplosionLarge = Effect(
        Huge,
        [
            Thump(105, 0.8f),
            Blast(6000, 1.4f),
            Blast(2500, 0.7f).At(0.11f).Gain(0.6f),
            Rumble(1.9f).Tremolo(8, 0.4f),
            Debris(1300, 1.5f).At(0.12f).Gain(0.35f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent FireBlast = Effect(
        Loud,
        [Thump(130, 0.3f), Flame(1), Whoosh(300, 1800, 0.4f).Gain(0.7f), Debris(3000, 1).Gain(0.35f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent CorruptedBlast = Effect(
        Loud,
        [
            Thump(120, 0.45f),
            Sine(330, 0.7f).To(60).Fm(1.41f, 7).Gain(0.7f),
            Squelch(1800, 0.5f).Gain(0.7f),
            Choir(98, 0.6f).Gain(0.3f),
        ],
        Hall
    );
}
