using static Korvan.Engine.Tone;

namespace Korvan.Content;

// Doors, traps, machines and the air of each place.
public static partial class Sounds
{
    public static readonly _Sc_simpleAudioEvent DoorOpen = Effect(
        Normal,
        [
            Latch(330).Gain(0.7f),
            Grind(0.45f).At(0.05f),
            Servo(95, 140, 0.42f).At(0.05f).Gain(0.3f),
            Thump(140, 0.2f).At(0.56f).Gain(0.8f),
        ],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent DoorClose = Effect(
        Loud,
        [
            Grind(0.06f).Gain(0.5f),
            Thump(125, 0.36f).At(0.14f),
            Metal(120, 0.45f).At(0.14f).Gain(0.5f),
            Blast(2200, 0.25f).At(0.14f).Gain(0.6f),
            Latch(480).At(0.3f).Gain(0.3f),
            Crunch(480, 0.3f).At(0.14f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent DoorLocked = Effect(
        Normal - 1,
        [Latch(300).Notes(0.09f, 0, -1), Thump(170, 0.08f).Repeat(2, 0.09f)]
    );

    public static readonly _Sc_simpleAudioEvent GateOpen = Cue(
        Loud,
        [
            Latch(220).Repeat(3, 0.14f, -2),
            Grind(1.4f).At(0.35f),
            Latch(520).Repeat(11, 0.13f).At(0.4f).Gain(0.2f),
            Rumble(0.6f).Hold(1.3f).At(0.3f).Gain(0.6f),
            Thump(110, 0.55f).At(1.9f),
            Crunch(420, 0.4f).At(1.9f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Unlock = Cue(
        Normal,
        [
            Latch(1250).Notes(0.08f, 0, 3).Gain(0.6f),
            Latch(480).At(0.22f),
            Thump(220, 0.1f).At(0.22f),
            Chime(D6, 0.4f).At(0.26f).Gain(0.35f),
        ],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent SecretFound = Cue(
        Normal + 1,
        [Bell(D5, 0.8f).Notes(0.1f, 0, 5, 7, 14, 12), Choir(D4, 1.2f).Notes(0, 0, 7).Gain(0.25f)],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent WallCrumble = Effect(
        Loud,
        [
            Thump(120, 0.4f),
            Blast(2600, 0.7f),
            Debris(750, 1.3f),
            Thump(200, 0.1f).Repeat(4, 0.16f, -1, 0.7f).At(0.2f).Gain(0.5f),
            Crunch(500, 0.6f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Lift = Cue(
        Loud - 1,
        [
            Latch(260),
            Thump(130, 0.3f),
            Servo(60, 150, 1.8f).At(0.15f).Gain(0.45f),
            Latch(640).Repeat(12, 0.15f, 0.4f, 0.92f).At(0.2f).Gain(0.2f),
            Steam(0.7f).Gain(0.25f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Teleport = Effect(
        Normal,
        [
            Sine(220, 0.2f).To(2400).Attack(0.2f).Fm(1.5f, 2).Tremolo(30, 0.6f),
            Swell(600, 6000, 0.2f).Gain(0.5f),
            Sparkle(D6).At(0.2f).Gain(0.25f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Checkpoint = Cue(
        Normal,
        [Bell(D4, 0.9f).Notes(0.12f, 0, 7, 12), Whoosh(500, 3000, 0.5f).Gain(0.25f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Lever = Effect(
        Normal,
        [Latch(700).Repeat(3, 0.045f, -1).Gain(0.5f), Thump(190, 0.13f).At(0.15f), Latch(300).At(0.15f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent SpikesOut = Effect(
        Normal - 1,
        [Whoosh(2200, 6000, 0.08f), Metal(1250, 0.25f).At(0.04f).Gain(0.6f), Thump(220, 0.08f).At(0.04f)]
    );

    public static readonly _Sc_simpleAudioEvent SpikesIn = Effect(
        Faint,
        [Whoosh(3400, 1100, 0.18f), Latch(480).At(0.14f).Gain(0.6f)]
    );

    public static readonly _Sc_simpleAudioEvent DartTrap = Effect(
        Soft,
        [Pluck(170, 0.13f), Whoosh(3600, 1500, 0.14f).Gain(0.7f)]
    );

    public static readonly _Sc_simpleAudioEvent SteamVent = Effect(
        Soft,
        [Steam(0.8f).Hold(0.15f), Snap(700, 0.06f).Gain(0.5f)]
    );

    public static readonly _Sc_simpleAudioEvent MineArm = Cue(
        Soft,
        [Latch(1100).Gain(0.7f), Blip(1320, 0.05f).Repeat(2, 0.09f).At(0.06f)]
    );

    public static readonly _Sc_simpleAudioEvent PotBreak = Effect(
        Normal - 1,
        [
            Snap(2300, 0.07f),
            Metal(880, 0.06f).Notes(0.04f, 0, 6, -2, 9).Gain(0.5f),
            Debris(2900, 0.4f).Gain(0.7f),
            Thump(260, 0.07f).Gain(0.6f),
        ],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent CrateBreak = Effect(
        Normal - 1,
        [
            Pluck(105, 0.12f).Drive(3).Notes(0.04f, 0, 5, 2).Gain(0.6f),
            Snap(1100, 0.1f),
            Debris(1200, 0.35f).Gain(0.8f),
            Thump(190, 0.12f),
        ],
        takes: 2
    );

    public static readonly _Sc_simpleAudioEvent Quake = Effect(
        Loud,
        [
            Rumble(1.4f).Attack(0.3f).Hold(0.6f).Tremolo(10, 0.5f),
            Debris(700, 1.6f).Attack(0.4f).Gain(0.35f),
            Grind(1.2f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent SupplyDropFall = Cue(
        Normal - 1,
        [Sine(2000, 0.08f).To(560).Attack(1).Vibrato(9, 0.15f).Gain(0.5f), Swell(2600, 600, 1)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent SupplyDropLand = Effect(
        Loud,
        [
            Thump(135, 0.4f),
            Metal(160, 0.45f).Gain(0.55f),
            Debris(1200, 0.5f).Gain(0.5f),
            Steam(0.5f).At(0.25f).Gain(0.2f),
            Crunch(600, 0.3f),
        ],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent MachineStart = Cue(
        Normal,
        [Latch(380), Servo(55, 190, 0.6f).At(0.05f).Gain(0.6f), Blip(A4).Notes(0.09f, 0, 7).At(0.65f).Gain(0.5f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent MachineStop = Cue(
        Normal,
        [Zap(330, 40, 0.9f).Tremolo(19, 0.4f), Latch(290).Gain(0.7f), Steam(0.6f).At(0.25f).Gain(0.25f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent MachineLoop = Loop(
        Soft,
        2,
        [Saw(55, 0.3f).Low(420, q: 2).Tremolo(8, 0.4f), Noise(0.3f).Band(1400).Tremolo(4, 0.7f).Gain(0.15f)],
        [Latch(560).Repeat(8, 0.25f).Gain(0.3f), Thump(130, 0.12f).Repeat(4, 0.5f).Gain(0.6f)]
    );

    public static readonly _Sc_simpleAudioEvent WheelTick = Effect(
        Soft - 2,
        [Latch(1350), Thump(420, 0.025f).Gain(0.6f)],
        0
    );

    public static readonly _Sc_simpleAudioEvent Countdown = Cue(Normal - 1, [Blip(A4, 0.16f).Hold(0.05f)], Chamber);

    public static readonly _Sc_simpleAudioEvent CountdownGo = Cue(
        Normal + 2,
        [Blip(A5, 0.45f).Hold(0.15f), Horn(A4, 0.15f).Gain(0.5f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent Gong = Cue(
        Loud,
        [Metal(110, 3).Detune(9), Thump(130, 0.2f).Gain(0.5f), Metal(293, 2).Attack(0.25f).Gain(0.25f)],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent AltarBlessing = Cue(
        Loud - 1,
        [Choir(D4, 1.6f).Notes(0.08f, 0, 7, 12, 16), Bell(D6, 1.1f).Notes(0.14f, 0, 7).At(0.3f).Gain(0.8f)],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent AltarSacrifice = Cue(
        Loud,
        [
            Whoosh(4200, 800, 0.16f).Gain(0.6f),
            Squelch(1800, 0.3f).At(0.1f).Gain(0.6f),
            Thump(120, 0.3f).Repeat(2, 0.25f).At(0.1f),
            Choir(110, 1.4f).Notes(0, 0, 6, 13).At(0.1f).Gain(0.35f),
        ],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent CourtAmbience = Loop(
        Faint - 2,
        9,
        [Noise(2).Band(520, q: 0.8f).Tremolo(0.222f, 0.5f).Gain(0.5f), Crackle(45, 2).Band(1500, q: 9).Gain(0.25f)],
        [Bubble(820).Notes(1.7f, 0, 5, -3, 8, 2).At(0.4f).Gain(0.5f)],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent FoundryAmbience = Loop(
        Faint - 1,
        8,
        [Noise(2).Low(170, q: 2).Tremolo(0.5f, 0.4f), Debris(2400, 2).Gain(0.1f)],
        [
            Metal(140, 0.9f).Low(900).Notes(2, 0, 0, 3, 0).At(0.5f).Gain(0.3f),
            Steam(1.4f).Attack(0.3f).At(5).Gain(0.08f),
        ],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent ArchiveAmbience = Loop(
        Faint - 2,
        9,
        [
            Noise(2).Band(760, q: 7).Tremolo(0.222f, 0.8f),
            Noise(2).Band(1180, q: 9).Tremolo(0.333f, 0.9f).Gain(0.6f),
            Noise(2).Low(300).Gain(0.4f),
        ],
        [Bell(2349, 1).Notes(2.6f, 0, 7, 2).At(1).Gain(0.1f)],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent StarAmbience = Loop(
        Faint - 2,
        8,
        [
            Sine(92.5f, 2).Fm(2, 1, 1).Detune(9).Gain(0.5f),
            Sine(277.2f, 2).Detune(8).Tremolo(0.125f, 0.6f).Gain(0.5f),
            Noise(2).Band(1100, q: 3).Tremolo(0.25f, 0.7f).Gain(0.2f),
            Sine(740, 2).Detune(7).Tremolo(0.25f, 0.9f).Gain(0.15f),
        ],
        [Latch(1500).Repeat(8, 1).Gain(0.12f), Chime(A6, 1).Notes(3.1f, 0, -3).At(1.5f).Gain(0.12f)],
        Vault
    );
}
